import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { type ComponentRef, useCallback, useEffect, useMemo, useRef } from 'react';

export type SheetHandle = {
  /** Closes a sheet that is open first, and opens it again. */
  present: () => void;
  dismiss: () => void;
};

/**
 * Opens and closes a modal sheet. The sheet itself never shows again after a `dismiss()` while it is closed, and loses
 * one that comes before its first position. So this knows where the sheet is, and waits.
 */
export function useSheetHandle(onDismissed?: () => void) {
  const sheetRef = useRef<ComponentRef<typeof BottomSheetModal>>(null);
  const state = useRef<'closed' | 'opening' | 'open' | 'closing'>('closed');
  /** What was asked for while the sheet was on its way elsewhere. */
  const wish = useRef<'open' | 'closed'>(undefined);
  const frame = useRef(0);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  const close = useCallback(() => {
    state.current = 'closing';
    sheetRef.current?.dismiss();
  }, []);

  const handle = useMemo<SheetHandle>(
    () => ({
      present() {
        wish.current = state.current === 'open' || state.current === 'closing' ? 'open' : undefined;
        if (state.current === 'open') close();
        if (state.current !== 'closed') return;
        state.current = 'opening';
        sheetRef.current?.present();
      },
      dismiss() {
        wish.current = state.current === 'opening' ? 'closed' : undefined;
        if (state.current === 'open') close();
      },
    }),
    [close],
  );

  return {
    handle,
    sheetProps: {
      ref: sheetRef,
      onChange(index: number) {
        if (index < 0 || state.current !== 'opening') return;
        state.current = 'open';
        if (wish.current === 'closed') close();
      },
      // The only sure sign of the end: the last position may go unreported.
      onDismiss() {
        const opensAgain = wish.current === 'open';
        wish.current = undefined;
        state.current = opensAgain ? 'opening' : 'closed';
        if (opensAgain) frame.current = requestAnimationFrame(() => sheetRef.current?.present());
        else onDismissed?.();
      },
    },
  };
}
