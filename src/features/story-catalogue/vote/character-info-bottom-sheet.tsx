import type { UpcomingStoryVoteChoice } from '@corvane/contract/vote';
import { moveFocusInto } from '@corvane/platform/dialog-focus';
import type BottomSheet from '@gorhom/bottom-sheet';
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type Ref, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInRight, FadeOutLeft } from 'react-native-reanimated';

import { CaretLeftThickSvg, CharacterInfoSvg } from '@/artwork/drawings';
import { BOTTOM_BAR_HEIGHT, SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { useSafeAreaDimensions } from '@/foundation/hooks';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { CorvaneText } from '@/ui/corvane-text';
import { FocusedHeading } from '@/ui/focused-heading';
import { LightHtmlText } from '@/ui/html/light-html-text';
import { SceneSheet } from '@/ui/sheet/scene-sheet';

type CharacterInfoBottomSheetProps = {
  bottomSheetRef: Ref<BottomSheet>;
  /** Each time that the sheet has closed. */
  onClose: () => void;
  highlightedCharacterId?: number;
  choices: UpcomingStoryVoteChoice[];
  setHighlightedCharacterId: (choiceId: number) => void;
};

const TEXTS = PAGES_STRINGS['bv.VoteNextStoryPage'];

/** Tells of one candidate at a time. It is light in every colour scheme, and the stage above it can still be used. */
export function CharacterInfoBottomSheet({
  bottomSheetRef,
  onClose,
  highlightedCharacterId,
  choices,
  setHighlightedCharacterId,
}: CharacterInfoBottomSheetProps) {
  const { topSpace } = useSafeAreaDimensions();
  const isWanted = highlightedCharacterId !== undefined;
  useEffect(() => (isWanted ? moveFocusInto(null) : undefined), [isWanted]); // and back, once it is closed
  const index = choices.findIndex(({ id }) => id === highlightedCharacterId);

  const renderArrow = (step: 1 | -1) => {
    const neighbour = choices.length > 1 ? choices[index + step] : undefined;
    const isAtEnd = index === (step < 0 ? 0 : choices.length - 1);
    return (
      <IconButton
        accessibilityLabel={step < 0 ? TEXTS.previousCandidate : TEXTS.nextCandidate}
        aria-disabled={!neighbour}
        colorScheme="light"
        onPress={() => neighbour && setHighlightedCharacterId(neighbour.id)}
      >
        <CaretLeftThickSvg
          width={16}
          height={16}
          fill={hexToRgba(commonColor.black, isAtEnd ? 0.3 : 0.8)}
          style={step > 0 && styles.mirrored}
        />
      </IconButton>
    );
  };

  return (
    <SceneSheet
      ref={bottomSheetRef}
      index={-1}
      snapPoints={SNAP_POINTS}
      topInset={topSpace}
      enablePanDownToClose
      backgroundStyle={styles.ground}
      style={styles.shadow}
      onClose={onClose}
    >
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <FocusedHeading isVisible={isWanted}>
          <View style={styles.heading}>
            <CharacterInfoSvg />
            <CorvaneText type="subtext-14-allcaps" style={styles.headingText}>
              {TEXTS.whoAreThey}
            </CorvaneText>
          </View>
        </FocusedHeading>
        <View style={styles.row}>
          {renderArrow(-1)}
          <View style={styles.story}>
            <Animated.View
              key={highlightedCharacterId}
              entering={FadeInRight.duration(300)}
              exiting={FadeOutLeft.duration(300)}
            >
              <CharacterInfoContent upcomingStory={choices[index]?.upcoming_story} />
            </Animated.View>
          </View>
          {renderArrow(1)}
        </View>
      </BottomSheetScrollView>
    </SceneSheet>
  );
}

function CharacterInfoContent({ upcomingStory }: { upcomingStory?: UpcomingStoryVoteChoice['upcoming_story'] }) {
  const { title, subtitle, time_period, location, description_html = '' } = upcomingStory ?? {};
  return (
    <>
      <CorvaneText type="heading-28-extra-bold" style={styles.text}>
        {title}
      </CorvaneText>
      <CorvaneText type="heading-16-semi-bold" style={styles.secondary}>
        {subtitle}
      </CorvaneText>
      <CorvaneText type="subtext-14-semi-bold" style={[styles.text, styles.period]}>
        {time_period}
      </CorvaneText>
      <CorvaneText type="subtext-14-allcaps" style={styles.place}>
        {location}
      </CorvaneText>
      <LightHtmlText htmlString={description_html} color={commonColor.light.text.primary} lineHeight={30} />
    </>
  );
}

const SNAP_POINTS = [0.55 * SCREEN_DIMENSIONS_CONTROLLER.height];

const { surfaces, text, brand, error } = commonColor.light;

const styles = StyleSheet.create({
  ground: { borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: surfaces.background },
  shadow: { borderTopLeftRadius: 24, borderTopRightRadius: 24, boxShadow: '0px -3px 6px rgba(0, 0, 0, 0.1)' },
  content: { paddingTop: spacing.xl, paddingBottom: BOTTOM_BAR_HEIGHT },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.xs },
  headingText: { color: error.text },
  row: { flexDirection: 'row', marginTop: spacing.m, paddingHorizontal: spacing.xs, gap: spacing.xs },
  mirrored: { transform: [{ scaleX: -1 }] },
  story: { flex: 1 },
  text: { color: text.primary },
  secondary: { color: text.secondary },
  period: { marginTop: spacing.l },
  place: { marginBottom: spacing.m, color: brand.primary },
});
