import type { RiveHandle, RivePlayerProps } from '@corvane/platform/rive-types';
import { act } from '@testing-library/react';
import { useEffect } from 'react';

/** A test's hold on the animation that shows. */
export const fakeAnimation = { report: (_event: string) => {}, triggerInput: jest.fn() };

// Together these stand in for the module `@corvane/platform/rive`.
export const loadRiveFile = async () => ({});
export const releaseRiveFile = () => {};

export function RivePlayer({ onHandle }: RivePlayerProps<unknown>) {
  useEffect(() => {
    const handle: Partial<RiveHandle> = {
      onEventListener(listener) {
        fakeAnimation.report = (name) => act(() => listener({ name }));
      },
      triggerInput: fakeAnimation.triggerInput,
      play() {},
    };
    onHandle(handle as RiveHandle);
  }, [onHandle]);
  return <div data-testid="animation" />;
}
