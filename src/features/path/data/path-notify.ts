import { storage } from '@/foundation/storage/storage';

const keyOf = (pathId: number) => `path-notify-acknowledged:${pathId}`;

/** Whether the reader has asked to be told of this path's upcoming stories. */
export const hasAcknowledgedPathNotify = (pathId: number) => storage.getBoolean(keyOf(pathId)) ?? false;

export const setPathNotifyAcknowledged = (pathId: number) => storage.set(keyOf(pathId), true);
