import type { Chapter, Story } from '@corvane/contract/story';

import { changeDetails, createAccount, findAccount } from '../model/accounts.ts';
import { importContent, listContent, putContent } from '../model/catalogue.ts';
import type { FeedPath } from '../model/content-files.ts';
import type { Sql } from '../model/database.ts';
import { castVote } from '../model/feed.ts';
import { follow } from '../model/friends.ts';
import { markPath, readPath } from '../model/paths.ts';
import { finishQuizzes, saveSlide } from '../model/reading.ts';
import { orNotFound } from '../model/refusal.ts';
import { addSampleReaders, addStreak, finishStory, giveFreezes, SAMPLE_READER } from '../model/sample-readers.ts';
import { openSession } from '../model/sessions.ts';
import { daysAgo, type World } from '../model/world.ts';
import { fillNotifications, WHATS_NEW } from './sample-news.ts';

/** What the sample reader has done so far. Each starts from fresh data. */
const STATES = {
  /** Signed in, nothing read. */
  reader: () => {},
  /** Works for the product: sees the developers' settings and their menu. */
  staff: (world, id) => changeDetails(world, orNotFound(findAccount(world, id)), { user_type: 'developer' }),
  /** Has just signed up. */
  'new-user': (world, id) => {
    const account = orNotFound(findAccount(world, id));
    changeDetails(world, account, {
      first_name: '',
      last_name: '',
      location: '',
      did_onboarding: false,
      creation_onboarding: {},
    });
    joinedDaysAgo(world, id, 0);
    world.sql.run`delete from follows where user_id = ${id} or followed_id = ${id}`;
    world.sql.run`delete from notifications where user_id = ${id}`;
  },
  /** Finished the first chapter yesterday, and three slides of the second. */
  'reader-mid-story': (world, id) => {
    const [first, second] = firstStory(world).chapters;
    const yesterday = daysAgo(world, 1);
    finishQuizzes(yesterday, id, first.id);
    saveSlide(yesterday, id, second.id, 2);
  },
  /** Has read all slides of the first chapter; its quizzes come next. */
  'before-quizzes': (world, id) => {
    const [chapter] = firstStory(world).chapters;
    saveSlide(world, id, chapter.id, chapter.total_slides - 1);
  },
  /** Finished every chapter of the first story yesterday; its battle comes next. */
  'before-battle': (world, id) =>
    firstStory(world).chapters.forEach((chapter) => finishQuizzes(daysAgo(world, 1), id, chapter.id)),
  /** The same, but every battle has three questions, and the only opponent has never read a story. */
  'short-battles': (world, id) => {
    STATES['before-battle'](world, id);
    world.sql.run`delete from users where id <> ${id} and username <> 'mei'`;
    world.sql.run`update content
      set record = json_set(record, '$.quizzes', (
        select json_group_array(json(value)) from (select value from json_each(record, '$.quizzes') limit 3)))
      where kind in ('story_questions', 'topic_questions')`;
  },
  /** The battle comes next, but the story has no main character to beat. */
  'battle-without-hero': (world, id) => {
    STATES['before-battle'](world, id);
    world.sql.run`update content set record = json_set(record, '$.main_character', null)
      where kind = 'story' and id = ${firstStory(world).id}`;
  },
  'story-finished': (world, id) => finishStory(daysAgo(world, 1), id, firstStory(world)),
  /** Has never pressed the flame, whose first press explains the streak. */
  'before-flame': (world, id) => changeDetails(world, orNotFound(findAccount(world, id)), { creation_onboarding: {} }),
  /** Today's goal makes it seven, and brings a freeze. */
  'streak-6': (world, id) => addStreak(world, id, 6),
  'streak-30': (world, id) => addStreak(world, id, 30),
  /** Today's goal is reached already. */
  'goal-reached': (world, id) => addStreak(world, id, 3, 0),
  /** Missed the last two days after a streak of five, and has two freezes to cover them. */
  'two-freezes': (world, id) => {
    addStreak(world, id, 5, 3);
    giveFreezes(world, id, 2);
  },
  /** Joined three months ago; the calendar shows every kind of day. */
  'full-calendar': (world, id) => {
    joinedDaysAgo(world, id, 92);
    addStreak(world, id, 40, 40);
    addStreak(world, id, 1, 36);
    addStreak(world, id, 12, 10);
    addStreak(world, id, 2, 8, 'frozen');
    addStreak(world, id, 6, 2);
    giveFreezes(world, id, 1);
  },
  /** Joined five years ago, and has the streak on the home screen of the phone. */
  'five-years': (world, id) => {
    joinedDaysAgo(world, id, 5 * 365);
    addStreak(world, id, 20);
    changeDetails(world, orNotFound(findAccount(world, id)), { has_widget: true });
  },
  /** Sixty sections, every tenth with learning paths, for measuring. */
  'long-feed': ({ sql }) => {
    const sections = listContent(sql, 'section');
    for (let position = sections.length; position < 60; position++) {
      const { objects, ...section } = sections[position % sections.length];
      const copy = { ...section, id: `section-${position}`, objects: objects.slice(0, 4) };
      putContent(sql, 'section', position, copy, position);
    }
  },
  /** Half of the first path is done: its next step lies in the middle. */
  'path-half-way': (world, id) => {
    const [first, second] = startPath(world, id);
    finishStory(daysAgo(world, 1), id, first);
    finishQuizzes(world, id, second.chapters[0].id);
  },
  /** One quiz is left, and then the path's last crown. */
  'path-before-last-crown': (world, id) => {
    const stories = startPath(world, id);
    const chapters = stories.splice(-1).flatMap((story) => story.chapters);
    const lastChapters = chapters.splice(-1);
    stories.forEach((story) => finishStory(daysAgo(world, 1), id, story));
    chapters.forEach((chapter) => finishQuizzes(world, id, chapter.id));
    lastChapters.forEach((chapter) => saveSlide(world, id, chapter.id, chapter.total_slides - 1));
  },
  /** The running vote has the reader's vote already, for its first candidate. */
  voted: (world, id) => castVote(world, listContent(world.sql, 'vote')[0].choices[0].id, id),
  /** Sixty stories, for paging and measuring. */
  'long-library': ({ sql }) => {
    const stories = listContent(sql, 'story');
    for (let position = stories.length; position < 60; position++) {
      const { title, main_character, chapters, ...story } = stories[position % stories.length];
      const id = 1000 + position;
      const copy: Story = {
        ...story,
        id,
        title: `${title} ${Math.floor(position / stories.length) + 1}`,
        main_character: main_character && { ...main_character, id },
        chapters: copyChapters(chapters, id),
      };
      putContent(sql, 'story', id, copy, position);
    }
  },
  /** Two paths of long stories, for measuring. */
  'long-path': ({ sql }) => {
    const library = listContent(sql, 'story');
    putLongPath(sql, library, { id: 703, length: 3 });
    putLongPath(sql, library, { id: 730, length: 30 });
  },
  /** Forty-five, in three pages. Some have names made to break a screen, and the reader follows those back. */
  'many-followers': async (world, id) => {
    const followers: Names[] = [...HOSTILE_NAMES];
    while (followers.length < 40) followers.push({ first_name: 'Follower', last_name: String(followers.length) });
    for (const [index, { username = `follower${index}`, ...names }] of followers.entries()) {
      const details = { ...names, did_onboarding: true };
      const follower = await createAccount(world, { email: `follower${index}@corvane.example`, username, details });
      follow(world, follower, [id]);
      if (index < HOSTILE_NAMES.length) follow(world, id, [follower]);
    }
  },
  /** Three pages, with each footer and each way in which a press is answered. */
  notifications: (world, id) => fillNotifications(world, id, 45),
  /** For measuring. */
  'notifications-200': (world, id) => fillNotifications(world, id, 200),
  /** The app has news to tell, which it does once in a run. */
  'whats-new': (world, id) => changeDetails(world, orNotFound(findAccount(world, id)), { whats_new: WHATS_NEW }),
} satisfies Record<string, (world: World, readerId: number) => void | Promise<void>>;

