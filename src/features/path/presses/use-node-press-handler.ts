import type { Story } from '@corvane/contract/story';
import { useState } from 'react';

import { overlayController } from '@/foundation/controller-slots';
import { navigateToPathNodePage, navigateToVideoPage } from '@/navigation/navigation';
import { useAppDispatch } from '@/store/hooks';
import { markPath } from '@/store/paths/path-thunks';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { useLatest } from '@/ui/use-latest';

import type { PathPageData } from '../data/path-page-data';
import type { PathAnalytics } from '../data/use-path-analytics';
import type { PathGridNode } from '../grid/path-grid-nodes';
import type { LastPressedNode } from './last-pressed-node';

/** The main character of a story, described by the story. */
export type PathCharacter = Partial<NonNullable<Story['main_character']>> & { medium_description: string };

type NodePressOptions = Pick<
  PathAnalytics,
  'trackNodeStart' | 'trackStartStory' | 'trackStoryStart' | 'trackPathStart' | 'getCorrectNodeOrder'
> & {
  pathId: number;
  currentPath: PathPageData;
  /** With this one the path ends. */
  lastCutsceneId: number | null;
  /** Returns the way to take it back. */
  setLastPressedNode: (node: LastPressedNode) => () => void;
  onShowCharacterBottomDrawer: (character: PathCharacter) => void;
};

/** Opens what a node of the path stands for. */
export function useNodePressHandler(options: NodePressOptions) {
  const dispatch = useAppDispatch();
  const latest = useLatest(options);

  const [handleNodePress] = useState(() => {
    /** A page that is opening already refuses to open again. Its own press then stays the last one. */
    function open(node: PathGridNode, type: LastPressedNode['type'], openPage: () => Promise<void>) {
      const { id, storyId, chapterId, state, cutsceneId = null, chapterOrder = 0 } = node;
      const press = { id, type, storyId, chapterId, state, cutsceneId, chapterOrder, stateWhenPressed: state };
      const takeBack = latest.current.setLastPressedNode(press);
      openPage().catch(takeBack);
    }

    function openNodePage(node: PathGridNode, nodeType: 'tower' | 'quiz' | 'crown') {
      const { storyId, chapterId } = node;
      const props = { nodeType, storyId, chapterId, path: latest.current.currentPath };
      open(node, nodeType, () => navigateToPathNodePage({ props }));
    }

    /** The path's first film starts it, and its last one ends it. A path may have only one. */
    function markStartAndEnd({ cutsceneId }: PathGridNode) {
      const { pathId, currentPath, lastCutsceneId, trackPathStart } = latest.current;
      const { my_progress: progress } = currentPath;
      if (!progress.started) {
        void dispatch(markPath({ pathId, mark: 'started', progress, onRequestSuccess: trackPathStart }));
      }
      if (cutsceneId === lastCutsceneId && !progress.completed) {
        void dispatch(markPath({ pathId, mark: 'completed', progress }));
      }
    }

    function openCutscene(node: PathGridNode) {
      const { currentPath: path, trackNodeStart, getCorrectNodeOrder } = latest.current;
      if (node.state === 'unlocked') markStartAndEnd(node);
      else trackNodeStart(node, 'cutscene');
      const cutscene = path.cutscenes.find(({ id }) => id === node.cutsceneId);
      if (cutscene) {
        const props = { cutscene, path, node, nodeOrder: getCorrectNodeOrder(node) };
        open(node, 'cutscene', () => navigateToVideoPage({ props }));
      } else {
        overlayController?.showToast({ type: 'error-toast', errorText: PAGES_STRINGS['bv.VideoPage'].error });
      }
    }

    function showCharacter(node: PathGridNode) {
      const { currentPath, trackNodeStart, onShowCharacterBottomDrawer } = latest.current;
      const story = currentPath.stories.find(({ id }) => id === node.storyId);
      if (!story) return;
      trackNodeStart(node, 'story_card');
      onShowCharacterBottomDrawer({ ...story.main_character, medium_description: story.description_html });
    }

    return (node: PathGridNode) => {
      const { currentPath, trackNodeStart, trackStartStory, trackStoryStart } = latest.current;
      switch (node.type) {
        case 'character_card':
          showCharacter(node);
          break;
        case 'cutscene':
          openCutscene(node);
          break;
        case 'tower':
          if (node.chapterOrder === 0) trackStoryStart(node);
          else trackNodeStart(node, 'chapter');
          if (currentPath.stories.some(({ id }) => id === node.storyId)) trackStartStory(node);
          openNodePage(node, node.type);
          break;
        case 'quiz':
          trackNodeStart(node, 'quiz');
          openNodePage(node, node.type);
          break;
        case 'crown':
          trackNodeStart(node, 'fight');
          openNodePage(node, node.type);
          break;
      }
    };
  });

  return { handleNodePress };
}
