import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { SETUP_STORY_PICK_CONTROLLER, type HistoricalFigure } from '@/store/onboarding/setup-story-pick-controller';
import { useShowAllStoriesSetupPicksExperiment } from '@/store/onboarding/switches';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { LoadingIndicator } from '@/ui/loading-indicator';
import { GuideChoiceView } from '@/ui/onboarding/guide-carousel/guide-choice-view';
import { useGuideChoice } from '@/ui/onboarding/guide-carousel/use-guide-choice';
import { useStyles } from '@/ui/use-styles';

import { useOfferedGuides } from './use-offered-guides';

export { CONTENT_PICKS_CARD_SIZE } from '@/ui/onboarding/guide-carousel/guide-card';

type ChooseCorvaneSceneProps = { onMoveToNextScene: () => void; onCloseUp?: () => void };

const TEXTS = PAGES_STRINGS['bv.SetupWebFunnelUsersPage'].chooseCorvane;

/** Lets somebody from the web site pick the guide whose story they begin with. */
export function ChooseCorvaneScene({ onMoveToNextScene, onCloseUp }: ChooseCorvaneSceneProps) {
  const { styles } = useStyles(createStyleSheet);
  const { isAllStoriesSetupPicksExperimentEnabled } = useShowAllStoriesSetupPicksExperiment();
  const [isServerAsked] = useState(isAllStoriesSetupPicksExperimentEnabled);
  const guides = useOfferedGuides({ isServerAsked });

  if (!guides) {
    return (
      <View style={styles.loading}>
        <LoadingIndicator isLoading indicatorSize={44} indicatorWidth={4} />
        <CorvaneText type="body-16-semi-bold" style={styles.loadingText}>
          {TEXTS.subtext}
        </CorvaneText>
      </View>
    );
  }
  const profileTitle = isServerAsked && SETUP_STORY_PICK_CONTROLLER.getSetupUserProfileTitle();
  return (
    <GuidePick guides={guides} title={profileTitle || TEXTS.title} onCloseUp={onCloseUp} onLeave={onMoveToNextScene} />
  );
}

type GuidePickProps = { guides: HistoricalFigure[]; title: string; onCloseUp?: () => void; onLeave: () => void };

function GuidePick({ guides, title, onCloseUp, onLeave }: GuidePickProps) {
  const { styles } = useStyles(createStyleSheet);
  const choice = useGuideChoice({ figures: guides, onCloseUp, onLeave });
  return (
    <View style={styles.scene}>
      <GuideChoiceView choice={choice} subtext={TEXTS.subtext} title={title} subtitle={TEXTS.subtitle} />
      <View style={styles.footer}>
        <PrimaryButton
          text={ACTIONS_STRINGS[choice.isChosen ? 'chosen' : 'choose'].toLocaleUpperCase()}
          onPress={choice.choose}
          containerStyle={styles.button}
        />
      </View>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    scene: { flex: 1 },
    footer: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: getPageBottomPadding(insets.bottom),
      alignItems: 'center',
    },
    button: { borderWidth: 2, borderColor: commonColor.light.text.inverted },
    loading: { flex: 1, justifyContent: 'center' },
    loadingText: {
      marginTop: spacing.l,
      marginHorizontal: spacing.xl,
      textAlign: 'center',
      color: commonColor[colorScheme].text.secondary,
    },
  });
