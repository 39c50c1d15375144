import { UnifiedEmailAuthModal } from '@corvane/core-components';
import { type ComponentProps, type ComponentRef, type Ref, useImperativeHandle, useRef } from 'react';

import { type SignUpSurfaceProps, useSignUpSurface } from './use-sign-up-surface';
import { useUnifiedEmailAuth } from './use-unified-email-auth';

export type UnifiedEmailAuthSheetHandle = { present: () => void };

type UnifiedEmailAuthSheetProps = SignUpSurfaceProps &
  Pick<ComponentProps<typeof UnifiedEmailAuthModal>, 'theme' | 'colorMode'> & {
    ref?: Ref<UnifiedEmailAuthSheetHandle>;
  };

/** Signs in or up with an address and the code that is sent there. */
export function UnifiedEmailAuthSheet({ ref, theme, colorMode, ...surfaceProps }: UnifiedEmailAuthSheetProps) {
  const modal = useRef<ComponentRef<typeof UnifiedEmailAuthModal>>(null);
  const { finishAuth } = useSignUpSurface(surfaceProps);
  const { handleSuccess, handleCancel, analyticsCallbacks } = useUnifiedEmailAuth({ finishAuth, onClose() {} });
  useImperativeHandle(ref, () => ({
    present: () => modal.current?.present({ onSuccess: handleSuccess, onCancel: handleCancel, analyticsCallbacks }),
  }));
  return <UnifiedEmailAuthModal ref={modal} theme={theme} colorMode={colorMode} />;
}
