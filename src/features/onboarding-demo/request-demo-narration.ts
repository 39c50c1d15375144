import { DemoNarrationObject } from '@corvane/contract/narration';
import { read } from '@corvane/contract/read';

import { reportBadReply } from '@/api/report-bad-reply';
import { APP_HOSTS } from '@/foundation/build/app-keys';

/** By story id. */
const PEOPLE: Partial<Record<number, string>> = { 32: 'harriet-tubman', 44: 'diogenes', 45: 'bessie-coleman' };
const DEFAULT_STORY_ID = 44;

function getNarrationAddress(storyId: number) {
  const id = storyId in PEOPLE ? storyId : DEFAULT_STORY_ID;
  const person = PEOPLE[id];
  return `${APP_HOSTS.staticAddress}/demo_story/${id}-${person}/${person}_narration_object.json`;
}

/** Nothing when it can't be had: the story is as good in silence. */
export async function requestDemoNarration(storyId: number) {
  try {
    const reply = await fetch(getNarrationAddress(storyId));
    return reply.ok ? read(DemoNarrationObject, await reply.json(), reportBadReply) : undefined;
  } catch {
    return undefined;
  }
}
