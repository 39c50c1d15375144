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

export const HISTORICAL_FIGURES: HistoricalFigure[] = GUIDES.map(({ storyId, id, name, pictures }) => {
  const getPicture = (kind: string) =>
    pictures ? `${APP_HOSTS.staticAddress}/stories/${pictures.replace('*', kind)}` : '';
  const background_image_url = getPicture('back');
  const no_background_image_url = getPicture('figure');
  const name_image_url = getPicture('name');
  const character = { id, name, background_image_url, no_background_image_url, name_image_url };
  return { story_id: storyId, character: fillCharacter(character) };
});
