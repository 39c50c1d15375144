import { useState } from 'react';

import { COMMON_STRINGS } from '@/texts/common-strings';

/** One of the invitations to the boss battle, by chance; it stays as long as its card. */
export function useBossBattleSubtitle() {
  const [subtitle] = useState(() => {
    const { bossBattleSubtitles } = COMMON_STRINGS.storyAnimatedCarousel;
    return bossBattleSubtitles[Math.floor(Math.random() * bossBattleSubtitles.length)];
  });
  return subtitle;
}
