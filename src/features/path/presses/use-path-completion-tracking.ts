import type { PathProgress } from '@corvane/contract/path';
import { afterTransitions } from '@corvane/platform/after-transitions';
import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';

import { useLatest } from '@/ui/use-latest';
import { useTimers } from '@/ui/use-timers';

import { NODE_STATE_ANIMATION_DURATION } from '../nodes/node-constants';
import { lastPress, type LastPressedNode } from './last-pressed-node';

export type CompletedNodeKind = 'chapter' | 'quiz' | 'fight' | 'cutscene';

type TrackingOptions = {
  /** The newest that is known, whether the page shows it yet or not. */
  getProgress: () => PathProgress | undefined;
  /** What may still tell that the node is done: a report that is under way, and the path's own request. */
  listAnswers: () => Promise<void>[];
  onNodeCompleted: (node: LastPressedNode, kind: CompletedNodeKind) => void;
};

const KINDS = { tower: 'chapter', quiz: 'quiz', crown: 'fight', cutscene: 'cutscene' } as const;
const CHECK_DELAY = 150;
const MARK_DELAY = 400;

/**
 * Looks, when the reader is back, whether the node that was opened last is done now. It is marked in sight of the
 * reader, and then the page may scroll on.
 */
export function usePathCompletionTracking(options: TrackingOptions) {
  const { later } = useTimers();
  const [sessionCompletedNodes, setNodes] = useState<ReadonlySet<string>>(new Set());
  const [sessionCompletedStories, setStories] = useState<ReadonlySet<number>>(new Set());
  const [shouldAutoScroll, setShouldAutoScroll] = useState(false);
  const [isCheckDue, setIsCheckDue] = useState(false);
  /** Known to be done, and still to be marked: the page was left in between. */
  const unmarked = useRef<LastPressedNode[]>([]);
  const latest = useLatest({ ...options, sessionCompletedNodes });

  const mark = useCallback(() => {
    const nodes = unmarked.current;
    unmarked.current = [];
    setNodes((marked) => new Set([...marked, ...nodes.map(({ id }) => id)]));
    const stories = nodes.flatMap(({ type, storyId }) => (type === 'crown' && storyId ? storyId : []));
    if (stories.length > 0) setStories((won) => new Set([...won, ...stories]));
    setIsCheckDue(false);
    later(() => setShouldAutoScroll(true), NODE_STATE_ANIMATION_DURATION);
  }, [later]);

  const check = useCallback(() => {
    const node = lastPress.node;
    if (!node && unmarked.current.length === 0) return undefined;
    const isDone = () => node !== null && isCompleted(node, latest.current.getProgress());
    let cancel = () => {};
    /** Never ends once the page has lost the focus. */
    const pause = (delay: number) =>
      new Promise<void>((resolve) => {
        const timer = setTimeout(resolve, delay);
        cancel = () => clearTimeout(timer);
      });

    // The server may still answer with what it knew before the node was reported.
    const wasDone = isDone();
    async function finish() {
      await pause(CHECK_DELAY);
      if (node) {
        let isNodeDone = wasDone || isDone();
        if (!isNodeDone) {
          let isAway = false;
          cancel = () => (isAway = true);
          const judgeAfter = async (answer: Promise<void>) => {
            await answer;
            isNodeDone ||= isDone(); // a later answer may know less
          };
          await Promise.all(latest.current.listAnswers().map(judgeAfter));
          if (isAway) return;
        }
        if (isNodeDone) {
          latest.current.onNodeCompleted(node, KINDS[node.type]);
          const isNew = node.stateWhenPressed !== 'completed' && !latest.current.sessionCompletedNodes.has(node.id);
          if (isNew) unmarked.current.push(node);
        }
        if (lastPress.node === node) lastPress.node = null;
      }
      if (unmarked.current.length > 0) {
        await pause(MARK_DELAY);
        mark();
      } else {
        setIsCheckDue(false);
      }
    }
    cancel = afterTransitions(() => void finish());
    return () => cancel();
  }, [latest, mark]);
  useFocusEffect(check);

  return {
    sessionCompletedNodes,
    sessionCompletedStories,
    shouldAutoScroll,
    setShouldAutoScroll,
    /** From the press on a node until it is marked, or known not to be done. */
    isCheckDue,

    /** Returns the way to take it back. */
    setLastPressedNode: useCallback((node: LastPressedNode) => {
      const former = lastPress.node;
      lastPress.node = node;
      setIsCheckDue(true);
      return () => {
        if (lastPress.node !== node) return;
        lastPress.node = former;
        setIsCheckDue(former !== null || unmarked.current.length > 0);
      };
    }, []),
  };
}

function isCompleted({ type, storyId, chapterId, stateWhenPressed }: LastPressedNode, progress?: PathProgress) {
  if (type === 'cutscene') return stateWhenPressed === 'unlocked';
  const story = storyId ? progress?.stories[storyId] : undefined;
  if (type === 'crown') return Boolean(story?.completed);
  const chapter = chapterId ? story?.chapters[chapterId] : undefined;
  return Boolean(type === 'tower' ? chapter?.completed_slides : chapter?.completed);
}
