import { useEffect } from 'react';

import { afterTransitions } from '@corvane/platform/after-transitions';

import { preloadBattleTopicImages } from './preload-battle-topic-images';

export const usePreloadBattleTopicImages = () => useEffect(() => afterTransitions(preloadBattleTopicImages), []);