export type StateName = keyof typeof STATES;

export const isStateName = (name: string): name is StateName => Object.hasOwn(STATES, name);

export async function startFrom(world: World, name: StateName) {
  // What belongs to a user goes with the user.
  world.sql.run`delete from users`;
  world.sql.run`delete from votes`; // also those cast without an account
  world.sql.run`delete from mails`;
  world.sql.run`delete from services`;
  importContent(world.sql, world.tell);
  const id = await addSampleReaders(world);
  await STATES[name](world, id);
  return { id, ...SAMPLE_READER, ...openSession(world, id) };
}

type Names = { first_name?: string; last_name?: string; username?: string };

const HOSTILE_NAMES: Names[] = [
  { first_name: 'W'.repeat(100), last_name: 'M'.repeat(100) },
  { first_name: 'Two\nlines', last_name: 'and\r\n\r\n\r\nmore' },
  { first_name: 'Turned', last_name: 'round\u202e' },
  { first_name: '\u2067Isolated', last_name: '\u202dforced' },
  { first_name: 'Bell\u0007', last_name: '\u001b[31mred' },
  { first_name: '👩🏾‍🚀🏳️‍🌈', last_name: '👨‍👩‍👧‍👦'.repeat(9) },
  { first_name: 'مريم', last_name: 'الأسطرلابية' },
  { first_name: '   ' },
  { username: 'constructor' },
  { username: 'w'.repeat(100) },
];

function joinedDaysAgo(world: World, id: number, days: number) {
  world.sql.run`update users set joined_at = ${daysAgo(world, days).now().toISOString()} where id = ${id}`;
}

const firstStory = ({ sql }: World) => listContent(sql, 'story')[0];

const FIRST_PATH = 701;

function startPath(world: World, readerId: number) {
  markPath(world, readerId, FIRST_PATH, 'started');
  return readPath(world, FIRST_PATH, readerId).path.stories;
}

/** For another story, with ids of their own. */
function copyChapters(chapters: Chapter[], storyId: number) {
  const renumber = <Entry extends { id: number }>(entry: Entry) => ({ ...entry, id: storyId * 100_000 + entry.id });
  return chapters.map(({ slides, quizzes, ...chapter }, order): Chapter => {
    const content = { slides: slides?.map(renumber), quizzes: quizzes?.map(renumber) };
    return { ...chapter, ...content, id: storyId * 10 + order, order };
  });
}

const LONG_STORY = 6;

/** Its stories are made of the library's chapters, in copies with ids of their own. */
function putLongPath(sql: Sql, library: Story[], { id, length }: { id: number; length: number }) {
  const chapters = library.flatMap((story) => story.chapters);
  const nodes = Array.from({ length }, (_, order): FeedPath['nodes'][number] => {
    const story_id = id * 1000 + order;
    const own = Array.from(
      { length: LONG_STORY },
      (__, place) => chapters[(order * LONG_STORY + place) % chapters.length],
    );
    const copies = copyChapters(own, story_id);
    putContent(sql, 'story', story_id, { ...library[order % library.length], id: story_id, chapters: copies });
    return { id: story_id, type: 'story', order, story_id, cutscene_id: null };
  });
  const texts = { title: `${length} stories`, location: '', time_period: '', illustration_url: null };
  putContent(sql, 'path', id, { id, ...texts, cutscenes: [], nodes });
}
