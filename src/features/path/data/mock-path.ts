import type { PathReply } from '@corvane/contract/path';
import type { Chapter, Character, Quiz, Slide, Story } from '@corvane/contract/story';

import { APP_HOSTS } from '@/foundation/build/app-keys';

const fileAt = (name: string) => `${APP_HOSTS.staticAddress}/mock/${name}`;

const character = (id: number, name: string): Character => ({
  id,
  name,
  short_description: 'Walks ahead',
  long_description: '',
  time_period: '1200 BC',
  location: 'Mycenae',
  image_url: fileAt('portrait.webp'),
  card_image_url: fileAt('card.webp'),
  background_image_url: fileAt('background.webp'),
  no_background_image_url: fileAt('figure.webp'),
  name_image_url: fileAt('name.webp'),
});

const slides = (first: number): Slide[] => [
  {
    id: first,
    type: 'illustration',
    image_url: fileAt('slide.webp'),
    data: { contents: [{ title: 'The gate', description_html: '<p>Two lions guard it.</p>' }] },
  },
  {
    id: first + 1,
    type: 'binary-choice',
    data: {
      title: 'In or out?',
      answers: [
        { title: 'In', post_description: 'It was cool inside.' },
        { title: 'Out', post_description: 'It rained.' },
      ],
    },
  },
  {
    id: first + 2,
    type: 'poll',
    data: {
      title: 'Lions or griffins?',
      answers: [
        { title: 'Lions', vote_percentage: 60 },
        { title: 'Griffins', vote_percentage: 40 },
      ],
    },
  },
  { id: first + 3, type: 'recap', data: { items: [{ description_html: '<p>Mind the lions.</p>' }] } },
];

const quizzes = (first: number): Quiz[] => [
  {
    id: first,
    type: 'multiple-choice',
    title: 'Who guards the gate?',
    data: {
      answers: [
        { id: 1, title: 'Lions' },
        { id: 2, title: 'Geese' },
      ],
      correct_answer: 1,
    },
  },
  { id: first + 1, type: 'true-false', title: 'The lions are of stone.', data: { is_true: true } },
  {
    id: first + 2,
    type: 'binary-choice',
    title: 'How many are there?',
    data: { answers: [{ title: 'Two' }, { title: 'Twelve' }], correct_answer: 0 },
  },
  {
    id: first + 3,
    type: 'character-picker',
    title: 'Who dug here?',
    data: { answers: [{ id: 1, name: 'Ada', image_url: fileAt('portrait.webp') }], correct_answer: 1 },
  },
  {
    id: first + 4,
    type: 'timeline',
    title: 'Which came first?',
    data: { reference_event_text: 'The gate', compared_event_text: 'The road', is_reference_event_first: true },
  },
];

const chapter = (id: number, order: number): Chapter => ({
  id,
  order,
  title: `Milestone ${order + 1}`,
  image_url: fileAt('chapter.webp'),
  card_color: 'EBDDCF',
  introduction: { texts: ['The road begins at a gate.'] },
  total_slides: 4,
  slides: slides(id * 10),
  quizzes: quizzes(id * 10),
});

const story = (id: number, title: string, status: number, chapters: number): Story => ({
  id,
  title,
  subtitle: 'A walk',
  time_period: '1200 BC',
  location: 'Mycenae',
  description_html: '<p>A road, and who walked it.</p>',
  status,
  image_url: fileAt('cover.webp'),
  soundtrack_url: fileAt('soundtrack.m4a'),
  main_character: character(id, title),
  featured_characters: [],
  chapters: Array.from({ length: chapters }, (_, order) => chapter(id * 10 + order, order)),
});

const allRead = ({ chapters }: Story, count: number) =>
  Object.fromEntries(
    chapters.slice(0, count).map(({ id }) => [id, { completed: true, completed_slides: true, last_slide: 3 }]),
  );

const first = story(1, 'The Potter', 0, 7);
const second = story(2, 'The Runner', 1, 4);
const cutscene = (id: number) => ({
  id,
  type: 'cutscene' as const,
  order: id - 1,
  story_id: null,
  cutscene_id: (id + 1) / 2,
});
const storyNode = (id: number) => ({ id, type: 'story' as const, order: id - 1, story_id: id / 2, cutscene_id: null });

/** Stands in, unseen, for a path that hasn't come yet: one story is done, the other three quarters read. */
export const MOCK_PATH: PathReply['path'] = {
  id: 1,
  title: 'The First Road',
  location: 'Mycenae',
  time_period: '1200 BC',
  description_html: '<p>Two people, one road.</p>',
  illustration_url: fileAt('path.webp'),
  illustration_blurhash: null,
  has_upcoming_stories: true,
  cutscenes: [1, 2, 3].map((id) => ({ id, title: `Part ${id}`, video_url: fileAt(`path-${id}.mp4`) })),
  nodes: [cutscene(1), storyNode(2), cutscene(3), storyNode(4), cutscene(5)],
  stories: [first, second],
  my_progress: {
    started: true,
    completed: false,
    completed_chapters: 0,
    completed_stories: 0,
    total_chapters: 11,
    total_stories: 2,
    next_path_task: { is_upcoming_story: false, title: second.title, type: 'slides' },
    stories: {
      [first.id]: { completed: true, completed_chapters: true, chapters: allRead(first, 7) },
      [second.id]: { completed: false, completed_chapters: false, chapters: allRead(second, 3) },
    },
  },
};
