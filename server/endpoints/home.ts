import { HomeReply } from '@corvane/contract/home';
import { Type } from '@corvane/contract/schema';
import { UpcomingStoryVote, VoteBody } from '@corvane/contract/vote';

import { castVote, readHome, readVote } from '../model/feed.ts';
import type { Endpoints } from './app-type.ts';
import { readerIdOf, readerOf } from './reader.ts';

const Id = Type.Object({ id: Type.Integer() });

export const homeEndpoints: Endpoints = (app, world) => {
  app.get('/home', { schema: { response: { 200: HomeReply } } }, (request) => readHome(world, readerIdOf(request)));

  app.get('/upcoming_story_vote/:id', { schema: { params: Id, response: { 200: UpcomingStoryVote } } }, (request) =>
    readVote(world, request.params.id, readerIdOf(request)),
  );

  app.post('/upcoming_story_vote/vote', { schema: { body: VoteBody } }, (request) => {
    const userId = readerIdOf(request) && readerOf(world, request).id;
    castVote(world, request.body.upcoming_story_vote_choice_id, userId);
    return {};
  });
};
