import { HISTORICAL_FIGURES as ALL_FIGURES } from '@/store/onboarding/historical-figures';

/** Zheng Yi Sao, Cleopatra, Marie Curie, Mansa Musa and Joan of Arc. The first is chosen until the reader chooses. */
const STORIES = [25, 14, 20, 21, 18];

/** Whom the setup offers by itself: people with a long story. */
export const HISTORICAL_FIGURES = STORIES.flatMap((id) => ALL_FIGURES.filter(({ story_id }) => story_id === id));
