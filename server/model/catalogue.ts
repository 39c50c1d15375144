import type { Highlight } from '@corvane/contract/highlight';
import type { Collection, Story, UpcomingStory } from '@corvane/contract/story';

import {
  type Feed,
  type FeedPath,
  type FeedVote,
  type Narration,
  readFeed,
  readHighlightFile,
  readStories,
  readTopics,
  type StoryQuestions,
  type TopicQuestions,
} from './content-files.ts';
import type { Sql } from './database.ts';

type Kinds = {
  story: Story;
  narration: Narration;
  /** Of its duel, by the story's id. */
  story_questions: StoryQuestions;
  topic_questions: TopicQuestions;
  section: Feed['sections'][number];
  collection: Omit<Collection, 'stories'> & { stories: number[] };
  upcoming_story: UpcomingStory;
  vote: FeedVote;
  path: FeedPath;
  highlight: Highlight;
};
type Row = { record: string };

/** Files are the source; the database is where requests find, search and page them. */
export function importContent(sql: Sql, tell: (fault: string) => void) {
  const { stories, narrations, questions } = readStories(tell);
  const topics = readTopics(tell);
  const feed = readFeed(tell);
  const highlights = readHighlightFile(tell);
  sql.together(() => {
    sql.run`delete from content`;
    stories.forEach((story, position) => putContent(sql, 'story', story.id, story, position));
    narrations.forEach((narration) => putContent(sql, 'narration', narration.chapterId, narration));
    questions.forEach((duel) => putContent(sql, 'story_questions', duel.storyId, duel));
    topics.forEach((duel, position) => putContent(sql, 'topic_questions', position, duel));
    feed.sections.forEach((section, position) => putContent(sql, 'section', position, section, position));
    feed.collections.forEach((collection) => putContent(sql, 'collection', collection.id, collection));
    feed.upcoming_stories.forEach((story) => putContent(sql, 'upcoming_story', story.id, story));
    feed.votes.forEach((vote) => putContent(sql, 'vote', vote.id, vote));
    feed.paths.forEach((path) => putContent(sql, 'path', path.id, path));
    highlights.forEach((highlight, position) => putContent(sql, 'highlight', position, highlight, position));
  });
}

export function putContent<Kind extends keyof Kinds>(
  sql: Sql,
  kind: Kind,
  id: number,
  record: Kinds[Kind],
  position = 0,
) {
  const words = 'chapters' in record ? wordsOf(record) : '';
  sql.run`insert into content (kind, id, position, words, record)
    values (${kind}, ${id}, ${position}, ${words}, ${JSON.stringify(record)})`;
}

export function findContent<Kind extends keyof Kinds>(sql: Sql, kind: Kind, id: number): Kinds[Kind] | undefined {
  const row = sql.get<Row>`select record from content where kind = ${kind} and id = ${id}`;
  return row && JSON.parse(row.record);
}

export function listContent<Kind extends keyof Kinds>(sql: Sql, kind: Kind): Kinds[Kind][] {
  const rows = sql.all<Row>`select record from content where kind = ${kind} order by position`;
  return rows.map(({ record }) => JSON.parse(record));
}

/** Slides and quizzes are most of a story, and its page asks for them itself. */
export const withoutContent = (story: Story): Story => ({
  ...story,
  chapters: story.chapters.map((chapter) => ({ ...chapter, slides: undefined, quizzes: undefined })),
});

/** Each word of the query has to occur somewhere in a story's names, places and times. */
export function searchStories(sql: Sql, query: string, limit: number, offset: number) {
  const words = JSON.stringify(plain(query).split(/\s+/).filter(Boolean));
  const rows = sql.all<Row & { total: number }>`select record, count(*) over () total from content
    where kind = 'story' and not exists (select 1 from json_each(${words}) where instr(words, value) = 0)
    order by position limit ${limit} offset ${offset}`;
  const stories: Story[] = rows.map(({ record }) => JSON.parse(record));
  return { stories, total: rows[0]?.total ?? 0 };
}

export function findStoryOfChapter(sql: Sql, chapterId: number): Story | undefined {
  const row = sql.get<Row>`select record from content where kind = 'story' and exists (
    select 1 from json_each(record, '$.chapters') where value ->> 'id' = ${chapterId})`;
  return row && JSON.parse(row.record);
}

function wordsOf(story: Story) {
  const { title, subtitle, time_period, location, main_character, featured_characters = [], chapters } = story;
  const names = [main_character, ...featured_characters].map((character) => character?.name);
  const titles = chapters.map((chapter) => chapter.title);
  return plain([title, subtitle, time_period, location, ...names, ...titles].join(' '));
}

/** "Curaçao" is found by "curacao". */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
