import { act, fireEvent, render } from '@testing-library/react';

import { updateIsInternetConnectionAction } from '@/foundation/storage/view-object-actions';

import { ImageWrapper } from './image-wrapper';

test('a picture that failed without a connection is asked for again once there is one', () => {
  const onError = jest.fn();
  const { container } = render(<ImageWrapper source="https://media.corvane.example/1.webp" onError={onError} />);
  const getPicture = () => container.querySelector('img') as HTMLImageElement;
  const first = getPicture();
  act(() => updateIsInternetConnectionAction({ value: false }));
  fireEvent.error(first);
  expect(onError).toHaveBeenCalledTimes(1);
  act(() => updateIsInternetConnectionAction({ value: true }));
  const second = getPicture();
  expect(second).not.toBe(first);

  fireEvent.load(second);
  act(() => updateIsInternetConnectionAction({ value: false }));
  act(() => updateIsInternetConnectionAction({ value: true }));
  expect(getPicture()).toBe(second);
});
