import type { Story } from '@corvane/contract/story';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { HOME_TEXTS } from '@/texts/pages/home';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CHAPTER_CARD_BORDER_RADIUS } from '@/ui/chapter/chapter-card-size';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { LedgeCard } from '@/ui/ledge-card';
import { RIVE_WRAPPER_SIZE } from '@/ui/rive/rive-constants';
import { RiveWrapper } from '@/ui/rive/rive-wrapper';
import { useStyles } from '@/ui/use-styles';

import { useBossBattleSubtitle } from './use-boss-battle-subtitle';

type StoryGamifiedBossBattleItemProps = { story: Story; onPress: () => void; width: number; height: number };

/** Takes the chapter card's place when every chapter is done. */
export function StoryGamifiedBossBattleItem({ story, onPress, width, height }: StoryGamifiedBossBattleItemProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const subtitle = useBossBattleSubtitle();
  const figureSize = width + 120;
  return (
    <PressableScale onPress={onPress}>
      <LedgeCard
        color={commonColor[colorScheme].text.primary}
        borderRadius={CHAPTER_CARD_BORDER_RADIUS}
        ledge={spacing.xs}
        style={{ width }}
        frameStyle={[styles.frame, { height }]}
      >
        <View style={[styles.layer, { marginLeft: -RIVE_WRAPPER_SIZE.width / 2 }]}>
          <RiveWrapper resourceName="boss_battle_red_story_cover_3" fitType="cover" backgroundColorHex="" />
        </View>
        <ImageWrapper
          source={story.main_character?.no_background_image_url}
          contentFit="cover"
          style={[styles.layer, { width: figureSize, height: figureSize, marginLeft: -figureSize / 2 }]}
        />
        <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgb(0, 0, 0)']} style={styles.foot}>
          <CorvaneText type="subtext-14-semi-bold" style={styles.text}>
            {HOME_TEXTS.bossBattle.label}
          </CorvaneText>
          <CorvaneText type="heading-24-semi-bold" style={[styles.text, styles.title]}>
            {HOME_TEXTS.bossBattle.title}
          </CorvaneText>
          <CorvaneText type="subtext-14-regular" style={styles.text}>
            {subtitle}
          </CorvaneText>
        </LinearGradient>
      </LedgeCard>
    </PressableScale>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    frame: { backgroundColor: commonColor[colorScheme].text.primary },
    layer: { position: 'absolute', left: '50%', bottom: -40 },
    foot: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: 160,
      justifyContent: 'flex-end',
      padding: spacing.xl,
    },
    text: { color: commonColor.light.text.inverted },
    title: { lineHeight: scaleToFontSettings(24) },
  });
