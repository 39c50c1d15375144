import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';

const { width } = SCREEN_DIMENSIONS_CONTROLLER;

export const CHAPTER_INTRODUCTION_SCENE_TOP_CLOUDS_HEIGHT = 0.53 * width;
export const CHAPTER_INTRODUCTION_SCENE_BOTTOM_CLOUDS_HEIGHT = 0.41 * width;

export const INTRODUCTION_CLOUDS: Record<'light' | 'dark', Record<'top' | 'bottom', number>> = {
  light: {
    top: require('../../../assets/assets/chapter_intro_clouds_top.webp'),
    bottom: require('../../../assets/assets/chapter_intro_clouds_bottom.webp'),
  },
  dark: {
    top: require('../../../assets/assets/chapter_intro_clouds_top_dark.webp'),
    bottom: require('../../../assets/assets/chapter_intro_clouds_bottom_dark.webp'),
  },
};
