import { type RecommendationBody, RecommendationReply } from '@corvane/contract/onboarding';

import { postRequest } from '@/api/api-client';
import { readReply } from '@/api/read-reply';

import { fillCharacter } from './historical-figures';

/** Guides who fit the answers. Whoever comes without a name or a story that could be opened is left out. */
export async function recommendOnboardingCharacters(body: RecommendationBody) {
  const request = postRequest('/user/recommend_onboarding_characters/', body);
  const { recommended_characters, user_profile_title, responseStatus } = await readReply(RecommendationReply, request);
  return {
    recommended_characters: (recommended_characters ?? []).map(({ story_id, character }) => ({
      story_id,
      character: fillCharacter(character),
    })),
    user_profile_title: (recommended_characters && user_profile_title) ?? '',
    responseStatus,
  };
}
