import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { screenHeight } from '@/foundation/constants';
import { isUnderAndroid9 } from '@/foundation/device/device';
import { BottomGradient } from '@/scenes/shared/bottom-gradient';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { DialogTitle } from '@/ui/dialog';
import { DRAWER_HORIZONTAL_PADDING } from '@/ui/sheet/drawer-layout';
import { DrawerTemplate } from '@/ui/templates/drawer/drawer-template';
import { DrawerTemplateFooter } from '@/ui/templates/drawer/drawer-template-footer';
import { DrawerTemplateHeader } from '@/ui/templates/drawer/drawer-template-header';
import { useDrawerClosing } from '@/ui/templates/drawer/use-drawer-closing';
import { useStyles } from '@/ui/use-styles';

import { EmphasisedText } from './emphasised-text';
import { ProgressiveTooltipsDrawerContent, type TooltipContentProps } from './progressive-tooltips-drawer-content';
import { getTooltipTexts, type ProgressiveTooltipType } from './tooltip-texts';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.ProgressiveTooltipsDrawer': ProgressiveTooltipsDrawerProps;
  }
}

type ProgressiveTooltipsDrawerProps = { contentProps: TooltipContentProps; onPageClose?: () => void };

/** Screens lower than this scroll. */
const SCROLLS_BELOW: Partial<Record<ProgressiveTooltipType, number>> = {
  'weekly-leaderboard': Infinity,
  'longest-streak': Infinity,
  'streak-freezes': 500,
  'feed-labels': 500,
  'topic-stats': 500,
};

/** Explains one side of the streak with the reader's own numbers. */
export function ProgressiveTooltipsDrawer({ contentProps, onPageClose }: ProgressiveTooltipsDrawerProps) {
  const { styles } = useStyles(createStyleSheet);
  const { sheetRef, leave } = useDrawerClosing();
  const close = () => leave(undefined, onPageClose);
  const type = contentProps?.type; // after a reload in a browser the props are gone
  const scrolls = screenHeight < ((type && SCROLLS_BELOW[type]) ?? 700);
  return (
    <DrawerTemplate
      overrideBottomSheetRef={sheetRef}
      drawerContentDisabled={false}
      disableAdjustContentToHeight
      bottomSheetProps={{
        ...(scrolls ? { snapPoints: ['85%'] } : { enableDynamicSizing: true }),
        backgroundStyle: styles.background,
        overDragResistanceFactor: 0,
        android_keyboardInputMode: 'adjustResize',
        keyboardBehavior: 'extend',
        keyboardBlurBehavior: 'restore',
        animateOnMount: !isUnderAndroid9(),
        onClose: close,
      }}
      footer={
        <>
          <BottomGradient opaqueFrom={0.8} style={[styles.fade, scrolls && styles.highFade]} />
          <View style={styles.footer}>
            <DrawerTemplateFooter
              primaryCTA={{ text: ACTIONS_STRINGS.continue, onPress: close }}
              containerStyle={styles.button}
            />
          </View>
        </>
      }
    >
      <BottomSheetScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <DrawerTemplateHeader titleComponent={<ProgressiveTooltipsDrawerTitle type={type} />} />
        {contentProps && <ProgressiveTooltipsDrawerContent contentProps={contentProps} />}
      </BottomSheetScrollView>
    </DrawerTemplate>
  );
}

export function ProgressiveTooltipsDrawerTitle({ type }: { type?: ProgressiveTooltipType }) {
  const { styles } = useStyles(createStyleSheet);
  const { title, subtitle } = useMemo(() => getTooltipTexts(type), [type]);
  return (
    <View style={{ gap: spacing.xs }}>
      {title && (
        <DialogTitle type="heading-24-semi-bold" style={styles.text}>
          {title}
        </DialogTitle>
      )}
      {subtitle && <EmphasisedText parts={subtitle} style={styles.text} />}
    </View>
  );
}

const FOOTER_ROOM = 138;

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    background: { backgroundColor: surfaces.background },
    content: { paddingBottom: FOOTER_ROOM },
    // Over the free room alone, it shows only where large text makes even a short explanation scroll.
    fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: FOOTER_ROOM, pointerEvents: 'none' },
    highFade: { top: 24 - FOOTER_ROOM, height: 'auto' },
    footer: { paddingHorizontal: DRAWER_HORIZONTAL_PADDING },
    button: { marginTop: 0 },
    text: { color: text.primary },
  });
};
