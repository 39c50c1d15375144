import { useState } from 'react';

import { Analytics, Events } from '@/foundation/reports/analytics';
import { isCinematicOverhaul } from '@/store/stories/story-progress';
import { useLatest } from '@/ui/use-latest';

import type { PathGridNode } from '../grid/path-grid-nodes';
import type { PathPageData } from './path-page-data';

/** As it is on the path, or as it was when it was pressed. */
type AnalyticsNode = Pick<PathGridNode, 'id'> & {
  storyId?: number;
  chapterId?: number;
  chapterOrder?: number;
  cutsceneId?: number | null;
};

/** A tower is a "chapter", but a story's first one stands for the whole "story". */
export type PathAnalyticsNodeType = 'chapter' | 'quiz' | 'fight' | 'story_card' | 'cutscene' | 'story';

type AnalyticsSource = { currentPath: PathPageData; gridNodes: PathGridNode[] };

/** Reports what happens on the path. The functions stay the same, and read the path as it is when they are called. */
export function usePathAnalytics(source: AnalyticsSource) {
  const latestSource = useLatest(source);
  const [analytics] = useState(() => createPathAnalytics(() => latestSource.current));
  return analytics;
}

export type PathAnalytics = ReturnType<typeof createPathAnalytics>;

function createPathAnalytics(getSource: () => AnalyticsSource) {
  const log = (event: string, properties: object = {}) => {
    const { title: pathTitle, id: pathId } = getSource().currentPath;
    Analytics.logEvent(event, { pathTitle, pathId, ...properties }, ['amplitude']);
  };
  const findStory = (storyId?: number) => getSource().currentPath.stories.find(({ id }) => id === storyId);
  const findCutsceneTitle = (cutsceneId?: number | null) =>
    getSource().currentPath.cutscenes.find(({ id }) => id === cutsceneId)?.title;

  /** The place of the node's story, or of its film, among the path's own nodes. */
  function getCorrectNodeOrder({ cutsceneId, storyId }: AnalyticsNode) {
    const isSame = (node: PathPageData['path_nodes'][number]) =>
      typeof cutsceneId === 'number' ? node.cutscene_id === cutsceneId : node.story_id === storyId;
    return getSource().currentPath.path_nodes.find(isSame)?.order ?? 0;
  }

  return {
    getCorrectNodeOrder,
    trackPathStart: () => log(Events.path.startPath),

    trackNodeStart(node: AnalyticsNode, nodeType: PathAnalyticsNodeType) {
      const story = findStory(node.storyId);
      const chapter = story?.chapters.find(({ id }) => id === node.chapterId);
      log(Events.path.pathNodeStart, {
        nodeType,
        ...(nodeType === 'cutscene'
          ? { cutsceneTitle: findCutsceneTitle(node.cutsceneId) }
          : { storyTitle: story?.title, storyId: node.storyId }),
        ...((nodeType === 'quiz' || nodeType === 'fight') && { chapterTitle: chapter?.title, chapterId: chapter?.id }),
        nodeOrder: getCorrectNodeOrder(node),
      });
    },

    trackStoryStart(node: AnalyticsNode) {
      const story = findStory(node.storyId);
      if (!story) return;
      const nodeOrder = getCorrectNodeOrder(node);
      log(Events.path.pathNodeStart, { storyTitle: story.title, storyId: story.id, nodeType: 'story', nodeOrder });
    },

    trackNodeComplete(
      node: AnalyticsNode,
      nodeType: PathAnalyticsNodeType,
      storyId: number,
      cutsceneId?: number | null,
    ) {
      const isCutscene = nodeType === 'cutscene';
      log(Events.path.pathNodeComplete, {
        nodeType,
        storyTitle: isCutscene ? null : findStory(storyId)?.title,
        storyId: isCutscene ? null : storyId,
        cutsceneTitle: isCutscene ? findCutsceneTitle(cutsceneId) : null,
        nodeOrder: getCorrectNodeOrder(node),
      });
    },

    trackStoryComplete(node: AnalyticsNode) {
      const { storyId } = node;
      const nodeOrder = getCorrectNodeOrder(node);
      log(Events.path.pathNodeComplete, {
        storyTitle: findStory(storyId)?.title,
        storyId,
        nodeType: 'story',
        nodeOrder,
      });
    },

    /** Only the last node of a path that is complete ends it. */
    trackPathFinish({ id }: AnalyticsNode) {
      const { currentPath, gridNodes } = getSource();
      if (gridNodes.at(-1)?.id === id && !currentPath.has_upcoming_stories) log(Events.path.pathFinish);
    },

    trackStartStory({ storyId, chapterOrder = 0 }: AnalyticsNode) {
      const story = findStory(storyId);
      if (!story) return;
      log(Events.story.startStory, {
        storyId: story.id,
        storyTitle: story.title,
        location: getSource().currentPath.location,
        origin: 'path',
        isFirstTime: chapterOrder === 0,
        chapterId: story.chapters[chapterOrder]?.id ?? 0,
        chapterOrder,
        ...(isCinematicOverhaul(story) && { type: 'cinematic-overhaul' }),
      });
    },

    trackViewUpcomingStories: (origin: 'progress-bar' | 'footer') =>
      log(Events.path.viewPathUpcomingStories, { origin }),
    trackViewCharacterCard: () => log(Events.path.viewPathCharacterCard),
  };
}
