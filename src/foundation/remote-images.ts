import type { ColorScheme } from '@/theme/common-color';

import { APP_HOSTS } from './build/app-keys';
import { prefetchImages } from './image-functions';

const { staticAddress, sisterStaticAddress } = APP_HOSTS;

function inBothSchemes(address: string): Record<ColorScheme, string> {
  const dark = `${address}_dark.png`;
  return { light: `${address}_light.png`, dark, 'dark-oled': dark };
}

export const READING_GOAL_IMAGE = inBothSchemes(`${sisterStaticAddress}/images/reading_goal`);
export const STREAK_FREEZE_IMAGE = inBothSchemes(`${staticAddress}/images/streak_freezes`);
export const WEEKLY_LEADERBOARD_IMAGE = inBothSchemes(`${sisterStaticAddress}/images/weekly_leaderboard`);

/** Just before the onboarding page for existing users opens. */
export const prefetchOldUsersProgressiveOnboardingImages = () =>
  prefetchImages({
    images: [READING_GOAL_IMAGE, STREAK_FREEZE_IMAGE, WEEKLY_LEADERBOARD_IMAGE].flatMap(({ dark, light }) => [
      dark,
      light,
    ]),
  });

const SEMANTIC_BACKGROUNDS = new Map([
  ['cyan', { fileWord: 'cyan', color: '#DBEEF7' }],
  ['grey', { fileWord: 'gray', color: '#E5E4E3' }],
  ['green', { fileWord: 'green', color: '#D2E0D3' }],
  ['purple', { fileWord: 'purple', color: '#D1DAED' }],
  ['red', { fileWord: 'red', color: '#FADAD8' }],
  ['yellow', { fileWord: 'yellow', color: '#F0EECE' }],
]);

/** One of three patterns by chance, and the colour that goes with it. */
export function getSemanticBackgroundUrl(semanticColor: string) {
  const background = SEMANTIC_BACKGROUNDS.get(semanticColor);
  if (!background) return { backgroundImageUrl: '', semanticColor: '' };
  const number = Math.floor(Math.random() * 3) + 1;
  return {
    backgroundImageUrl: `${sisterStaticAddress}/Stories/story_bg_${background.fileWord}_${number}.png`,
    semanticColor: background.color,
  };
}
