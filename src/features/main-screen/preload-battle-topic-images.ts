import { Image } from 'expo-image';

import { BATTLE_TOPICS } from '@/scenes/battle/topics/battle-topics';
import { getImageAcceptHeaders } from '@/ui/images/image-accept-headers';

/** The battle tab then shows its topics at once. */
export function preloadBattleTopicImages() {
  const images = BATTLE_TOPICS.map(({ imageSource }) => imageSource);
  Image.prefetch(images, { headers: getImageAcceptHeaders() }).catch(() => undefined);
}
