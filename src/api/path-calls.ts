import { PathReply } from '@corvane/contract/path';

import { withQuery } from './addresses';
import { getRequest, postRequest } from './api-client';
import { readReply } from './read-reply';

export const getPathById = (pathId: number) =>
  readReply(PathReply, getRequest(withQuery(`/path/${pathId}/`, { expanded: true })));

export const startPath = (pathId: number) => postRequest(`/path/${pathId}/start/`);

export const endPath = (pathId: number) => postRequest(`/path/${pathId}/end/`);
