/*
 * Draws the logo in the middle of a fixed square, with rings, moving dots and app icons placed
 * around it. AppsGalaxy settles once whether the entrance is skipped and hands that answer to all
 * animated parts, so they agree. Positions come from the layout module: rings and dots from its
 * lists, icons from their index in appOrder. A press travels back from an icon through
 * onSelectApp.
 */
import { Image, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';

import { CoreText } from '../../components/core-text';
import { spacing } from '../../tokens/spacing';
import type { QuillottaAppConfig } from '../quillotta-apps';
import { GalaxyAppIcon } from './galaxy-app-icon';
import { DOTS, GALAXY_LAYOUT, getIconAngle, RING_INDEX, RINGS } from './galaxy-layout';
import { GalaxyOrbitRing, OrbitDot } from './galaxy-orbits';
import { useCenterLogoEntry, useCenterLogoEntryHaptic } from './use-galaxy-entrance';

export type AppsGalaxyProps = {
  /**
   * Needs an entry for each id in appOrder, since an icon reads the name and picture of its app
   * without a check.
   */
  apps: Record<string, QuillottaAppConfig>;
  /** Ids, which take their places around the logo one after the other. */
  appOrder: string[];
  /** The running app. */
  currentAppId?: string;
  /**
   * Not called for the running app.
   */
  onSelectApp: (appId: string) => void;
  skipIntroAnimation?: boolean;
};

/** The maker's logo, and the apps on their orbit around it. */
export function AppsGalaxy({ apps, appOrder, currentAppId, onSelectApp, skipIntroAnimation = false }: AppsGalaxyProps) {
  const isMotionReduced = useReducedMotion();
  // The system setting for reduced motion has the same effect as the prop.
  const skip = skipIntroAnimation || isMotionReduced;
  // Later children lie on top, so the icons come last and stay above glow and logo. A dot takes
  // its radius from its ring: 'outer' is index 2, a diameter of 330, so 165. Icon angles repeat
  // after five, so a sixth app would share the place of the first.
  return (
    <View style={styles.box}>
      <View style={styles.area}>
        {RINGS.map((size, ringIndex) => (
          <GalaxyOrbitRing key={size} size={size} ringIndex={ringIndex} skipIntroAnimation={skip} />
        ))}
        {DOTS.map((dot, index) => (
          <OrbitDot
            key={dot.startAngle}
            {...dot}
            index={index}
            ringRadius={RINGS[RING_INDEX[dot.ring]] / 2}
            skipIntroAnimation={skip}
          />
        ))}
        <Image source={require('../../assets/radial-glow.png')} alt="" style={styles.glow} />
        <CenterLogo skipIntroAnimation={skip} />
        {appOrder.map((appId, index) => (
          <GalaxyAppIcon
            key={appId}
            appId={appId}
            app={apps[appId]}
            index={index}
            angleDeg={getIconAngle(index)}
            isCurrent={appId === currentAppId}
            onSelectApp={onSelectApp}
            skipIntroAnimation={skip}
          />
        ))}
      </View>
    </View>
  );
}

function CenterLogo({ skipIntroAnimation }: { skipIntroAnimation: boolean }) {
  const { opacity, translateY, scale } = useCenterLogoEntry(skipIntroAnimation);
  useCenterLogoEntryHaptic(skipIntroAnimation);
  // The shared values are read inside the animated style, so the entrance moves on without
  // rendering the component again.
  const entryStyle = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: translateY.value }, { scale: scale.value }],
  }));
  return (
    <Animated.View style={[styles.centre, entryStyle]}>
      <Image source={require('../../assets/logos/quillotta-logo.png')} alt="" style={styles.logo} />
      <CoreText variant="heading/16-semibold" style={styles.maker}>
        Quillotta
      </CoreText>
    </Animated.View>
  );
}

const { orbitSize } = GALAXY_LAYOUT;
/**
 * The glow is 560 wide in an area of 350, so its left and top are -105 and it sticks out equally
 * on all sides.
 */
const GLOW_SIZE = 1.6 * orbitSize;

const styles = StyleSheet.create({
  box: { alignItems: 'center', paddingVertical: spacing['spacing-32'] },
  area: { width: orbitSize, height: orbitSize },
  glow: {
    position: 'absolute',
    left: (orbitSize - GLOW_SIZE) / 2,
    top: (orbitSize - GLOW_SIZE) / 2,
    width: GLOW_SIZE,
    height: GLOW_SIZE,
    resizeMode: 'cover',
    pointerEvents: 'none',
  },
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  logo: { width: 80, height: 80, resizeMode: 'contain' },
  maker: { marginTop: spacing['spacing-4'], color: '#FFFFFF' },
});
