import { HighlightsReply } from '@corvane/contract/highlight';

import { withQuery } from './addresses';
import { getRequest } from './api-client';
import { readReply } from './read-reply';

type HighlightsPage = { limit?: number; offset?: number; seed?: string | number };

/** The server's order goes by the seed, which the first page brings. */
export const getHighlights = ({ limit = 10, offset = 0, seed }: HighlightsPage = {}) =>
  readReply(HighlightsReply, getRequest(withQuery('/highlight/', { limit, offset, seed })));
