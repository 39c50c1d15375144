import type { UpcomingStoryVoteChoice } from '@corvane/contract/vote';

import { SESSION_ENDED } from '@/api/session-number';
import { voteUpcomingStory } from '@/api/story-calls';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { showFailureToast } from '@/foundation/show-failure-toast';

/** Whether the server has taken the vote. If not, the reader hears of it, also after having left the page. */
export async function sendVote({ id, upcoming_story }: UpcomingStoryVoteChoice) {
  const reply = voteUpcomingStory({ choiceId: id });
  Analytics.logEvent(Events.story.voteNextStory, { upcomingStoryTitle: upcoming_story.title }, ['amplitude']);
  try {
    await reply;
    return true;
  } catch (error) {
    if (error !== SESSION_ENDED) showFailureToast();
    return false;
  }
}
