import { DemoNarrationObject } from '@corvane/contract/narration';
import { RecommendationBody, RecommendationReply } from '@corvane/contract/onboarding';
import { Type } from '@corvane/contract/schema';

import { findContent } from '../model/catalogue.ts';
import { recommendGuides } from '../model/guides.ts';
import { orNotFound } from '../model/refusal.ts';
import type { Endpoints } from './app-type.ts';

export const onboardingEndpoints: Endpoints = (app, world) => {
  const schema = { body: RecommendationBody, response: { 200: RecommendationReply } };
  app.post('/user/recommend_onboarding_characters', { schema }, ({ body }) => recommendGuides(world, body));
};

/** On the static host, each demo story says where its voice is: the one of the same story, from its first chapter. */
export const demoNarrations: Endpoints = (app, world) => {
  const schema = { params: Type.Object({ storyId: Type.Integer() }), response: { 200: DemoNarrationObject } };
  const address = '/static/demo_story/:storyId(^\\d+)-:person/:stem(^[a-z-]+)_narration_object.json';
  app.get(address, { schema }, ({ params }) => {
    const { chapters } = orNotFound(findContent(world.sql, 'story', params.storyId));
    const { url, marks } = orNotFound(findContent(world.sql, 'narration', chapters[0].id));
    return { url, marks: JSON.parse(marks) };
  });
};
