import { HighlightsReply } from '@corvane/contract/highlight';
import { NarrationReply } from '@corvane/contract/narration';
import { RecommendationReply } from '@corvane/contract/recommendation';
import { Type } from '@corvane/contract/schema';
import {
  BossBattleResultBody,
  ChapterProgressBody,
  QuizzesReply,
  RatingBody,
  StoriesReply,
  StoryReply,
  StorySearchReply,
} from '@corvane/contract/story';

import { drawStoryQuestions } from '../model/battles.ts';
import { findContent, listContent, searchStories, withoutContent } from '../model/catalogue.ts';
import { readHighlights } from '../model/highlights.ts';
import { metaOf } from '../model/pages.ts';
import { finishQuizzes, personalise, saveSlide, winBattle } from '../model/reading.ts';
import { findRecommendation } from '../model/recommendations.ts';
import { orNotFound, Refusal } from '../model/refusal.ts';
import type { Endpoints } from './app-type.ts';
import { readerIdOf, readerOf } from './reader.ts';

const Id = Type.Object({ id: Type.Integer() });

export const storyEndpoints: Endpoints = (app, world) => {
  app.get('/story', { schema: { response: { 200: StoriesReply } } }, (request) => ({
    stories: listContent(world.sql, 'story')
      .map(withoutContent)
      .map(personalise(world, readerIdOf(request))),
  }));

  app.get('/story/:id', { schema: { params: Id, response: { 200: StoryReply } } }, (request) => {
    const story = orNotFound(findContent(world.sql, 'story', request.params.id));
    return { story: personalise(world, readerIdOf(request))(story) };
  });

  const page = {
    limit: Type.Optional(Type.Integer({ minimum: 1, maximum: 100 })),
    offset: Type.Optional(Type.Integer({ minimum: 0 })),
  };
  const Search = Type.Object({ q: Type.String(), ...page });
  app.get('/story/search', { schema: { querystring: Search, response: { 200: StorySearchReply } } }, (request) => {
    const { q, limit = 10, offset = 0 } = request.query;
    const { stories, total } = searchStories(world.sql, q, limit, offset);
    const meta = metaOf('story/search/', { limit, offset }, total);
    return { objects: stories.map(withoutContent).map(personalise(world, readerIdOf(request))), meta };
  });

  app.post('/story/:id/rate', { schema: { params: Id, body: RatingBody } }, (request) => {
    const { id } = orNotFound(findContent(world.sql, 'story', request.params.id));
    const { rating, labels = [], additional_comments = '' } = request.body;
    world.sql.run`insert or replace into ratings
      values (${readerOf(world, request).id}, ${id}, ${rating}, ${JSON.stringify(labels)}, ${additional_comments})`;
    return {};
  });

  app.post('/chapter/:id/progress', { schema: { params: Id, body: ChapterProgressBody } }, (request) => {
    const { id } = readerOf(world, request);
    const { slide, finish_quiz } = request.body;
    if (finish_quiz) finishQuizzes(world, id, request.params.id);
    else if (slide !== undefined) saveSlide(world, id, request.params.id, slide);
    else throw new Refusal(400, 'Either slide or finish_quiz is needed.');
    return {};
  });

  app.get('/tts/chapter/:id', { schema: { params: Id, response: { 200: NarrationReply } } }, ({ params }) => {
    const narration = findContent(world.sql, 'narration', params.id);
    if (!narration) throw new Refusal(404, 'This chapter has no narration yet.');
    return { url: narration.url, marks: narration.marks };
  });

  app.get('/story/:id/boss_battle/quiz', { schema: { params: Id, response: { 200: QuizzesReply } } }, ({ params }) => ({
    quizzes: drawStoryQuestions(world, params.id),
  }));

  app.post('/story/:id/boss_battle/result', { schema: { params: Id, body: BossBattleResultBody } }, (request) => {
    const { id } = orNotFound(findContent(world.sql, 'story', request.params.id));
    const reader = readerOf(world, request);
    if (request.body.has_won) winBattle(world, reader.id, id);
    return {};
  });

  const Feed = Type.Object({ ...page, seed: Type.Optional(Type.String()) });
  app.get('/highlight', { schema: { querystring: Feed, response: { 200: HighlightsReply } } }, ({ query }) =>
    readHighlights(world, { limit: query.limit ?? 10, offset: query.offset }, query.seed),
  );

  const Told = Type.Object({ story_id: Type.Integer(), chapter_id: Type.Integer() });
  const recommendationReplies = { 200: RecommendationReply, 204: Type.Unknown() };
  app.get(
    '/recommendation',
    { schema: { querystring: Told, response: recommendationReplies } },
    async ({ query, protocol, host }, reply) => {
      const recommendation = findRecommendation(query.story_id, query.chapter_id);
      if (!recommendation) return reply.code(204).send();
      const image = `${protocol}://${host}/static/${recommendation.image}`;
      return { recommendation: { ...recommendation, image } };
    },
  );
};
