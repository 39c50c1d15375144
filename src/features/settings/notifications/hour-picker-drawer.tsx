/*
 * Shows a drawer with an hour wheel and a confirm button. The wheel keeps the turning hour to
 * itself, and the drawer asks for it through a ref only on confirm. Both ways out go through
 * `leave`, but only the confirm button passes it a callback that saves.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { ALERT_PRIMARY_BUTTON_WIDTH } from '@/ui/templates/alert/alert-layout';
import { DrawerTemplate } from '@/ui/templates/drawer/drawer-template';
import { useDrawerClosing } from '@/ui/templates/drawer/use-drawer-closing';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useStyles } from '@/ui/use-styles';

import { HourWheel, type HourWheelHandle } from './hour-wheel';

type HourPickerDrawerProps = {
  /** From 0 to 23. */
  initialHour: number;
  onSavePress: (hour: number) => void;
};

declare module '@/navigation/page-props' {
  // Interfaces of the same name merge, so this adds the drawer's props to the shared map from
  // here, under the name of its page.
  interface PageProps {
    'bv.HourPickerDrawer': HourPickerDrawerProps;
  }
}

/** Has somebody choose an hour of the day. */
export function HourPickerDrawer({ initialHour = 0, onSavePress }: HourPickerDrawerProps) {
  const { styles } = useStyles(createStyleSheet);
  const { sheetRef, leave } = useDrawerClosing();
  // Null while no wheel is mounted, which is why confirming falls back to `initialHour`.
  const wheel = useRef<HourWheelHandle>(null);
  useCloseIfForgotten(onSavePress);
  // The confirm button reads the hour inside the callback given to `leave`, so it is the hour at
  // the time that callback runs. A wheel that still turns then gives the hour nearest to the band.
  return (
    <DrawerTemplate
      overrideBottomSheetRef={sheetRef}
      onCloseOverride={leave}
      hasOwnScrollView
      bottomSheetProps={{
        enableContentPanningGesture: false, // a drag turns the wheel
        backgroundStyle: styles.background,
      }}
    >
      <HourWheel ref={wheel} initialHour={initialHour} />
      <View style={styles.footer}>
        <PrimaryButton
          text={COMMON_STRINGS.confirm}
          widthType="auto"
          onPress={() => leave(() => onSavePress(wheel.current?.getHour() ?? initialHour))}
        />
      </View>
    </DrawerTemplate>
  );
}

/**
 * A bottom inset above 5 is used as the margin, anything smaller becomes 16: an inset of 34 gives
 * 34, and 0 gives 16.
 */
const createStyleSheet = (colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    background: { backgroundColor: commonColor[colorScheme].surfaces.surface },
    footer: {
      alignSelf: 'center',
      width: ALERT_PRIMARY_BUTTON_WIDTH,
      marginTop: spacing.m,
      marginBottom: bottom > 5 ? bottom : 16,
    },
  });
