import { RecommendationReply } from '@corvane/contract/recommendation';

import { withQuery } from './addresses';
import { getRequest } from './api-client';
import { readReply } from './read-reply';

type ReadChapter = { storyId: number; chapterId: number };

/** What a sister app has on the subject of a chapter. Nothing as well when the request fails. */
export const getRecommendation = ({ storyId, chapterId }: ReadChapter) =>
  readReply(
    RecommendationReply,
    getRequest(withQuery('/recommendation/', { story_id: storyId, chapter_id: chapterId })),
  ).then(
    ({ recommendation }) => recommendation,
    () => undefined,
  );
