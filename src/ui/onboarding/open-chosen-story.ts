import { navigateToStoryPage } from '@/navigation/navigation';
import { SETUP_STORY_PICK_CONTROLLER } from '@/store/onboarding/setup-story-pick-controller';

/** Leads to the guide whom the reader has chosen, if there is one. */
export function openChosenStory() {
  const figure = SETUP_STORY_PICK_CONTROLLER.getSetupChosenCharacter();
  if (!figure) return;
  SETUP_STORY_PICK_CONTROLLER.resetSetupStoryPick();
  void navigateToStoryPage({ props: { storyId: figure.story_id, isFromOnboarding: true } });
}
