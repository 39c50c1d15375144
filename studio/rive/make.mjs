// node studio/rive/make.mjs   writes the packaged animations into assets/rive, and those of the static host into server/static.
import { mkdirSync, writeFileSync } from 'node:fs';
import { correctAnswer, wrongAnswer } from './answer-verdict.js';
import { battleLost, battleWon, crownLost } from './battle-results.js';
import { bossBattleIntro } from './boss-battle-intro.js';
import { bossCover } from './boss-cover.js';
import { earlyAccessCards } from './early-access-cards.js';
import { mascotSearching } from './mascot-searching.js';
import { oneDay } from './one-day.js';
import { versusScreen } from './versus-screen.js';
import { voteCurtains } from './vote-curtains.js';
import { day, night } from '../pictures/view.js';
import { welcomeMascot } from './welcome-mascot.js';
import { welcomeScene } from './welcome-scene.js';

const packaged = {
  boss_battle_intro_8: bossBattleIntro,
  boss_battle_red_story_cover: () => bossCover({ sign: true }),
  boss_battle_red_story_cover_3: () => bossCover(),
  early_access_cards: earlyAccessCards,
  mp_versus_screen: versusScreen,
  'onboarding-04_-_loopy': welcomeMascot,
  ...Object.fromEntries([0, 1, 2].flatMap((i) => [[`rive_welcome_${i}`, () => welcomeScene(i, day)], [`rive_welcome_${i}_dark`, () => welcomeScene(i, night)]])),
};
const served = {
  'boss-battle-correct-answer-v6': correctAnswer,
  'boss-battle-wrong-answer-v6': wrongAnswer,
  'boss-battle-win-04': battleWon,
  'boss-battle-lose-03': battleLost,
  'lose-crown-01': crownLost,
  'mascot-searching-loopy': mascotSearching,
  'vote-curtains': voteCurtains,
};

for (const [path, files] of Object.entries({ 'assets/rive/': packaged, 'server/static/rives/': served, 'server/static/test2/': { '2_4_0': oneDay } })) {
  const folder = new URL(`../../${path}`, import.meta.url);
  mkdirSync(folder, { recursive: true });
  for (const [name, write] of Object.entries(files)) writeFileSync(new URL(`${name}.riv`, folder), write());
}
