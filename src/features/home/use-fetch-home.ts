import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';

import type { HomeSection } from '@/store/stories/home-sections';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RequestStatus } from '@/store/request-status';
import { selectAllStories } from '@/store/stories/story-selectors';
import { fetchHome } from '@/store/stories/story-thunks';
import { useRetryWhenConnected } from '@/ui/use-retry-when-connected';

import { isInProgress } from './sections/update-chapters-progress';

/** The server sends this section exactly while a story is in progress. */
const WAY_BACK_IN = 'dive-right-back-in';

type Feed = { sections: HomeSection[]; requestStatus: RequestStatus };

/** The feed's sections. They stay while they are asked for again, and when that fails. */
export function useFetchHome(): Feed {
  const dispatch = useAppDispatch();
  const isStoryInProgress = useAppSelector((state) => selectAllStories(state).some(isInProgress));
  const [feed, setFeed] = useState<Feed>({ sections: [], requestStatus: 'initial-loading' });
  const latestFeed = useRef(feed);
  const requests = useRef({ sent: 0, answered: 0 });

  const change = useCallback((next: Partial<Feed>) => {
    latestFeed.current = { ...latestFeed.current, ...next };
    setFeed(latestFeed.current);
  }, []);

  const request = useCallback(() => {
    const number = ++requests.current.sent;
    if (latestFeed.current.requestStatus !== 'initial-loading') change({ requestStatus: 'loading' });
    void dispatch(
      fetchHome({
        onRequestSuccess({ sections }) {
          if (number < requests.current.answered) return;
          requests.current.answered = number;
          change({ sections, requestStatus: 'success' });
        },
        onRequestFail() {
          if (number === requests.current.sent) change({ requestStatus: 'failure' });
        },
      }),
    );
  }, [change, dispatch]);

  useEffect(request, [request]);

  useRetryWhenConnected(feed.requestStatus === 'failure', request);

  // It also runs when the report of a slide is answered only after the reader has come back, and at the start, when no
  // section is there yet: a reader with an open story then asks twice.
  useFocusEffect(
    useCallback(() => {
      const { sections, requestStatus } = latestFeed.current;
      const showsWayBackIn = sections.some(({ id }) => id === WAY_BACK_IN);
      if (requestStatus === 'failure' || isStoryInProgress !== showsWayBackIn) request();
    }, [isStoryInProgress, request]),
  );

  return feed;
}
