import { BattleData, type FinishBattleBody, type StartBattleBody } from '@corvane/contract/battle';

import { postRequest } from './api-client';
import { readReply } from './read-reply';

/** The server picks the opponent, and says how strongly the app has to play it. */
export const startBattle = ({ topic }: StartBattleBody) =>
  readReply(BattleData, postRequest('/mp/start_battle/', { topic }));

export const finishBattle = ({ has_won }: FinishBattleBody) => postRequest('/mp/finish_battle/', { has_won });
