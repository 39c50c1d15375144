import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { CloseThickSvg } from '@/artwork/drawings';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { isUserInBossBattle } from '@/store/stories/story-progress';
import { EMPTY_STORY } from '@/store/stories/story-selectors';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { getPageBottomPadding, PRIMARY_BUTTON_HEIGHT } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { NotFound } from '@/ui/templates/not-found';
import { StatusIdentityTemplate } from '@/ui/templates/status-identity-template';
import { useBackHandler } from '@/ui/use-back-handler';
import { useStyles } from '@/ui/use-styles';

import { BottomGradient } from '@/scenes/shared/bottom-gradient';
import { GamifiedPrimaryButton } from '@/scenes/shared/gamified-primary-button';
import { SCENE_ICON, SceneTopBar } from '@/scenes/shared/scene-top-bar';
import { useStoryContext } from '../story-context';
import { StoryInfoScenePlaceholder } from './story-info-scene-placeholder';
import { StorySheet } from './story-sheet';
import { useStoryEntries } from './use-story-entries';

/** What a story is about, with its chapters and the way into them. */
export function StoryInfoScene() {
  const { story, isMissing, closePage } = useStoryContext();
  const missingStatus = isMissing ? 'failure' : 'loading';
  return (
    <StatusIdentityTemplate
      requestStatus={story.id === EMPTY_STORY.id ? missingStatus : 'success'}
      loadingComponent={<StoryInfoScenePlaceholder />}
      errorComponent={<NotFound message={PAGES_STRINGS['bv.StoryPage'].storyNotFound} onClose={closePage} />}
    >
      <StoryInfo />
    </StatusIdentityTemplate>
  );
}

function StoryInfo() {
  const { styles } = useStyles(createStyleSheet);
  const { story, closePage, isFromOnboarding } = useStoryContext();
  const { onCtaPress, onPressChapter, ctaText } = useStoryEntries();

  function handleClosePage() {
    if (isFromOnboarding) Analytics.logEvent(Events.onboarding.dismissRecommendedStory, {}, ['amplitude']);
    closePage();
  }
  useBackHandler(handleClosePage);

  return (
    <View style={styles.scene}>
      <ImageWrapper source={{ uri: story.image_url }} contentFit="cover" style={styles.cover} />
      <SceneTopBar>
        <IconButton accessibilityLabel={ACTIONS_STRINGS.close} onPress={handleClosePage}>
          <CloseThickSvg {...SCENE_ICON} stroke={commonColor.white} />
        </IconButton>
      </SceneTopBar>
      <StorySheet onPressChapter={onPressChapter} />
      <BottomGradient style={styles.footer}>
        {isUserInBossBattle(story) ? (
          <GamifiedPrimaryButton onPress={onCtaPress} containerStyle={styles.battleButton} />
        ) : (
          <PrimaryButton text={ctaText} onPress={onCtaPress} containerStyle={styles.button} />
        )}
      </BottomGradient>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { width, height } = SCREEN_DIMENSIONS_CONTROLLER;
  return StyleSheet.create({
    scene: { flex: 1, backgroundColor: commonColor[colorScheme].surfaces.background },
    cover: { width, height: height / 2 + 64 },
    footer: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      alignItems: 'center',
      paddingTop: spacing.xxxl,
      paddingBottom: getPageBottomPadding(insets.bottom),
      pointerEvents: 'box-none',
    },
    button: { paddingHorizontal: spacing.xs }, // or a narrow screen would cut its text
    battleButton: { height: PRIMARY_BUTTON_HEIGHT, padding: 0 },
  });
};
