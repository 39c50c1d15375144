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
  createDemoStory('bessie-coleman', bessieColeman, ['barbershop', 'biplane', 'one_gate']),
  createDemoStory('harriet-tubman', harrietTubman, ['north_star', 'winter_night', 'blindfold']),
  createDemoStory('diogenes', diogenes, ['jar', 'chicken', 'alexander']),
];

export const DEMO_STORY_HISTORICAL_FIGURES: HistoricalFigure[] = DEMO_STORIES.flatMap(({ id, main_character }) =>
  main_character ? { story_id: id, character: main_character } : [],
);

/** From the guide to the story. */
export const DEMO_STORY_CHARACTER_TO_STORY_MAP: Partial<Record<number, number>> = Object.fromEntries(
  DEMO_STORY_HISTORICAL_FIGURES.map(({ story_id, character }) => [character.id, story_id]),
);

/** The server's own record, as somebody sees it who has never opened it, with pictures that move. */
function createDemoStory(person: string, record: object, animations: string[]): Story {
  const withAddresses: unknown = JSON.parse(JSON.stringify(record), (key, value) =>
    key.endsWith('_url') && value ? `${APP_HOSTS.staticAddress}/stories/${person}/${value}` : value,
  );
  const story = read(Story, withAddresses);
  const [chapter] = story.chapters;
  const illustrations = chapter.slides?.filter(({ type }) => type === 'illustration') ?? [];
  const slides = chapter.slides?.map((slide) => {
    const index = illustrations.indexOf(slide);
    if (index === -1) return slide;
    const file = `${APP_HOSTS.staticAddress}/demo_story/${story.id}-${person}/slide_${index + 1}`;
    return { ...slide, image_url: `${file}.png`, animation_url: `${file}_${animations[index]}.riv` };
  });
  return {
    ...story,
    chapters: [{ ...chapter, slides }],
    featured_characters: [],
    my_rating: { rating: 0 },
    my_progress: { completed: false, completed_at: '', last_read: '', chapters: null },
  };
}
