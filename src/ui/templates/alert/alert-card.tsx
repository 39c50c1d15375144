import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { CloseSvg } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { Dialog } from '@/ui/dialog';
import { AnimatedScrollView } from '@/ui/scroll/animated-scroll-view';
import { useSeparator } from '@/ui/scroll/use-separator';
import { useStyles } from '@/ui/use-styles';

import {
  ALERT_TEMPLATE_CONTENT_BORDER_RADIUS,
  ALERT_TEMPLATE_MARGIN_HORIZONTAL,
  ALERT_TEMPLATE_MAX_HEIGHT,
  ALERT_TEMPLATE_PADDING,
} from './alert-layout';

const SEPARATOR_STYLE = { width: screenWidth - 2 * ALERT_TEMPLATE_MARGIN_HORIZONTAL };

/** Pixel rounding may report a full card as a hair less. */
const HEIGHT_TOLERANCE = 0.5;

export type AlertCardProps = {
  header?: ReactNode;
  footer?: ReactNode;
  children?: ReactNode;
  disableCloseButton?: boolean;
  /** Gives the header the whole width and aligns it to the start. */
  removeHeaderPadding?: boolean;
  /** Drawn under everything else in the card. */
  gradientComponent?: ReactNode;
  bodySectionStyle?: StyleProp<ViewStyle>;
  /** A body that is too long for the screen is then cut off. */
  disableScroll?: boolean;
  forcedColorScheme?: ColorScheme;
};

type CardStateProps = { isScrollable: boolean; onFull: () => void; onClose: () => void };

/** The card of an alert. Its body scrolls once the card is as high as it may be. */
export function AlertCard({
  header,
  footer,
  children,
  disableCloseButton = false,
  removeHeaderPadding = false,
  gradientComponent,
  bodySectionStyle,
  disableScroll = false,
  forcedColorScheme,
  isScrollable,
  onFull,
  onClose,
}: AlertCardProps & CardStateProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet, forcedColorScheme);
  const { onScroll, separatorComponent } = useSeparator({ separatorStyle: SEPARATOR_STYLE });

  function onLayout({ nativeEvent }: LayoutChangeEvent) {
    if (!disableScroll && nativeEvent.layout.height >= styles.card.maxHeight - HEIGHT_TOLERANCE) onFull();
  }

  return (
    <Dialog style={[styles.card, bodySectionStyle]} onLayout={onLayout}>
      {gradientComponent}
      {!disableCloseButton && (
        <IconButton
          colorScheme={colorScheme}
          accessibilityLabel={ACTIONS_STRINGS.close}
          onPress={onClose}
          style={styles.closeButton}
        >
          <CloseSvg fill={commonColor[colorScheme].text.secondary} />
        </IconButton>
      )}
      {header && (
        <View
          style={[
            styles.header,
            removeHeaderPadding ? styles.wideHeader : !disableCloseButton && styles.headerBesideButton,
          ]}
        >
          {header}
        </View>
      )}
      {header && isScrollable && separatorComponent}
      <AnimatedScrollView
        scrollEnabled={isScrollable}
        tabIndex={isScrollable ? 0 : undefined} // or a keyboard couldn't scroll it
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        scrollEventThrottle={16}
        style={styles.body}
      >
        {children}
      </AnimatedScrollView>
      {footer && <View style={styles.footer}>{footer}</View>}
    </Dialog>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    card: {
      width: '100%',
      maxHeight: ALERT_TEMPLATE_MAX_HEIGHT - getPageBottomPadding(insets.bottom),
      alignItems: 'center',
      padding: ALERT_TEMPLATE_PADDING,
      borderRadius: ALERT_TEMPLATE_CONTENT_BORDER_RADIUS,
      backgroundColor: commonColor[colorScheme].surfaces.top,
      overflow: 'hidden',
    },
    closeButton: { position: 'absolute', zIndex: 1, top: spacing.s, right: spacing.s },
    header: { width: '100%', alignItems: 'center', marginBottom: spacing.xxxl },
    headerBesideButton: { paddingHorizontal: spacing.xxxxl },
    wideHeader: { alignItems: 'flex-start' },
    body: { width: '100%', flexGrow: 0 },
    footer: { width: '100%', alignItems: 'center', marginTop: spacing.xxxl },
  });
