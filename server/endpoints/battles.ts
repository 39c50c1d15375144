import { BattleData, FinishBattleBody, StartBattleBody } from '@corvane/contract/battle';

import { startBattle } from '../model/battles.ts';
import { reachGoal } from '../model/goals.ts';
import type { Endpoints } from './app-type.ts';
import { readerOf } from './reader.ts';

export const battleEndpoints: Endpoints = (app, world) => {
  app.post('/mp/start_battle', { schema: { body: StartBattleBody, response: { 200: BattleData } } }, (request) =>
    startBattle(world, readerOf(world, request).id, request.body.topic),
  );

  // The app counts the wins itself, among the account's details.
  app.post('/mp/finish_battle', { schema: { body: FinishBattleBody } }, (request) => {
    reachGoal(world, readerOf(world, request).id);
    return {};
  });
};
