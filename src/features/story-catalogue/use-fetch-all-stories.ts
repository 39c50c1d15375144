import type { StoriesReply, Story } from '@corvane/contract/story';
import { useEffect, useState } from 'react';

import { useAppDispatch } from '@/store/hooks';
import { fetchAllStories } from '@/store/stories/story-thunks';
import { useFailureToast } from '@/ui/use-failure-toast';
import { useRequest } from '@/ui/use-request';

/** Every story, in the server's order. */
export function useFetchAllStories() {
  const dispatch = useAppDispatch();
  const [stories, setStories] = useState<Story[]>([]);
  const { requestStatus, request } = useRequest(
    () =>
      new Promise<StoriesReply>((onRequestSuccess, onRequestFail) => {
        void dispatch(fetchAllStories({ onRequestSuccess, onRequestFail }));
      }),
    (reply) => setStories(reply.stories),
  );
  useEffect(() => request(), [request]);
  useFailureToast(requestStatus === 'failure');
  return { stories, requestStatus };
}
