import type { Quiz } from '@corvane/contract/quiz';

const createFigure = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><circle cx="50" cy="32" r="20" fill="#EBC39A"/><path d="M14 100C14 66 32 56 50 56S86 66 86 100Z" fill="${color}"/></svg>`,
  )}`;

const FIGURES = [
  { id: 1, name: 'Hatshepsut', image_url: createFigure('#E59842') },
  { id: 2, name: 'Hannibal', image_url: createFigure('#237CAE') },
  { id: 3, name: 'Theodora', image_url: createFigure('#814F86') },
  { id: 4, name: 'Saladin', image_url: createFigure('#55AA71') },
];

/** Two of each kind: a match of the usual length. */
export const SAMPLE_QUIZZES: Quiz[] = [
  {
    id: 1,
    type: 'true-false',
    title: 'The Great Pyramid was already ancient when Cleopatra was born.',
    data: { is_true: true },
  },
  {
    id: 2,
    type: 'binary-choice',
    title: 'Who crossed the Alps with elephants?',
    data: { answers: [{ title: 'Hannibal' }, { title: 'Alexander' }], correct_answer: 0 },
  },
  {
    id: 3,
    type: 'multiple-choice',
    title: 'On what did the Babylonians write?',
    data: {
      description: 'Many thousands of these letters, lists and school exercises can still be read.',
      answers: [
        { id: 1, title: 'Clay' },
        { id: 2, title: 'Silk' },
        { id: 3, title: 'Paper' },
        { id: 4, title: 'Palm leaves' },
      ],
      correct_answer: 1,
    },
  },
  {
    id: 4,
    type: 'timeline',
    title: 'Rome',
    data: {
      reference_event_text: 'Caesar crosses the Rubicon',
      compared_event_text: 'Vesuvius buries Pompeii',
      is_reference_event_first: true,
    },
  },
  {
    id: 5,
    type: 'character-picker',
    title: 'Who ruled Egypt as a pharaoh?',
    data: { answers: FIGURES, correct_answer: 1 },
  },
  { id: 6, type: 'true-false', title: 'Vikings wore horned helmets in battle.', data: { is_true: false } },
  {
    id: 7,
    type: 'binary-choice',
    title: 'Which city was called Constantinople?',
    data: { answers: [{ title: 'Istanbul' }, { title: 'Athens' }], correct_answer: 0 },
  },
  {
    id: 8,
    type: 'multiple-choice',
    title: 'What did Gutenberg print first in great numbers?',
    data: {
      answers: [
        { id: 1, title: 'Newspapers' },
        { id: 2, title: 'Bibles' },
        { id: 3, title: 'Maps' },
      ],
      correct_answer: 2,
    },
  },
  {
    id: 9,
    type: 'timeline',
    title: 'The sea',
    data: {
      reference_event_text: 'Magellan sets out to sail around the world',
      compared_event_text: 'Columbus reaches the Caribbean',
      is_reference_event_first: false,
    },
  },
  {
    id: 10,
    type: 'character-picker',
    title: 'Who was an empress in Constantinople?',
    data: { answers: FIGURES.slice(1), correct_answer: 3 },
  },
];
