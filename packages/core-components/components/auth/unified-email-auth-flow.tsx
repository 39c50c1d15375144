/*
 * Runs the e-mail sign-in in a bottom sheet that a caller opens and closes through the ref.
 * `present` starts a presentation, mounts the content and expands the sheet on the next frame.
 * `dismiss` hides the keyboard first and closes the sheet after a short delay; the sheet's own
 * close report then unmounts the content. `isShown` tells whether the content is mounted,
 * `hasOpened` whether the current opening has reached an open position.
 */
import { addKeyboardListener, dismissKeyboard } from '@corvane/platform/keyboard';
import BottomSheet from '@gorhom/bottom-sheet';
import { type ComponentRef, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';

import { useStyles } from '../../hooks/use-styles';
import { AUTH_STRINGS } from '../../strings/auth-strings';
import { palettes } from '../../tokens/palettes';
import { noControl, SheetBackdrop, SheetBackground, SheetBar, SheetDialog } from '../sheets/sheet-parts';
import { EmailAuthScenes } from './email-auth-scenes';
import type { UnifiedEmailAuthHandle } from './email-auth-types';
import { useDelayedCall } from './use-delayed-call';
import { useEmailAuth } from './use-email-auth';

/**
 * The wait between hiding the keyboard and closing the sheet.
 */
const CLOSING_DELAY = 100;
const SCENE_DELAY = 50;

type UnifiedEmailAuthFlowProps = {
  ref?: Ref<UnifiedEmailAuthHandle>;
  /** Keeps the sheet clear of the status bar while it fills the screen. */
  isEdgeToEdgeEnabled?: boolean;
  /** The sheet's height while the keyboard is hidden. */
  androidClosedSnapPoint?: string;
};

/** The same sign-in in a sheet within its page. It stays open after a success, until the caller dismisses it. */
export function UnifiedEmailAuthFlow({
  ref,
  isEdgeToEdgeEnabled = false,
  androidClosedSnapPoint = '50%',
}: UnifiedEmailAuthFlowProps) {
  const { insets } = useStyles(noStyles);
  const sheet = useRef<ComponentRef<typeof BottomSheet>>(null);
  const auth = useEmailAuth({ sceneDelay: SCENE_DELAY });
  const closing = useDelayedCall();
  // The id of the frame that will expand the sheet, kept so that unmounting can cancel it.
  const opening = useRef(0);
  const hasOpened = useRef(false);
  const [isShown, setIsShown] = useState(false);
  const hasKeyboard = useKeyboardWhile(isShown);
  useEffect(() => () => cancelAnimationFrame(opening.current), []);

  function dismiss() {
    // A dismiss without a presentation neither touches the keyboard nor cancels anything.
    if (!isShown) return;
    dismissKeyboard();
    closing.schedule(() => {
      sheet.current?.close();
      auth.cancel();
    }, CLOSING_DELAY);
  }
  // Without a dependency list the handle is renewed after each render, so `dismiss` sees the
  // current `isShown`.
  useImperativeHandle(ref, () => ({
    present(options) {
      // A close still waiting from an earlier dismiss would otherwise shut the new presentation.
      closing.cancel();
      // From here until `onChange` reports an open position, a close report is taken for the
      // earlier presentation's and ignored.
      hasOpened.current = false;
      auth.present(options);
      setIsShown(true);
      // Waits a frame, which gives the content a chance to mount before the sheet moves.
      opening.current = requestAnimationFrame(() => sheet.current?.expand());
    },
    dismiss,
  }));

  // The end of an earlier closing may still be reported while the sheet opens again.
  function onClose() {
    if (!hasOpened.current) return;
    hasOpened.current = false;
    // The content goes only now, not in `dismiss`, so it stays visible while the sheet slides
    // down.
    setIsShown(false);
    // Covers a closing that did not come through `dismiss`; after a dismiss this is the second
    // cancel.
    auth.cancel();
  }

  return (
    <BottomSheet
      {...noControl}
      ref={sheet}
      index={-1}
      snapPoints={[hasKeyboard ? '100%' : androidClosedSnapPoint]}
      topInset={isEdgeToEdgeEnabled && hasKeyboard ? insets.top : 0}
      enableDynamicSizing={false}
      enableContentPanningGesture={false}
      enableHandlePanningGesture={false}
      keyboardBehavior="interactive"
      android_keyboardInputMode="adjustResize"
      backdropComponent={SheetBackdrop}
      backgroundComponent={SheetBackground}
      backgroundStyle={{ backgroundColor: palettes.Gray[100] }}
      handleComponent={SheetBar}
      onChange={(index) => {
        // Index -1 is the closed position and does not count as opened.
        if (index >= 0) hasOpened.current = true;
      }}
      onClose={onClose}
    >
      {isShown && (
        <SheetDialog
          title={
            auth.state.scene === 'email-input' ? AUTH_STRINGS.EMAIL_INPUT_TITLE : AUTH_STRINGS.CODE_VERIFICATION_TITLE
          }
        >
          <EmailAuthScenes auth={auth} onClose={dismiss} />
        </SheetDialog>
      )}
    </BottomSheet>
  );
}
UnifiedEmailAuthFlow.displayName = 'UnifiedEmailAuthFlow';

/** Only then: typing elsewhere on the page must not move the sheet. */
function useKeyboardWhile(isActive: boolean) {
  const [isUp, setIsUp] = useState(false);
  useEffect(() => {
    if (!isActive) return;
    const removers = [
      addKeyboardListener('did-show', () => setIsUp(true)),
      addKeyboardListener('did-hide', () => setIsUp(false)),
    ];
    return () => {
      // The hide event may come after the listeners are gone, and a leftover true would open the
      // next presentation at full height.
      setIsUp(false);
      for (const remove of removers) remove();
    };
  }, [isActive]);
  return isUp;
}

/**
 * The flow takes only the insets from `useStyles` and has no styles of its own to create.
 */
const noStyles = () => undefined;
