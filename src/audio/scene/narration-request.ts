import { NarrationMark, NarrationReply } from '@corvane/contract/narration';
import { read } from '@corvane/contract/read';
import { Type } from '@corvane/contract/schema';

import { getRequest } from '@/api/api-client';
import { readReply } from '@/api/read-reply';
import { reportBadReply } from '@/api/report-bad-reply';
import { toRequestError } from '@/api/request-types';
import { PAGES_STRINGS } from '@/texts/pages-strings';

/** The one sound file of a chapter, and where in it each text begins. */
export const getNarrationAndMarks = ({ chapterId }: { chapterId: number }) =>
  readReply(NarrationReply, getRequest(`/tts/chapter/${chapterId}/`));

export type ChapterNarration = { url: string; marks: NarrationMark[] };

export async function requestChapterNarration({ id }: { id: number }): Promise<ChapterNarration> {
  const { url, marks } = await getNarrationAndMarks({ chapterId: id });
  return { url, marks: normalizeMarksResponse(marks) };
}

/** The marks come as JSON text. One that isn't a list of marks throws. */
export const normalizeMarksResponse = (text: string) =>
  read(Type.Array(NarrationMark), JSON.parse(text), reportBadReply);

/** What to tell the reader: the server's own words, if it has any. */
export function getNarrationErrorText(failure: unknown) {
  const { data } = toRequestError(failure);
  const text = typeof data === 'object' && data !== null && 'error' in data ? data.error : undefined;
  return typeof text === 'string' && text ? text : PAGES_STRINGS['bv.StoryPage'].narrationFailed;
}
