import { addAppStateListener } from '@corvane/platform/app-state';
import { dismissKeyboard } from '@corvane/platform/keyboard';
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useMemo, useRef } from 'react';
import { View } from 'react-native';

import { AUTH_STRINGS } from '../../strings/auth-strings';
import { type ColorMode, palettes, type ThemeName } from '../../tokens/palettes';
import { createSemanticTokens } from '../../tokens/semantic-tokens';
import { ModalSheet } from '../sheets/modal-sheet';
import type { SheetHandle } from '../sheets/use-sheet-handle';
import { EmailAuthScenes } from './email-auth-scenes';
import type { UnifiedEmailAuthHandle } from './email-auth-types';
import { useDelayedCall } from './use-delayed-call';
import { useEmailAuth } from './use-email-auth';

/** For the keyboard to leave before the sheet does. */
const CLOSING_DELAY = 100;

type UnifiedEmailAuthModalProps = {
  ref?: Ref<UnifiedEmailAuthHandle>;
  /** Room below the scene. */
  bottomInset?: number;
  /** Colours the sheet and its scenes, together with `colorMode`. */
  theme?: ThemeName;
  colorMode?: ColorMode;
};

/** Signs in or up with an e-mail address and the code that is sent there, in a sheet over the app. */
export function UnifiedEmailAuthModal({ ref, bottomInset = 0, theme, colorMode }: UnifiedEmailAuthModalProps) {
  const sheet = useRef<SheetHandle>(null);
  const auth = useEmailAuth({ onVerified: () => sheet.current?.dismiss() });
  const closing = useDelayedCall();

  function dismiss() {
    dismissKeyboard();
    closing.schedule(() => sheet.current?.dismiss(), CLOSING_DELAY);
  }
  useImperativeHandle(ref, () => ({
    present(options) {
      closing.cancel();
      auth.present(options);
      sheet.current?.present();
    },
    dismiss,
  }));

  const look = useMemo(() => {
    if (!theme || !colorMode) return { background: palettes.Gray[100], bar: palettes.Gray[700] };
    const { surface, border } = createSemanticTokens(theme, colorMode);
    return {
      background: colorMode === 'dark' ? palettes.Gray[1000] : surface.background, // as its scenes have it
      bar: border.strong,
      config: { defaultTheme: theme, colorMode },
    };
  }, [theme, colorMode]);

  return (
    <ModalSheet
      ref={sheet}
      title={auth.state.scene === 'email-input' ? AUTH_STRINGS.EMAIL_INPUT_TITLE : AUTH_STRINGS.CODE_VERIFICATION_TITLE}
      backgroundColor={look.background}
      barColor={look.bar}
      config={look.config}
      onDismissed={auth.cancel}
    >
      <KeyboardLeavesWithApp>
        <View style={{ paddingBottom: bottomInset }}>
          <EmailAuthScenes isModal auth={auth} onClose={dismiss} />
        </View>
      </KeyboardLeavesWithApp>
    </ModalSheet>
  );
}
UnifiedEmailAuthModal.displayName = 'UnifiedEmailAuthModal';

/** The reader fetches the code from another app. A keyboard that is still up on return would cover the sheet. */
function KeyboardLeavesWithApp({ children }: { children: ReactNode }) {
  useEffect(() => {
    let frame = 0;
    const remove = addAppStateListener((state) => {
      if (state === 'active') frame = requestAnimationFrame(dismissKeyboard);
      else dismissKeyboard();
    });
    return () => {
      cancelAnimationFrame(frame);
      remove();
    };
  }, []);
  return children;
}
