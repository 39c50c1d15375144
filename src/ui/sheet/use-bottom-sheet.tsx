import type BottomSheet from '@gorhom/bottom-sheet';
import { type BottomSheetBackdropProps, BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { type DependencyList, type ReactNode, type RefObject, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { useBackHandler } from '../use-back-handler';
import { useClosePage } from '../use-close-page';
import { useLatest } from '../use-latest';
import { SheetVeil } from './custom-background';
import { CustomHandler } from './custom-handler';
import { useSlot } from './use-slot';

type BottomSheetOptions = {
  /** Takes the place of the backdrop, with its tap and its fade. */
  BottomSheetBackground?: ReactNode;
  BottomSheetHandler?: ReactNode;
  FooterComponent?: ReactNode;
  /** When the footer is drawn anew; after every render when absent. */
  footerComponentDeps?: DependencyList;
  /** Runs after the sheet has closed, in place of leaving the page. */
  onCloseOverride?: () => void;
  overrideBottomSheetRef?: RefObject<BottomSheet | null>;
  disableTapOutside?: boolean;
  backdropOpacity?: number;
  backdropStyle?: StyleProp<ViewStyle>;
  /** False lifts the handle over the band at the top of a drawer's content. */
  drawerContentDisabled?: boolean;
  /** Runs first when the user closes the sheet by the backdrop or the back button. */
  onBackdropPress?: () => void;
};

/** From the closed sheet to the next step, so that the page does not vanish under the last of the movement. */
const HAND_OFF_MS = 100;

/** What a sheet component needs to look and close like every drawer of the app. */
export function useBottomSheet({
  BottomSheetBackground,
  BottomSheetHandler,
  FooterComponent,
  footerComponentDeps,
  onCloseOverride,
  overrideBottomSheetRef,
  disableTapOutside = false,
  backdropOpacity = 0.5,
  backdropStyle,
  drawerContentDisabled = true,
  onBackdropPress,
}: BottomSheetOptions = {}) {
  const ownRef = useRef<BottomSheet>(null);
  const bottomSheetRef = overrideBottomSheetRef ?? ownRef;
  const { closePage } = useClosePage();
  const latest = useLatest({ onCloseOverride, onBackdropPress });

  const opacity = useSharedValue(0);

  // A sheet that isn't laid out yet ignores a close, and gets it again when it has opened.
  const isAskedToClose = useRef(false);
  function closeSheet() {
    isAskedToClose.current = true;
    latest.current.onBackdropPress?.();
    bottomSheetRef.current?.close();
  }
  useBackHandler(closeSheet, []);

  const renderBackdrop = useSlot(
    ({ animatedIndex }: BottomSheetBackdropProps) =>
      BottomSheetBackground ?? (
        <SheetVeil
          animatedIndex={animatedIndex}
          style={[styles.backdrop, backdropStyle]}
          onPress={disableTapOutside ? undefined : closeSheet}
          backgroundOpacity={opacity}
          initialBackgroundOpacity={backdropOpacity}
        />
      ),
    [BottomSheetBackground, backdropStyle, backdropOpacity, disableTapOutside],
  );
  const renderCustomHandle = useSlot(
    () => BottomSheetHandler ?? <CustomHandler handleExtraSpacing={!drawerContentDisabled} />,
    [BottomSheetHandler, drawerContentDisabled],
  );
  const renderFooter = useSlot(
    (props: BottomSheetFooterProps) => <BottomSheetFooter {...props}>{FooterComponent}</BottomSheetFooter>,
    footerComponentDeps,
  );

  return {
    bottomSheetRef,
    renderBackdrop,
    renderCustomHandle,
    renderFooter,

    /** For the sheet's close event. The step still comes when the page has gone in the meantime. */
    onClose: () => void setTimeout(() => (latest.current.onCloseOverride ?? closePage)(), HAND_OFF_MS),

    onChange(index: number) {
      if (index >= 0 && isAskedToClose.current) bottomSheetRef.current?.close();
      isAskedToClose.current = false;
      const target = index === -1 ? 0 : backdropOpacity;
      if (opacity.get() !== target) opacity.set(withTiming(target));
    },
  };
}

const styles = StyleSheet.create({ backdrop: { height: '100%' } });
