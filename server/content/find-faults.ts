import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { basename, dirname, join, relative } from 'node:path';

import type { NarrationMark } from '@corvane/contract/narration';
import type { Story } from '@corvane/contract/story';

import {
  CONTENT_FOLDER,
  type Feed,
  MEDIA,
  type Narration,
  readFeed,
  readHighlightFile,
  readStories,
  readTopics,
} from '../model/content-files.ts';
import { checkDuel, LEAST_OF_STORY, LEAST_OF_TOPIC } from './duel-rules.ts';
import { readMediaLength } from './media-length.ts';
import { checkMarks, checkStory, isSpokenBySlide, type Tell } from './story-rules.ts';

const MOST_MEGABYTES = 110;

/** Reads all content as the server does. Every fault is one line. */
export function findFaults() {
  const faults: string[] = [];
  const tell: Tell = (fault) => faults.push(fault);
  const { stories, narrations, questions } = readStories(tell);
  const topics = readTopics(tell);
  const feed = readFeed(tell);
  const highlights = readHighlightFile(tell);
  for (const story of stories) {
    checkStory(story, (fault) => tell(`${story.title}: ${fault}`));
    for (const chapter of story.chapters) {
      const narration = narrations.find(({ chapterId }) => chapterId === chapter.id);
      const tellChapter: Tell = (fault) => tell(`${story.title}, ${chapter.title}: ${fault}`);
      if (isSpokenBySlide(chapter)) continue;
      if (!narration) tellChapter('has no voice');
      else checkMarks(chapter, readMarks(narration.marks), readMediaLength(fileOf(narration.url)), tellChapter);
    }
  }
  for (const { storyId, quizzes } of questions) {
    const story = stories.find(({ id }) => id === storyId);
    const asked = story?.chapters.flatMap((chapter) => chapter.quizzes ?? []);
    checkDuel(quizzes, LEAST_OF_STORY, (fault) => tell(`${story?.title}, boss-battle.json: ${fault}`), asked);
  }
  for (const { topic, quizzes } of topics)
    checkDuel(quizzes, LEAST_OF_TOPIC, (fault) => tell(`topics/${topic}.json: ${fault}`));
  checkIds(stories, tell);
  checkChapterIds(stories, tell);
  checkFeed(feed, stories, tell);
  for (const { title, story_id } of highlights)
    if (!stories.some(({ id }) => id === story_id)) tell(`highlights.json, ${title}: there is no story ${story_id}`);
  checkFiles({ stories, feed, highlights, questions, topics }, narrations, tell);
  return faults;
}

function readMarks(text: string): NarrationMark[] {
  return JSON.parse(text);
}

function fileOf(url: string) {
  return join(CONTENT_FOLDER, url.slice(MEDIA.length));
}

/** The app keeps slides, chapters and quizzes of all stories by their ids. */
function checkIds(stories: Story[], tell: Tell) {
  const chapters = stories.flatMap((story) => story.chapters);
  const lists = {
    story: stories,
    chapter: chapters,
    slide: chapters.flatMap((chapter) => chapter.slides ?? []),
    quiz: chapters.flatMap((chapter) => chapter.quizzes ?? []),
  };
  for (const [kind, records] of Object.entries(lists)) {
    const ids = records.map(({ id }) => id);
    const twice = ids.filter((id, index) => ids.indexOf(id) < index);
    if (twice.length > 0) tell(`${kind} ids used twice: ${twice.join(', ')}`);
  }
}

/** In a path, the chapter before is the one with the next lower id. */
function checkChapterIds(stories: Story[], tell: Tell) {
  for (const { title, chapters } of stories) {
    const ids = chapters.toSorted((one, other) => one.order - other.order).map(({ id }) => id);
    if (ids.some((id, index) => id < ids[index - 1])) tell(`${title}: a later chapter has a lower id`);
  }
}

function checkFeed(feed: Feed, stories: Story[], tell: Tell) {
  const { sections, collections, upcoming_stories, votes, paths } = feed;
  const known = (records: { id: number }[]) => new Set(records.map(({ id }) => id));
  const expect = (where: string, ids: number[], among: Set<number>) => {
    for (const id of ids) if (!among.has(id)) tell(`feed.json, ${where}: there is no ${id}`);
  };
  const byKind = { collections, 'upcoming-stories': upcoming_stories, 'upcoming-story-vote': votes, paths };
  for (const { id, type, objects } of sections) {
    const kind = Object.entries(byKind).find(([prefix]) => type.startsWith(prefix));
    expect(id, objects, known(kind?.[1] ?? stories));
  }
  for (const collection of collections) expect(collection.title, collection.stories, known(stories));
  for (const { label, choices } of votes) {
    const candidates = choices.map((choice) => choice.upcoming_story);
    expect(label, candidates, known(upcoming_stories));
  }
  for (const { title, nodes, cutscenes, upcoming_stories: announced = [] } of paths) {
    expect(
      title,
      nodes.flatMap((node) => node.story_id ?? []),
      known(stories),
    );
    expect(
      title,
      nodes.flatMap((node) => node.cutscene_id ?? []),
      known(cutscenes),
    );
    expect(title, announced, known(upcoming_stories));
  }
}

/** Every address leads to a file, and every file is led to. */
function checkFiles(content: unknown, narrations: Narration[], tell: Tell) {
  const named = new Set(narrations.flatMap(({ url }) => [fileOf(url), fileOf(url).replace('.m4a', '.marks.json')]));
  JSON.stringify(content, (_key, value) => {
    if (typeof value === 'string' && value.startsWith(MEDIA)) named.add(fileOf(value));
    return value;
  });
  for (const file of named) if (!existsSync(file)) tell(`${relative(CONTENT_FOLDER, file)} is missing`);

  const media = readdirSync(CONTENT_FOLDER, { recursive: true, encoding: 'utf8' })
    .map((name) => join(CONTENT_FOLDER, name))
    .filter((file) => basename(dirname(file)) === 'media' && basename(file) !== 'pictures.json');
  for (const file of media) if (!named.has(file)) tell(`nothing uses ${relative(CONTENT_FOLDER, file)}`);

  const megabytes = media.reduce((sum, file) => sum + statSync(file).size, 0) / 1e6;
  if (megabytes > MOST_MEGABYTES) tell(`${Math.round(megabytes)} MB of media, and ${MOST_MEGABYTES} are allowed`);
  for (const picture of media.filter((file) => file.endsWith('.webp'))) checkNote(picture, tell);
}

/** The server takes each picture's placeholder from these notes. */
function checkNote(picture: string, tell: Tell) {
  const notes = join(dirname(picture), 'pictures.json');
  const name = basename(picture, '.webp');
  if (!existsSync(notes) || !(name in JSON.parse(readFileSync(notes, 'utf8'))))
    tell(`${relative(CONTENT_FOLDER, notes)} says nothing of ${name}`);
}
