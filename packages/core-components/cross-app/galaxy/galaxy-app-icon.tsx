/*
 * Places one app icon on the circle around the logo, animates it and answers presses. The hooks
 * supply opacity, scale and vertical float, which one animated style combines, while the fixed
 * place on the circle is computed from the angle at each render. The running app keeps its icon
 * but responds with an error haptic instead of a selection.
 */
import { playImpact, playNotification } from '@corvane/platform/haptics';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { CoreText } from '../../components/core-text';
import { useStyles } from '../../hooks/use-styles';
import { palettes } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import type { QuillottaAppConfig } from '../quillotta-apps';
import { GALAXY_LAYOUT } from './galaxy-layout';
import {
  useGalaxyIconEntryHaptic,
  useGalaxyIconEntryScale,
  useGalaxyIconFadeIn,
  useGalaxyIconFloat,
} from './use-galaxy-entrance';

const { orbitSize, iconSize, iconHalf, radius } = GALAXY_LAYOUT;

type GalaxyAppIconProps = {
  appId: string;
  app: QuillottaAppConfig;
  index: number;
  /** Clockwise from the top. */
  angleDeg: number;
  /** It is the running app, which leads nowhere. */
  isCurrent: boolean;
  onSelectApp: (appId: string) => void;
  skipIntroAnimation: boolean;
};

export function GalaxyAppIcon({ appId, app, index, angleDeg, isCurrent, onSelectApp, ...props }: GalaxyAppIconProps) {
  const { styles } = useStyles(createGalaxyAppIconStyles);
  const skip = props.skipIntroAnimation;
  const opacity = useGalaxyIconFadeIn(index, 1, skip);
  const scale = useGalaxyIconEntryScale(index, skip);
  const float = useGalaxyIconFloat(index, !isCurrent, skip);
  useGalaxyIconEntryHaptic(index, skip);
  // The translation stands before the scale, so the float keeps its full distance while the icon
  // is still growing.
  const motionStyle = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: float.value }, { scale: scale.value }],
  }));

  function press() {
    // The running app is marked with aria-disabled but not with the disabled prop, so that its
    // press still arrives here and can be answered. The haptic is not awaited and does not hold up
    // the selection.
    void (isCurrent ? playNotification('error') : playImpact('medium'));
    if (!isCurrent) onSelectApp(appId);
  }

  // Cosine and sine start at the right, so a quarter turn is taken off to start at the top. As y
  // grows downwards, larger angles run clockwise.
  const angle = (angleDeg * Math.PI) / 180 - Math.PI / 2;
  // Subtracting iconHalf puts the centre of the icon, not its corner, on the circle. For 270
  // degrees the angle is π, so left is 175 - 130 - 25 = 20 and top is 175 - 25 = 150.
  const place = {
    left: orbitSize / 2 + radius * Math.cos(angle) - iconHalf,
    top: orbitSize / 2 + radius * Math.sin(angle) - iconHalf,
  };
  return (
    <Animated.View style={[styles.place, place, motionStyle]}>
      <Pressable role="button" aria-label={app.name} aria-disabled={isCurrent || undefined} onPress={press}>
        <Image source={app.icon} alt="" style={styles.icon} />
        <View style={styles.nameRow}>
          <View style={styles.pill}>
            <CoreText variant="body/14-regular" numberOfLines={1} style={styles.name}>
              {app.name}
            </CoreText>
          </View>
        </View>
      </Pressable>
    </Animated.View>
  );
}

/**
 * The name row is positioned absolutely, so it does not shift the icon from its place. It reaches
 * 40 beyond both sides, which gives a name up to 130 instead of 50.
 */
export const createGalaxyAppIconStyles = () =>
  StyleSheet.create({
    place: { position: 'absolute', width: iconSize },
    icon: { width: iconSize, height: iconSize, borderRadius: 0.24 * iconSize },
    nameRow: { position: 'absolute', top: iconSize + 4, right: -40, left: -40, alignItems: 'center' },
    pill: {
      paddingHorizontal: spacing['spacing-8'],
      paddingVertical: spacing['spacing-4'],
      borderRadius: 32,
      backgroundColor: palettes.Gray[900],
    },
    name: { textAlign: 'center', color: '#FFFFFF' },
  });
