import { RecommendationBody, RecommendationReply } from '@corvane/contract/onboarding';

import { recommendGuides } from '../model/guides.ts';
import type { Endpoints } from './app-type.ts';

export const onboardingEndpoints: Endpoints = (app, world) => {
  const schema = { body: RecommendationBody, response: { 200: RecommendationReply } };
  app.post('/user/recommend_onboarding_characters', { schema }, ({ body }) => recommendGuides(world, body));
};
