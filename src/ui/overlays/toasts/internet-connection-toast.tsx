import { useLiveMessage } from '@corvane/platform/use-live-message';
import type { Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { CloseSvg, OfflineSvg } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/constants';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { borderRadius, spacing } from '@/theme/spacing';
import { HitArea } from '@/ui/buttons/hit-area';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { BaselineToast } from './baseline-toast';
import { ShakeableComponentAnimation, type ShakeHandle } from './shakeable-component-animation';

const { title, description } = COMMON_STRINGS.snackbar.internetConnection;
const TOUCH_MARGIN = 10;

type InternetConnectionToastProps = { onSingleTap: () => void; internetSnackBarRef?: Ref<ShakeHandle> };

/** Tells that the app is offline, for as long as nobody closes it. */
export function InternetConnectionToast({ onSingleTap, internetSnackBarRef }: InternetConnectionToastProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const fill = commonColor[colorScheme].text.primary;
  const live = useLiveMessage(`${title}. ${description}`);
  return (
    <GestureHandlerRootView style={styles.gestureHost}>
      <ShakeableComponentAnimation vibration ref={internetSnackBarRef}>
        <BaselineToast onSingleTap={onSingleTap} style={styles.box}>
          <View {...live} style={styles.notice}>
            <OfflineSvg fill={fill} />
            <View style={styles.texts}>
              <CorvaneText type="body-16-semi-bold" style={styles.text}>
                {title}
              </CorvaneText>
              <CorvaneText style={[styles.text, styles.description]}>{description}</CorvaneText>
            </View>
          </View>
          <Pressable
            role="button"
            accessibilityLabel={ACTIONS_STRINGS.close}
            hitSlop={TOUCH_MARGIN}
            onPress={onSingleTap}
          >
            <HitArea slop={TOUCH_MARGIN} />
            <CloseSvg width={20} height={20} fill={fill} />
          </Pressable>
        </BaselineToast>
      </ShakeableComponentAnimation>
    </GestureHandlerRootView>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    gestureHost: { flexGrow: 0 },
    box: {
      alignSelf: 'center',
      alignItems: 'center',
      width: screenWidth - 2 * spacing.m,
      marginBottom: 140,
      borderRadius: borderRadius.medium,
      borderColor: surfaces.underground,
      backgroundColor: surfaces.surface,
    },
    notice: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: spacing.xs },
    texts: { flex: 1, marginLeft: spacing.xs },
    text: { color: text.primary },
    description: { lineHeight: scaleToFontSettings(20) },
  });
};
