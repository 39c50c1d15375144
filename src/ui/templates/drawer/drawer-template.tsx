import { type default as BottomSheet, BottomSheetScrollView, BottomSheetView } from '@gorhom/bottom-sheet';
import { type ComponentProps, type ReactNode, type RefObject, useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { SCREEN_HEIGHT } from '@/foundation/constants';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { Dialog, DialogTitle } from '@/ui/dialog';
import { CustomHandler } from '@/ui/sheet/custom-handler';
import { DRAWER_TOP_PADDING } from '@/ui/sheet/drawer-layout';
import { SceneSheet } from '@/ui/sheet/scene-sheet';
import { useBottomSheet } from '@/ui/sheet/use-bottom-sheet';
import { useStyles } from '@/ui/use-styles';

type TitleProps = {
  title?: string;
  /** Takes the place of the title text. */
  titleComponent?: ReactNode;
  titleContainerStyle?: StyleProp<ViewStyle>;
};

export type DrawerTemplateProps = TitleProps & {
  children?: ReactNode;
  onComponentAppear?: () => void;
  /** Wins over the template's own settings of the sheet. With an `onClose` of its own, the page must leave by itself. */
  bottomSheetProps?: Partial<ComponentProps<typeof BottomSheet>>;
  /** The sheet then needs snap points. */
  disableAdjustContentToHeight?: boolean;
  /** For content that scrolls by itself. Any other scrolls as a whole once it is taller than the screen. */
  hasOwnScrollView?: boolean;
  background?: ReactNode;
  handler?: ReactNode;
  /** Stays at the sheet's lower edge, over the content. */
  footer?: ReactNode;
  /** Runs after the sheet has closed, in place of leaving the page. */
  onCloseOverride?: () => void;
  overrideBottomSheetRef?: RefObject<BottomSheet | null>;
  disableTapOutside?: boolean;
  /** False gives the sheet the band at its top that drawer content needs. */
  drawerContentDisabled?: boolean;
};

/** Leaves the status bar free, and a strip of the page to tap. */
const MAX_HEIGHT = Math.round(0.92 * SCREEN_HEIGHT);

/** The frame of every page that rises from the bottom of the screen. */
export function DrawerTemplate({
  title,
  titleComponent,
  titleContainerStyle,
  children,
  onComponentAppear,
  bottomSheetProps,
  disableAdjustContentToHeight = false,
  hasOwnScrollView = false,
  background,
  handler,
  footer,
  drawerContentDisabled = true,
  ...sheetOptions
}: DrawerTemplateProps) {
  const sheet = useBottomSheet({
    ...sheetOptions,
    BottomSheetBackground: background,
    BottomSheetHandler: drawerContentDisabled ? handler : <TopBand>{handler}</TopBand>,
    FooterComponent: footer,
  });
  const onAppear = useEffectEvent(() => onComponentAppear?.());
  useEffect(() => onAppear(), []);

  const Content = hasOwnScrollView ? BottomSheetView : BottomSheetScrollView;
  const content = (
    <>
      <DrawerTitle {...{ title, titleComponent, titleContainerStyle }} />
      {children}
    </>
  );
  return (
    <Dialog style={styles.page}>
      <SceneSheet
        ref={sheet.bottomSheetRef}
        enablePanDownToClose
        enableDynamicSizing={!disableAdjustContentToHeight}
        maxDynamicContentSize={MAX_HEIGHT}
        backdropComponent={sheet.renderBackdrop}
        handleComponent={sheet.renderCustomHandle}
        footerComponent={sheet.renderFooter}
        onClose={sheet.onClose}
        onChange={sheet.onChange}
        {...bottomSheetProps}
        backgroundStyle={[styles.background, bottomSheetProps?.backgroundStyle]}
      >
        {disableAdjustContentToHeight ? content : <Content>{content}</Content>}
      </SceneSheet>
    </Dialog>
  );
}

function DrawerTitle({ title, titleComponent, titleContainerStyle }: TitleProps) {
  const { styles: titleStyles } = useStyles(createTitleSheet);
  if (!title && !titleComponent) return null;
  return (
    <View style={[titleStyles.container, titleContainerStyle]}>
      {titleComponent ?? (
        <DialogTitle type="heading-18-semi-bold" numberOfLines={1} style={titleStyles.title}>
          {title}
        </DialogTitle>
      )}
    </View>
  );
}

/** Empty room above the content, by which the sheet can be dragged. Its small bar floats above the sheet. */
const TopBand = ({ children = <CustomHandler /> }: { children?: ReactNode }) => (
  <View style={styles.topBand}>{children}</View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Its lower edge is the screen's.
  background: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  topBand: { height: DRAWER_TOP_PADDING },
});

const createTitleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    container: { marginVertical: spacing.s },
    title: { marginRight: spacing.xxl, color: commonColor[colorScheme].text.primary },
  });
