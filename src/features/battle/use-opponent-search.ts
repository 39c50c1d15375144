/*
 * Keeps the state of the battle tab and runs the search from a chosen topic to an opened battle.
 * React state holds what is shown, while topic and search live in a closure that the operations
 * share. A search goes from a random wait to a request and then to the battle page, which gets
 * callbacks for returning to the topics or searching again.
 */
import type { BattleData, BattleTopic } from '@corvane/contract/battle';
import { useEffect, useReducer, useState } from 'react';

import { startBattle } from '@/api/battle-calls';
import { navigateToMultiplayerBattlePage } from '@/navigation/page-openers';
import { getKnownQuizzes } from '@/scenes/quiz/playable-quizzes';
import { clearAllTopicAnimations } from '@/store/battle-slice';
import { useAppDispatch } from '@/store/hooks';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { useClosePage } from '@/ui/use-close-page';

import type { BattleSceneContextValue } from './battle-scene-context';

const SHORTEST_WAIT = 3000;
const LONGEST_WAIT = 5000;
const RESTART_DELAY = 200;

type Tab = Pick<BattleSceneContextValue, 'currentScene' | 'selectedTopic' | 'isSearching' | 'error'>;

const AT_TOPICS: Tab = { currentScene: 'topics', selectedTopic: null, isSearching: false, error: null };

/** What the battle tab shows, and the search that leads from a topic to a battle. */
export function useOpponentSearch(): BattleSceneContextValue {
  const dispatch = useAppDispatch();
  const { isOnTop } = useClosePage();
  const [tab, setTab] = useState(AT_TOPICS);
  const [refreshTrigger, triggerRefresh] = useReducer((count: number) => count + 1, 0);

  // Built once, so the operations keep their identity and share topic and search across renders.
  // They can't see a later tab, which is why change builds on the current value that React passes
  // in.
  const [{ endSearch, ...operations }] = useState(() => {
    let topic: BattleTopic | null = null;
    /** Its wait, its request or its restart is under way. There is never a second one. */
    let search: { timer?: ReturnType<typeof setTimeout> } | undefined;

    const change = (next: Partial<Tab>) => setTab((current) => ({ ...current, ...next }));

    function endSearch() {
      clearTimeout(search?.timer);
      search = undefined;
    }

    // Ends the old search first, so a second start replaces the first and doesn't run beside it.
    function later(delay: number, step: () => void) {
      endSearch();
      search = { timer: setTimeout(step, delay) };
    }

    function resetToTopics() {
      endSearch();
      topic = null;
      setTab(AT_TOPICS);
    }

    function selectTopic(topicId: BattleTopic) {
      if (topic) return; // a second card, pressed at the same time
      topic = topicId;
      dispatch(clearAllTopicAnimations());
      change({ selectedTopic: topicId, currentScene: 'search-opponent' });
    }

    function startBattleSearch() {
      const selectedTopic = topic;
      if (!selectedTopic) return change({ error: COMMON_STRINGS.battleScene.noTopicSelected });
      change({ isSearching: true, error: null });
      // From 3000 to just under 5000 ms: a random 0.5 gives 4000.
      const wait = SHORTEST_WAIT + Math.random() * (LONGEST_WAIT - SHORTEST_WAIT);
      return later(wait, () => void findOpponent(selectedTopic));
    }

    // A battle must never cover what the reader has opened meanwhile.
    async function findOpponent(selectedTopic: BattleTopic) {
      if (!isOnTop()) return resetToTopics();
      // Each search is an object of its own, so comparing identity after the await tells whether
      // this one was ended or replaced. Its result is then dropped without touching the state.
      const request = search;
      const battleData = await requestBattle(selectedTopic);
      if (request !== search) return undefined;
      // search has to be empty before the battle opens, or onPageClose would take it for a new
      // search and not go back to the topics.
      endSearch();
      if (!battleData) return change({ isSearching: false, error: COMMON_STRINGS.battleScene.errorStartingBattle });
      return isOnTop() ? openBattle(selectedTopic, battleData) : resetToTopics();
    }

    function openBattle(selectedTopic: BattleTopic, battleData: BattleData) {
      change({ isSearching: false });
      const props = {
        selectedTopic,
        battleData,
        triggerBattleSceneRefresh: triggerRefresh,
        goBackToSearchOpponent,
        resetBattleSceneToTopics: resetToTopics,
      };
      navigateToMultiplayerBattlePage({ props, onPageClose }).catch(resetToTopics);
    }

    /** Whichever way the battle was left, unless the next one is being looked for. */
    function onPageClose() {
      if (!search) resetToTopics();
    }

    function goBackToSearchOpponent() {
      endSearch();
      change({ currentScene: 'search-opponent', isSearching: false, error: null });
      // Setting search at once keeps onPageClose from resetting the tab when the battle page
      // closes after this call. Without a topic nothing starts, and that closing leads to the
      // topics.
      if (topic) later(RESTART_DELAY, startBattleSearch);
    }

    return {
      endSearch,
      setCurrentScene: (currentScene: Tab['currentScene']) => change({ currentScene }),
      selectTopic,
      startBattleSearch,
      goBackToTopics: resetToTopics,
      resetToTopics,
      goBackToSearchOpponent,
    };
  });
  // endSearch is itself the cleanup: an unmount stops the timer and makes the result of a running
  // request stale.
  useEffect(() => endSearch, [endSearch]);

  return { ...tab, ...operations, refreshTrigger, triggerRefresh };
}

/** Nothing when it fails, or when there would be nothing to answer. */
async function requestBattle(topic: BattleTopic) {
  // A failed call and a list without a known quiz both give undefined, so the caller shows the
  // same error for them.
  try {
    const { opponent, quizzes } = await startBattle({ topic });
    const battleData = { opponent, quizzes: getKnownQuizzes(quizzes) };
    return battleData.quizzes.length > 0 ? battleData : undefined;
  } catch {
    return undefined;
  }
}
