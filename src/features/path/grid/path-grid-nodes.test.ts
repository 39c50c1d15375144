import type { PathNode, PathProgress, PathStoryProgress } from '@corvane/contract/path';

import { createStory } from '@/testing/stories';

import { MOCK_PATH } from '../data/mock-path';
import { generateGridNodesFromPath } from './path-grid-nodes';

/** "c7" is a cutscene, "s10" a story. */
const nodesOf = (names: string): PathNode[] =>
  names.split(' ').map((name, order) => {
    const id = Number(name.slice(1));
    return name.startsWith('s')
      ? { id: 90 + order, type: 'story', order, story_id: id, cutscene_id: null }
      : { id: 8 - order, type: 'cutscene', order, story_id: null, cutscene_id: id }; // also ids of other cutscenes
  });

const stories = [createStory(10), createStory(20, { chapters: 2 }), createStory(30, { chapters: 4 })];
const PATH = 'c7 s10 c8 s20 c9';

type Session = { wonStories?: number[]; completedNodes?: string[] };

const generate = (names: string, progress?: Partial<PathProgress>, { wonStories, completedNodes }: Session = {}) =>
  generateGridNodesFromPath(
    { path_nodes: nodesOf(names), stories },
    progress && { ...MOCK_PATH.my_progress, stories: {}, ...progress },
    new Set(wonStories),
    new Set(completedNodes),
  );

/** One letter for each node: locked, unlocked or completed. Films and cards of stories begin a word. */
const read = (...[names, ...rest]: Parameters<typeof generate>) =>
  generate(names, ...rest)
    .map(({ type, state }) => (type === 'cutscene' || type === 'character_card' ? ' ' : '') + state[0])
    .join('')
    .trim();

const chapter = (completed: boolean) => ({ completed, completed_slides: true, last_slide: 3 });
const record = (fields: Partial<PathStoryProgress>) => ({
  completed: false,
  completed_chapters: false,
  chapters: {},
  ...fields,
});
const won = record({ completed: true, completed_chapters: true });
const crown = 'story-10-crown';

test.each<[string, string, Parameters<typeof generate>]>([
  ['nothing known', 'u clllllll l clllll l', [PATH]],
  ['not started', 'u clllllll l clllll l', [PATH, { started: false }]],
  ['started', 'c cullllll l clllll l', [PATH, {}]],
  ['slides read', 'c cculllll l clllll l', [PATH, { stories: { 10: record({ chapters: { 1: chapter(false) } }) } }]],
  ['quiz passed', 'c cccullll l clllll l', [PATH, { stories: { 10: record({ chapters: { 1: chapter(true) } }) } }]],
  ['all chapters', 'c cccccccu l clllll l', [PATH, { stories: { 10: record({ completed_chapters: true }) } }]],
  ['story won before', 'c cccccccc c cullll l', [PATH, { stories: { 10: won } }]],
  [
    'story won just now',
    'c cccccccc u cullll l',
    [PATH, { stories: { 10: won } }, { wonStories: [10], completedNodes: [crown] }],
  ],
  ['both won', 'c cccccccc c cccccc u', [PATH, { stories: { 10: won, 20: won } }]],
  ['finished', 'c cccccccc c cccccc c', [PATH, { completed: true, stories: { 10: won, 20: won } }]],
  [
    'a later chapter read elsewhere',
    'culcllll',
    ['s10', { stories: { 10: record({ chapters: { 2: chapter(false) } }) } }],
  ],
  ['no film at the start', 'cullllll', ['s10', { started: false }]],
  ['two films at the start', 'u u clllllll', ['c7 c8 s10', { started: false }]],
  ['two films, started', 'c c cullllll', ['c7 c8 s10', {}]],
  ['a film without a story', '', ['c7']],
])('states: %s', (_case, expected, path) => expect(read(...path)).toBe(expected));

test('a story keeps its colour and its place, whatever becomes of its neighbours', () => {
  const outline = (names: string) =>
    generate(names).flatMap(({ id, type, colorName }) => (type === 'character_card' ? `${id} ${colorName}` : []));
  const cards = ['story-10-character-card Bronze', 'story-20-character-card Amber'];
  expect(outline('s10 s404 s20')).toEqual(cards);
  expect(outline('s10 s30 s20 s10 s10').filter((card) => !card.includes('30'))).toEqual(cards);
  expect(generate('c7 s30').map(({ columnIndex }) => columnIndex)).toEqual([1, 1, 0, 0, 1, 2, 2, 1, 0, 0, 1]);
});

test('the demo path stands before its last chapter', () => {
  const { nodes, ...path } = MOCK_PATH;
  const grid = generateGridNodesFromPath({ path_nodes: nodes, ...path }, path.my_progress, new Set());
  expect(grid.filter(({ state }) => state === 'unlocked')).toMatchObject([
    { type: 'tower', storyId: 2, chapterOrder: 3 },
  ]);
  expect(grid.filter(({ state }) => state === 'locked')).toHaveLength(3);
});
