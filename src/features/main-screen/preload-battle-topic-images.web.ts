import { BATTLE_TOPICS } from '@/scenes/battle/topics/battle-topics';

const held = new Map<string, HTMLImageElement>();

/**
 * The battle tab then shows its topics at once. They are held for that: pictures that nothing refers to are dropped at
 * the browser's next big clean-up, which takes so long over it that a feed in motion stops.
 */
export function preloadBattleTopicImages() {
  for (const { imageSource } of BATTLE_TOPICS) {
    const image = new Image();
    image.src = imageSource;
    held.set(imageSource, image);
  }
}
