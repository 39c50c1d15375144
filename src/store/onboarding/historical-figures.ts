import type { Character } from '@corvane/contract/character';
import { GUIDES } from '@corvane/contract/onboarding';

import { APP_HOSTS } from '@/foundation/build/app-keys';

import type { HistoricalFigure } from './setup-story-pick-controller';

const EMPTY_CHARACTER: Omit<Character, 'id' | 'name'> = {
  image_url: '',
  card_image_url: '',
  card_image_blurhash: '',
  background_image_url: '',
  no_background_image_url: '',
  name_image_url: '',
  short_description: '',
  long_description: '',
  time_period: '',
  location: '',
};

export const fillCharacter = (character: Partial<Character> & Pick<Character, 'id' | 'name'>): Character => ({
  ...EMPTY_CHARACTER,
  ...character,
});

/** Each kind of picture has its folder on the file host. */
function getPictureAddress(folder: string, { id, name }: Pick<Character, 'id' | 'name'>) {
  const file = name.toLowerCase().replaceAll(/[^a-z]+/g, '-');
  return `${APP_HOSTS.staticAddress}/characters/${folder}/${file}-${id}.webp`;
}

export const getGuidePictures = (person: Pick<Character, 'id' | 'name'>) => ({
  background_image_url: getPictureAddress('backgrounds', person),
  no_background_image_url: getPictureAddress('no_background', person),
  name_image_url: getPictureAddress('names', person),
});

export const HISTORICAL_FIGURES: HistoricalFigure[] = GUIDES.map(({ storyId, id, name }) => ({
  story_id: storyId,
  character: fillCharacter({ id, name, ...getGuidePictures({ id, name }) }),
}));
