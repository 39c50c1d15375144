import { type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { Defs, Ellipse, RadialGradient, Stop } from 'react-native-svg';

import { createDrawing } from '@/artwork/create-drawing';
import {
  Moon1Illustration,
  Moon2Illustration,
  Sun1Illustration,
  Sun2Illustration,
  Sun3Illustration,
} from '@/artwork/drawings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import type { BackgroundColorChange } from '../use-background-colour';
import {
  ONBOARDING_BACKGROUND_COLORS,
  ONBOARDING_HALO_COLORS,
  ONBOARDING_INITIAL_NOTIFICATIONS_HOUR_INDEX,
  ONBOARDING_NOTIFICATION_HOURS,
} from './hour-picker-constants';

export type IllustrationHandle = { updateIllustrationByIndex: (index: number) => void };

/** "v1" draws a sun that gains rays as the day goes on. */
export type IllustrationsVariant = 'v1' | 'v2';

export type IllustrationProps = {
  illustrationsVariant?: IllustrationsVariant;
  /** Gets the tint of each hour that the cursor passes. */
  updateBackgroundAnimatedColor?: (change: BackgroundColorChange) => void;
};

/** The sun or the moon, and its glow. */
export function OnboardingPickNotificationsIllustration({
  illustrationsVariant = 'v1',
  updateBackgroundAnimatedColor,
  ref,
}: IllustrationProps & { ref?: Ref<IllustrationHandle> }) {
  const { colorScheme } = useStyles();
  const [type, setType] = useState(() =>
    getIllustrationTypeByHourIndex(ONBOARDING_INITIAL_NOTIFICATIONS_HOUR_INDEX, illustrationsVariant),
  );
  const [haloColor, setHaloColor] = useState(getHaloColorByIndex(ONBOARDING_INITIAL_NOTIFICATIONS_HOUR_INDEX));
  const picture = useMemo(() => getIllustrationByType(type, colorScheme), [type, colorScheme]);

  useImperativeHandle(
    ref,
    () => ({
      updateIllustrationByIndex(index) {
        setType(getIllustrationTypeByHourIndex(index, illustrationsVariant));
        setHaloColor(getHaloColorByIndex(index));
        updateBackgroundAnimatedColor?.({ newColor: getBackgroundColorByIndex(index) });
      },
    }),
    [illustrationsVariant, updateBackgroundAnimatedColor],
  );

  return (
    <View style={styles.box}>
      {picture}
      {colorScheme === 'light' && <Halo color={haloColor} style={styles.halo} />}
    </View>
  );
}

type IllustrationType = 'sun-v2' | 'sun-1' | 'sun-2' | 'sun-3' | 'moon-1' | 'moon-2';

export function getIllustrationTypeByHourIndex(index: number, variant: IllustrationsVariant): IllustrationType {
  const hour = ONBOARDING_NOTIFICATION_HOURS[index];
  if (hour > 21) return 'moon-2';
  if (hour > 19) return 'moon-1';
  if (variant === 'v2') return 'sun-v2';
  if (hour > 11) return 'sun-3';
  return hour > 6 ? 'sun-2' : 'sun-1';
}

export function getIllustrationByType(type: IllustrationType, colorScheme: ColorScheme) {
  const stroke = colorScheme === 'light' ? undefined : commonColor.dark.text.primary;
  switch (type) {
    case 'sun-v2':
      return <ImageWrapper source={SUN} style={styles.sun} />;
    case 'sun-1':
      return <Sun1Illustration stroke={stroke} />;
    case 'sun-2':
      return <Sun2Illustration stroke={stroke} />;
    case 'sun-3':
      return <Sun3Illustration stroke={stroke} />;
    case 'moon-1':
      return <Moon1Illustration width={MOON_SIZE} height={MOON_SIZE} />;
    case 'moon-2':
      return <Moon2Illustration width={MOON_SIZE} height={MOON_SIZE} />;
  }
}

export const getHaloColorByIndex = (index: number) => ONBOARDING_HALO_COLORS[index];
export const getBackgroundColorByIndex = (index: number) => ONBOARDING_BACKGROUND_COLORS[index];

const SUN: number = require('../../../../assets/assets/onboarding/sun.webp');
const MOON_SIZE = 80;
const HALO_SIZE = 650;

const Halo = createDrawing(
  'Halo',
  { width: HALO_SIZE, height: HALO_SIZE, own: { color: '' as ColorValue } },
  ({ color }, id) => (
    <>
      <Defs>
        <RadialGradient id={id} gradientUnits="userSpaceOnUse" cx={250} cy={195} r={195} fx={150} fy={95}>
          <Stop offset={0.3} stopColor={color} stopOpacity={0.5} />
          <Stop offset={0.4} stopColor={color} stopOpacity={0.4} />
          <Stop offset={0.5} stopColor={color} stopOpacity={0.3} />
          <Stop offset={0.6} stopColor={color} stopOpacity={0.2} />
          <Stop offset={1} stopColor={color} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Ellipse cx={150} cy={175} rx={300} ry={300} fill={`url(#${id})`} />
    </>
  ),
);

const styles = StyleSheet.create({
  box: { zIndex: 100 },
  // Upright on the turned arc, as the moons are.
  sun: { width: 56, height: 56, transform: [{ rotate: '90deg' }] },
  halo: { marginTop: -220, marginLeft: -220, zIndex: -1 },
});
