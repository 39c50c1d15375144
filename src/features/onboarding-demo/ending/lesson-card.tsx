import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { screenHeight, screenWidth } from '@/foundation/constants';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigateToFullLessonTextAlert } from '@/navigation/page-openers';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText } from '@/ui/corvane-text';

import { useDemoStoryContext } from '../demo-story-context';
import { CustomFlipCard } from '../flip-card/flip-card';

/** Of the card, by the guide's id. */
const GUIDE_COLORS: Partial<Record<number, string>> = { 54: '#48132b', 65: '#2666ae', 72: '#f58f00' };
const CARD_HEIGHT = screenHeight * 0.54;
const TEXT_LIMIT = CARD_HEIGHT - 60;

/** The moral in front, and the lesson on the back. */
export function LessonCard({ onFlip }: { onFlip: (isFlipped: boolean) => void }) {
  const { story, lessonData } = useDemoStoryContext();
  const [textHeight, setTextHeight] = useState<number>();
  const isTooLong = textHeight !== undefined && textHeight > TEXT_LIMIT;
  const color = GUIDE_COLORS[story.main_character?.id ?? 0] ?? commonColor.black;
  const shadow = { boxShadow: `0px 3px 26px ${color}` };
  const title = story.title.toLocaleUpperCase();

  return (
    <CustomFlipCard
      width={screenWidth - 72}
      height={CARD_HEIGHT}
      onFlip={onFlip}
      frontBackgroundImage={story.image_url}
      frontStyle={shadow}
      backStyle={shadow}
      frontContent={
        <View style={[styles.frame, styles.front]}>
          <CorvaneText type="heading-20-extra-bold" style={styles.moral}>
            {lessonData?.frontCard.toLocaleUpperCase() ?? title}
          </CorvaneText>
        </View>
      }
      backContent={
        <View style={styles.frame}>
          <View style={[styles.innerFrame, { borderColor: color }]}>
            <View
              onLayout={({ nativeEvent }) => setTextHeight((height) => height ?? nativeEvent.layout.height)}
              style={isTooLong && styles.clipped}
            >
              <CorvaneText type="heading-16-regular" style={styles.lesson}>
                {lessonData?.backCard ?? title}
              </CorvaneText>
            </View>
          </View>
        </View>
      }
      backOverlay={isTooLong && <ViewMore text={lessonData?.backCard} />}
    />
  );
}

function ViewMore({ text }: { text?: string }) {
  function showWholeText() {
    if (!text) return;
    AppVibrations.triggerLightVibration();
    void navigateToFullLessonTextAlert({ props: { text } });
    Analytics.logEvent(Events.onboarding.demoStoryOnboardingStep, { step: 'moral-card-view-more' }, ['amplitude']);
  }
  return (
    <LinearGradient colors={FADE} locations={[0, 0.5]} style={styles.more}>
      <PressableScale onPress={showWholeText} style={styles.moreButton}>
        <CorvaneText type="subtext-14-semi-bold" style={styles.moreText}>
          {COMMON_STRINGS.viewMore.toLocaleUpperCase()}
        </CorvaneText>
      </PressableScale>
    </LinearGradient>
  );
}

const FADE = [hexToRgba(commonColor.white, 0), commonColor.white] as const;
const FRAME = 10;
const INNER_FRAME = 1.5;

const styles = StyleSheet.create({
  frame: { flex: 1, borderWidth: FRAME, borderRadius: 24, borderColor: commonColor.white },
  front: { justifyContent: 'flex-end', padding: spacing.l },
  moral: { lineHeight: scaleToFontSettings(24), textAlign: 'center', color: commonColor.dark.text.primary },
  innerFrame: {
    flex: 1,
    paddingTop: spacing.l,
    paddingHorizontal: spacing.m,
    borderWidth: INNER_FRAME,
    borderRadius: 14,
    overflow: 'hidden',
  },
  clipped: { height: TEXT_LIMIT, overflow: 'hidden' },
  lesson: { lineHeight: scaleToFontSettings(20), textAlign: 'center', color: commonColor.light.text.primary },
  more: {
    position: 'absolute',
    right: FRAME + INNER_FRAME,
    bottom: FRAME + INNER_FRAME,
    left: FRAME + INNER_FRAME,
    height: 80,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderBottomLeftRadius: 14 - INNER_FRAME,
    borderBottomRightRadius: 14 - INNER_FRAME,
    pointerEvents: 'box-none',
  },
  moreButton: { padding: spacing.xs },
  moreText: { color: commonColor.light.text.primary },
});
