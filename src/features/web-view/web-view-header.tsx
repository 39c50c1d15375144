import type { WebViewHandle } from '@corvane/platform/web-view-types';
import type { RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { CloseSvg } from '@/artwork/drawings';
import { navigateToOptionsPickerDrawer } from '@/navigation/page-openers';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { ThreeDotsIcon } from '@/ui/buttons/three-dots-icon';
import { DialogTitle } from '@/ui/dialog';
import { useWebViewMenuOptions } from '@/ui/menus/use-web-view-menu-options';
import { CustomHandler } from '@/ui/sheet/custom-handler';
import { BackIcon } from '@/ui/top-bar/back-icon';
import { useStyles } from '@/ui/use-styles';

type WebViewHeaderProps = {
  /** What the menu is about, wherever the reader has gone since. */
  sourceUrl: string;
  webViewRef: RefObject<WebViewHandle | null>;
  onClose: () => void;
  back: boolean;
  forward: boolean;
  progress: SharedValue<number>;
  /** Reached over an encrypted connection. */
  secured: boolean;
  /** The name of the site that shows. */
  url: string;
};

const HEIGHT = 44;
const LONGEST_NAME = 29;

/** Says which site shows, and leads through it. The sheet is dragged by it. */
export function WebViewHeader({
  sourceUrl,
  webViewRef,
  onClose,
  back,
  forward,
  progress,
  secured,
  url,
}: WebViewHeaderProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const options = useWebViewMenuOptions(sourceUrl);
  const { text } = commonColor[colorScheme];
  const openMenu = () =>
    void navigateToOptionsPickerDrawer({ props: { options, colorScheme, modalTitle: COMMON_STRINGS.share } });
  return (
    <>
      <CustomHandler />
      <View style={styles.header}>
        <LoadProgressBand progress={progress} />
        <IconButton accessibilityLabel={ACTIONS_STRINGS.close} onPress={onClose}>
          <CloseSvg fill={text.secondary} />
        </IconButton>
        <HistoryButton label={ACTIONS_STRINGS.back} isUsable={back} onPress={() => webViewRef.current?.goBack()} />
        <DialogTitle
          type="subtext-14-regular"
          numberOfLines={1}
          style={[styles.site, { color: secured ? commonColor.light.success.primary : text.primary }]}
        >
          {url.length > LONGEST_NAME ? url.slice(0, LONGEST_NAME - 1) : url}
        </DialogTitle>
        <HistoryButton
          label={ACTIONS_STRINGS.forward}
          isUsable={forward}
          isTurned
          onPress={() => webViewRef.current?.goForward()}
        />
        <ThreeDotsIcon width={18} height={18} onPress={openMenu} />
      </View>
    </>
  );
}

type HistoryButtonProps = { label: string; isUsable: boolean; isTurned?: boolean; onPress: () => void };

function HistoryButton({ label, isUsable, isTurned = false, onPress }: HistoryButtonProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  return (
    <IconButton
      accessibilityLabel={label}
      disabled={!isUsable}
      onPress={onPress}
      style={[!isUsable && styles.unusable, isTurned && styles.turned]}
    >
      <BackIcon svgProps={{ fill: commonColor[colorScheme].text.secondary }} />
    </IconButton>
  );
}

const STEPS = [0, 0.2, 0.5, 1, 2];

/** Grows from the left while a page loads, and fades when it has. */
function LoadProgressBand({ progress }: { progress: SharedValue<number> }) {
  const { styles } = useStyles(createStyleSheet);
  const { width } = useWindowDimensions();
  const bandStyle = useAnimatedStyle(() => ({
    opacity: interpolate(progress.value, [0, 0.1, 1, 2], [0, 1, 1, 0]),
    transform: [{ translateX: -interpolate(progress.value, STEPS, [width, width - 80, width - 220, 0, 0]) }],
  }));
  return <Animated.View style={[styles.band, bandStyle]} />;
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces } = commonColor[colorScheme];
  return StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      height: HEIGHT,
      paddingHorizontal: spacing.s,
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      borderBottomWidth: 1,
      borderBottomColor: surfaces.underground,
      overflow: 'hidden',
    },
    band: { ...StyleSheet.absoluteFill, backgroundColor: surfaces.background },
    site: { flex: 1, textAlign: 'center' },
    unusable: { opacity: 0.2 },
    turned: { transform: [{ rotate: '180deg' }] },
  });
};
