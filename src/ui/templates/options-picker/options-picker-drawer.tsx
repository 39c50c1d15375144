import { afterTransitions } from '@corvane/platform/after-transitions';
import { type default as BottomSheet, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { router } from 'expo-router';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { DRAWER_HEADER_BOTTOM_SPACING } from '@/ui/sheet/drawer-layout';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import { DrawerTemplate } from '../drawer/drawer-template';
import { DrawerTemplateContent } from '../drawer/drawer-template-content';
import { OptionRow, type PickerOption } from './option-row';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.OptionsPickerDrawer': OptionsPickerDrawerProps;
  }
}

export type OptionsPickerDrawerProps = {
  modalTitle?: string;
  options: PickerOption[];
  /** Openers pass it, but the drawer follows the user's scheme. */
  colorScheme?: ColorScheme;
};

/** From the end of the drawer's transition to the chosen action, which may open a page. */
const ACTION_DELAY_MS = 220;

/** A menu. What was chosen happens once the drawer has gone, on the page beneath. */
export function OptionsPickerDrawer({ modalTitle = COMMON_STRINGS.options, options }: OptionsPickerDrawerProps) {
  const { styles } = useStyles(createStyleSheet);
  useCloseIfForgotten(options);
  const { closePage, leaveOnce } = useClosePage();
  const sheetRef = useRef<BottomSheet>(null);
  const chosenAction = useRef<() => void>(undefined);

  const leave = () =>
    leaveOnce(() => {
      const action = chosenAction.current;
      const delay = router.canGoBack() ? ACTION_DELAY_MS : 0;
      closePage();
      if (action) afterTransitions(() => setTimeout(action, delay));
    });

  /** Of two quick choices the later one counts. */
  function choose({ onPress }: PickerOption) {
    chosenAction.current = onPress;
    sheetRef.current?.close();
  }

  return (
    <DrawerTemplate
      overrideBottomSheetRef={sheetRef}
      onCloseOverride={leave}
      drawerContentDisabled={false}
      // The list is the sheet's own content, and gives it its height.
      disableAdjustContentToHeight
      bottomSheetProps={{
        enableDynamicSizing: true,
        overDragResistanceFactor: 0,
        android_keyboardInputMode: 'adjustResize',
        keyboardBlurBehavior: 'restore',
        backgroundStyle: styles.background,
      }}
    >
      <BottomSheetScrollView showsVerticalScrollIndicator={false} bounces keyboardShouldPersistTaps="handled">
        <DrawerTemplateContent
          header={modalTitle ? { title: modalTitle } : undefined}
          footer={{ containerStyle: styles.hidden }}
          contentStyle={styles.options}
        >
          {options?.map((option, index) => (
            <OptionRow key={index} option={option} isFirst={index === 0} onChoose={() => choose(option)} />
          ))}
        </DrawerTemplateContent>
      </BottomSheetScrollView>
    </DrawerTemplate>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    background: { backgroundColor: commonColor[colorScheme].surfaces.surface },
    hidden: { display: 'none' },
    options: { paddingTop: DRAWER_HEADER_BOTTOM_SPACING / 2, paddingBottom: 2 * insets.bottom + 16 },
  });
