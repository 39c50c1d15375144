import type { Quiz } from '@corvane/contract/quiz';
import { useState } from 'react';

import { shuffleArray } from '@/foundation/shuffle-array';

import type { TimelineEvent } from '../quiz-types';

/** The options in the order of this appearance. The quiz's own lists stay as they are: answers refer to them. */
export function useShuffledQuizData(quiz: Quiz) {
  const [data] = useState(() => ({
    shuffledBinaryAnswers: quiz.type === 'binary-choice' ? shuffleArray(quiz.data.answers) : [],
    shuffledMultipleChoiceAnswers: quiz.type === 'multiple-choice' ? shuffleArray(quiz.data.answers) : [],
    shuffledTimelineEvents: quiz.type === 'timeline' ? shuffleArray(getTimelineEvents(quiz.data)) : [],
  }));
  return data;
}

const getTimelineEvents = (data: { reference_event_text: string; compared_event_text: string }): TimelineEvent[] => [
  { text: data.reference_event_text, event: 'reference' },
  { text: data.compared_event_text, event: 'compared' },
];
