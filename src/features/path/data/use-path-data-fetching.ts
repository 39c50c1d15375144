import { useFocusEffect, useIsFocused } from 'expo-router';
import { useCallback, useMemo, useRef, useState } from 'react';

import { isGone } from '@/api/request-types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectPathById } from '@/store/paths/path-selectors';
import { fetchPath } from '@/store/paths/path-thunks';
import { useFailureToast } from '@/ui/use-failure-toast';
import { useRetryWhenConnected } from '@/ui/use-retry-when-connected';

import { mergePathProgress } from './merge-path-progress';
import { MOCK_PATH } from './mock-path';
import { type PathPageData, transformPathApiResponse } from './path-page-data';

const DEMO_PATH = transformPathApiResponse(MOCK_PATH);

/**
 * The path, asked for again whenever the page comes into focus, and moved on by what is done on the pages above it.
 * `currentPath` is a demo until the path has come: whatever acts on the path needs `pathData`.
 */
export function usePathDataFetching({ pathId }: { pathId?: number }) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const stored = useAppSelector(selectPathById(pathId));
  const [pathData, setPathData] = useState<PathPageData | null>(null);
  const [isMissing, setIsMissing] = useState(false);
  const [isLoading, setIsLoading] = useState(Boolean(pathId));
  const requestsLeft = useRef(0);
  const latestRequest = useRef<Promise<void>>(undefined);

  const request = useCallback(async () => {
    if (!pathId) return;
    requestsLeft.current += 1;
    const onRequestSuccess = (path: typeof MOCK_PATH) => {
      setPathData(transformPathApiResponse(path));
      setIsLoading(false);
    };
    latestRequest.current = dispatch(
      fetchPath({ pathId, onRequestSuccess, onRequestFail: (error) => setIsMissing(isGone(error)) }),
    );
    await latestRequest.current;
    requestsLeft.current -= 1;
    if (requestsLeft.current === 0) setIsLoading(false);
  }, [dispatch, pathId]);
  useFocusEffect(useCallback(() => void request(), [request]));

  const hasFailed = Boolean(pathId) && !isLoading && !pathData;
  useRetryWhenConnected(hasFailed, request);
  useFailureToast(hasFailed && !isMissing);

  const my_progress = useMemo(() => {
    if (!pathData || stored.id !== pathId || !stored.my_progress) return pathData?.my_progress;
    const { my_progress: own, stories } = pathData;
    return mergePathProgress({ own, stored: stored.my_progress, stories, isFocused });
  }, [isFocused, pathData, pathId, stored]);
  if (pathData && my_progress && my_progress !== pathData.my_progress) setPathData({ ...pathData, my_progress });

  return {
    pathData,
    currentPath: pathData ?? DEMO_PATH,
    isLoading,
    /** The server doesn't know the path. */
    isMissing: isMissing && !pathData,
    /** Until the newest request has ended, well or not. */
    whenFetched: useCallback(async () => latestRequest.current, []),
  };
}
