import type { PathProgress, PathReply } from '@corvane/contract/path';

import { endPath, getPathById, startPath } from '@/api/path-calls';

import type { AppThunk } from '../app-thunk';
import { type RequestCallbacks, runRequest } from '../run-request';
import { updatePath } from './paths-slice';

type FetchedPath = PathReply['path'];

let requests = 0;
/** By path: the number of its newest request that was answered. */
const answered = new Map<number, number>();

/** A reply that a newer one has overtaken is dropped. */
export const fetchPath =
  ({
    pathId,
    onRequestSuccess,
    onRequestFail,
  }: RequestCallbacks<FetchedPath> & { pathId: number }): AppThunk<Promise<void>> =>
  (dispatch) => {
    const number = ++requests;
    return runRequest(async () => {
      const { path } = await getPathById(pathId);
      if (number < (answered.get(pathId) ?? 0)) return;
      answered.set(pathId, number);
      const { nodes: _nodes, stories: _stories, cutscenes: _cutscenes, upcoming_stories: _announced, ...record } = path;
      dispatch(updatePath({ pathId: path.id, path: record }));
      onRequestSuccess?.(path);
    }, onRequestFail);
  };

type Mark = RequestCallbacks & {
  pathId: number;
  mark: 'started' | 'completed';
  /** What the page knows, in case the store knows nothing. */
  progress: PathProgress;
};

const POSTS = { started: startPath, completed: endPath };

/** Only the one mark is set: chapters, or the other mark, may have been reached while the server was answering. */
export const markPath =
  ({ pathId, mark, progress, onRequestSuccess, onRequestFail }: Mark): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    runRequest(async () => {
      await POSTS[mark](pathId);
      const newest = getState().paths.paths[pathId]?.my_progress ?? progress;
      dispatch(updatePath({ pathId, path: { my_progress: { ...newest, [mark]: true } } }));
      onRequestSuccess?.();
    }, onRequestFail);
