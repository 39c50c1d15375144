import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { ANDROID_FONT_SCALE, scaleToFontSettings } from '@/theme/font-scale';
import { borderRadius, spacing } from '@/theme/spacing';

import { CorvaneText } from '../corvane-text';
import { IS_SMALL_DEVICE } from '../is-small-device';
import { FocusedHeading } from '../focused-heading';
import { useStyles } from '../use-styles';

export type PromptSubtitlePart = { text: string; isBold?: boolean };

export type CorvanePromptBubbleProps = {
  title: string;
  subtitle?: string | PromptSubtitlePart[];
  /** Who speaks. Without it the bubble points down, to what follows. */
  icon?: ReactElement;
  titleTextType?: CorvaneTextType;
  subtitleTextType?: CorvaneTextType;
};

/** What the mascot says. */
export function CorvanePromptBubble({
  title,
  subtitle,
  icon,
  titleTextType = 'heading-18-extra-bold',
  subtitleTextType = 'body-16-regular',
}: CorvanePromptBubbleProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { surfaces, streak } = commonColor[colorScheme];
  const colors = { fill: surfaces.top, outline: streak.milestoneCard.background };
  return (
    <View style={styles.row}>
      {icon}
      <View style={[styles.bubble, icon ? styles.beside : styles.above]}>
        {icon ? <LeftPointer {...colors} /> : <DownPointer {...colors} />}
        <FocusedHeading>
          <CorvaneText type={titleTextType} style={styles.title}>
            {title}
          </CorvaneText>
        </FocusedHeading>
        {!!subtitle?.length && (
          <CorvaneText type={subtitleTextType} style={styles.subtitle}>
            {typeof subtitle === 'string'
              ? subtitle
              : subtitle.map(({ text, isBold }) => (
                  <CorvaneText key={text} type={isBold ? 'body-16-semi-bold' : subtitleTextType} style={styles.part}>
                    {text}
                  </CorvaneText>
                ))}
          </CorvaneText>
        )}
      </View>
    </View>
  );
}

type PointerProps = { fill: string; outline: string };

const LeftPointer = ({ fill, outline }: PointerProps) => (
  <View style={pointers.left}>
    <Svg width={17.5} height={27}>
      <Path d="M0 13.5L16 0V27Z" fill={outline} />
      <Path d="M1.5 13.5L17.5 1.5V25.5Z" fill={fill} />
    </Svg>
  </View>
);

const DownPointer = ({ fill, outline }: PointerProps) => (
  <View style={pointers.down}>
    <Svg width={36} height={21.5}>
      <Path d="M0 0H36L18 21.5Z" fill={outline} />
      <Path d="M0 0H36L18 18Z" fill={fill} />
    </Svg>
  </View>
);

const pointers = StyleSheet.create({
  left: { position: 'absolute', right: '100%', top: '50%', marginTop: -13.5 },
  down: { position: 'absolute', top: '100%', left: '50%', marginLeft: -18 },
});

const IS_TIGHT = IS_SMALL_DEVICE || ANDROID_FONT_SCALE > 1.2;
const SHADOW = { shadowColor: commonColor.black, shadowOpacity: 0.15, elevation: 3 };

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', marginTop: spacing.l },
    bubble: {
      flex: 1,
      alignSelf: 'flex-start',
      justifyContent: 'center',
      borderRadius: borderRadius.small,
      backgroundColor: surfaces.top,
    },
    beside: {
      ...SHADOW,
      marginLeft: spacing.m,
      padding: IS_TIGHT ? spacing.m : spacing.xl,
      paddingHorizontal: IS_TIGHT ? spacing.s : spacing.xl, // the longest word needs it
      shadowOffset: { width: 0, height: 1 },
      shadowRadius: 1,
    },
    above: { ...SHADOW, padding: spacing.xxxl, shadowOffset: { width: 0, height: 4 }, shadowRadius: 9 },
    title: { color: text.primary },
    subtitle: { marginTop: spacing.xs, lineHeight: scaleToFontSettings(24), color: text.secondary },
    part: { lineHeight: scaleToFontSettings(24) },
  });
};
