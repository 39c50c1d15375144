import type { Chapter, Story } from '@corvane/contract/story';
import { useEffect, useEffectEvent, useRef } from 'react';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { AppsFlyer } from '@/store/session/attribution';
import type { RequestStatus } from '@/store/request-status';
import { EMPTY_STORY } from '@/store/stories/story-selectors';

import { describeChapter } from '@/scenes/shared/describe-chapter';
import { FROM_HOME } from '@/scenes/shared/flow-props';
import type { StoryScene } from '@/scenes/shared/story-scene';

export function useContentView({ story, requestStatus }: { story: Story; requestStatus: RequestStatus }) {
  const { id } = story;
  const isShown = requestStatus === 'success' && id !== EMPTY_STORY.id;
  const reportedId = useRef<number>(undefined);
  useEffect(() => {
    if (!isShown || reportedId.current === id) return;
    reportedId.current = id;
    AppsFlyer.logContentView({ af_content_type: 'story', af_content_id: String(id) });
  }, [isShown, id]);
}

export function useReportBattleStart({ story, scene }: { story: Story; scene: StoryScene }) {
  const report = useEffectEvent(() => {
    const properties = describeChapter({ story, pathData: FROM_HOME });
    Analytics.logEvent(Events.story.bossBattleStart, properties, ['amplitude']);
  });
  const isStarting = scene === 'boss-battle-intro' && story.id !== EMPTY_STORY.id;
  useEffect(() => {
    if (isStarting) report();
  }, [isStarting, story.id]);
}

type QuizStartOptions = { story: Story; chapter: Chapter; scene: StoryScene; previousScene?: StoryScene };

export function useReportQuizStart({ story, chapter, scene, previousScene }: QuizStartOptions) {
  const reportedId = useRef<number>(undefined);
  const report = useEffectEvent(() => {
    if (reportedId.current === chapter.id) return;
    reportedId.current = chapter.id;
    const properties = {
      ...describeChapter({ story, currentChapter: chapter, pathData: FROM_HOME }),
      location: previousScene === 'slides' ? 'after-slides' : 'home',
    };
    Analytics.logEvent(Events.story.startQuiz, properties, ['amplitude']);
  });
  const isStarting = scene === 'quizzes-intro' && chapter.id !== EMPTY_CHAPTER.id;
  useEffect(() => {
    if (isStarting) report();
  }, [isStarting, chapter.id]);
}
