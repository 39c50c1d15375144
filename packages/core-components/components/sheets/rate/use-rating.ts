import { dismissKeyboard } from '@corvane/platform/keyboard';
import { useRef, useState } from 'react';

import { useDelayedCall } from '../../auth/use-delayed-call';
import { toggleItem } from '../../../utilities/toggle-item';
import { getStarCascadeDurationMs } from '../../cards/core-star-rating';
import { RATE_SHEET_STRINGS, type RateSheetStrings } from './rate-sheet-strings';

export type RateSubmission = {
  rating: number;
  /** In lower case, in the order in which they were chosen. */
  tags: string[];
  additionalComments: string;
};

type RatingOptions = { strings?: RateSheetStrings; onSubmit: (submission: RateSubmission) => void };

/** What someone says in the rate sheet, step by step. */
export function useRating({ strings, onSubmit }: RatingOptions) {
  const [step, setStep] = useState<'step-1' | 'step-2' | 'step-3'>('step-1');
  const [rating, setRating] = useState(0);
  const [tags, setTags] = useState<string[]>([]);
  const [comment, setComment] = useState('');
  const [pools] = useState(() => ({
    low: shuffle(strings?.lowTags ?? RATE_SHEET_STRINGS.lowTags),
    medium: shuffle(strings?.mediumTags ?? RATE_SHEET_STRINGS.mediumTags),
    high: shuffle(strings?.highTags ?? RATE_SHEET_STRINGS.highTags),
  }));
  const hasSubmitted = useRef(false);
  const nextStep = useDelayedCall();
  const band = getTagPool(rating);

  return {
    step,
    rating,
    band,
    tags,
    comment,
    setComment,
    tagPool: pools[band],

    chooseRating(newRating: number) {
      if (getTagPool(newRating) !== band) setTags([]);
      setRating(newRating);
      if (step === 'step-1') nextStep.schedule(() => setStep('step-2'), getStarCascadeDurationMs(rating, newRating));
    },

    toggleTag(tag: string) {
      setTags((chosen) => toggleItem(chosen, tag));
    },

    submit() {
      if (!rating || hasSubmitted.current) return;
      hasSubmitted.current = true;
      dismissKeyboard();
      try {
        onSubmit({ rating, tags: tags.map((tag) => tag.toLowerCase()), additionalComments: comment.trim() });
        nextStep.schedule(() => setStep('step-3'), 50);
      } catch {
        hasSubmitted.current = false; // the button stays there for another try
      }
    },

    reset() {
      nextStep.cancel();
      hasSubmitted.current = false;
      setStep('step-1');
      setRating(0);
      setTags([]);
      setComment('');
    },
  };
}

export type Rating = ReturnType<typeof useRating>;

const getTagPool = (rating: number): 'low' | 'medium' | 'high' =>
  rating <= 2 ? 'low' : rating <= 4 ? 'medium' : 'high';

function shuffle<Item>(items: readonly Item[]) {
  const shuffled = [...items];
  for (let last = shuffled.length - 1; last > 0; last -= 1) {
    const other = Math.floor(Math.random() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other], shuffled[last]];
  }
  return shuffled;
}
