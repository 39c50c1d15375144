import type { Quiz } from '@corvane/contract/quiz';
import type { NarrationMark } from '@corvane/contract/narration';
import type { Slide } from '@corvane/contract/slide';
import type { Chapter, Story } from '@corvane/contract/story';

/** Longer texts cover the picture, or run out of their box. */
const LENGTHS = {
  title: [2, 24],
  introduction: [20, 100],
  text: [130, 250],
  deepDive: [200, 520],
  recap: [10, 90],
  question: [8, 90],
  answer: [1, 32],
  outcome: [20, 130],
} as const;

export type Tell = (fault: string) => void;

export function checkStory(story: Story, tell: Tell) {
  if (![1, 3, 4, 6].includes(story.chapters.length)) tell('has not one, three, four or six chapters');
  story.chapters.forEach((chapter, index) => {
    const tellChapter: Tell = (fault) => tell(`chapter ${index + 1}: ${fault}`);
    if (chapter.order !== index) tellChapter('has the wrong order');
    if (!chapter.slides?.length) tellChapter('has no slides');
    if (!chapter.quizzes?.length) tellChapter('has no quizzes');
    checkLength('title', chapter.title, tellChapter);
    chapter.introduction?.texts.forEach((text) => checkLength('introduction', text, tellChapter));
    chapter.slides?.forEach((slide) => checkSlide(slide, tellChapter));
    chapter.quizzes?.forEach((quiz) => checkQuiz(quiz, tellChapter));
    if (isSpokenBySlide(chapter)) checkSpokenSlides(chapter, tellChapter);
  });
}

export const isSpokenBySlide = (chapter: Chapter) => chapter.slides?.some((slide) => slide.narration_url) ?? false;

/** All contents of such a slide would start the same file, and an introduction would wait for a voice that never comes. */
function checkSpokenSlides({ slides = [], introduction }: Chapter, tell: Tell) {
  if (introduction?.texts.length) tell('has an introduction that nobody speaks');
  for (const slide of slides) {
    if (slide.type !== 'video' && !slide.narration_url) tell(`slide ${slide.id} has no voice`);
    if ('data' in slide && 'contents' in slide.data && slide.data.contents.length > 1)
      tell(`slide ${slide.id} has one voice for several contents`);
  }
}

function checkSlide(slide: Slide, tell: Tell) {
  if (slide.type === 'video') return;
  if (slide.type === 'recap') {
    slide.data.items.forEach((item) => checkLength('recap', item.description_html, tell));
  } else if ('contents' in slide.data) {
    for (const { title, description_html, deep_dive } of slide.data.contents) {
      checkLength('title', title, tell);
      checkLength('text', description_html, tell);
      if (deep_dive) checkLength('deepDive', deep_dive.description_html, tell);
    }
  } else {
    for (const answer of slide.data.answers) {
      checkLength('answer', answer.title, tell);
      if ('post_description' in answer) checkLength('outcome', answer.post_description, tell);
    }
  }
}

export function checkQuiz(quiz: Quiz, tell: Tell) {
  checkLength('question', quiz.title, tell);
  if (!('answers' in quiz.data)) return;
  const { answers, correct_answer } = quiz.data;
  const keys = answers.map((answer, index) => ('id' in answer ? answer.id : index));
  if (new Set(keys).size < keys.length) tell(`quiz ${quiz.id} has two answers with one id`);
  // The app compares with ===, so 22 would never match "22".
  if (!keys.includes(correct_answer)) tell(`quiz ${quiz.id}: no answer has the id ${JSON.stringify(correct_answer)}`);
}

function checkLength(kind: keyof typeof LENGTHS, html: string, tell: Tell) {
  const text = html.replace(/<\/p><p>/g, ' ').replace(/<[^>]+>/g, '');
  const [least, most] = LENGTHS[kind];
  if (text.length < least || text.length > most)
    tell(`${kind} of ${text.length} characters, not ${least} to ${most}: "${text.slice(0, 40)}…"`);
}

/** What a chapter's voice is asked for, in the order in which the reader meets it. */
const markKeys = ({ introduction, slides = [] }: Chapter) => [
  ...(introduction?.texts.map((_, index) => `intro_${index}`) ?? []),
  ...slides.flatMap((slide) => {
    if (slide.type === 'video') return [];
    if (!('contents' in slide.data)) return [`slide_${slide.id}`];
    return slide.data.contents.flatMap(({ deep_dive }, index) => {
      const key = `slide_${slide.id}_${index}`;
      return deep_dive ? [key, `${key}_deep_dive`] : [key];
    });
  }),
];

export function checkMarks(chapter: Chapter, marks: NarrationMark[], seconds: number, tell: Tell) {
  const missing = markKeys(chapter).filter((key) => !marks.some(({ value }) => value === key));
  if (missing.length > 0) tell(`nobody speaks ${missing.join(', ')}`);
  if (marks.some(({ time }, index) => index > 0 && time <= marks[index - 1].time)) tell('its marks do not rise');
  for (const { value, time } of marks)
    if (time >= seconds * 1000) tell(`mark ${value} lies beyond the end of its sound`);
}
