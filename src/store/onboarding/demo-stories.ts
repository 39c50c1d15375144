import { read } from '@corvane/contract/read';
import { Story } from '@corvane/contract/story';

import { APP_HOSTS } from '@/foundation/build/app-keys';

/* oxlint-disable no-restricted-imports -- The server tells the same stories, from the same files. */
import bessieColeman from '../../../server/content/stories/bessie-coleman/story.json';
import diogenes from '../../../server/content/stories/diogenes/story.json';
import harrietTubman from '../../../server/content/stories/harriet-tubman/story.json';
/* oxlint-enable no-restricted-imports */
import type { HistoricalFigure } from './setup-story-pick-controller';

/** Short stories of one chapter that are built in, for readers who haven't met the server's yet. */
export const DEMO_STORIES: Story[] = [
  createDemoStory('bessie-coleman', bessieColeman),
  createDemoStory('harriet-tubman', harrietTubman),
  createDemoStory('diogenes', diogenes),
];

export const DEMO_STORY_HISTORICAL_FIGURES: HistoricalFigure[] = DEMO_STORIES.flatMap(({ id, main_character }) =>
  main_character ? { story_id: id, character: main_character } : [],
);

/** From the guide to the story. */
export const DEMO_STORY_CHARACTER_TO_STORY_MAP: Partial<Record<number, number>> = Object.fromEntries(
  DEMO_STORY_HISTORICAL_FIGURES.map(({ story_id, character }) => [character.id, story_id]),
);

/** The server's own record, as somebody sees it who has never opened it. */
function createDemoStory(folder: string, record: object): Story {
  const withAddresses: unknown = JSON.parse(JSON.stringify(record), (key, value) =>
    key.endsWith('_url') && value ? `${APP_HOSTS.staticAddress}/stories/${folder}/${value}` : value,
  );
  return {
    ...read(Story, withAddresses),
    featured_characters: [],
    my_rating: { rating: 0 },
    my_progress: { completed: false, completed_at: '', last_read: '', chapters: null },
  };
}
