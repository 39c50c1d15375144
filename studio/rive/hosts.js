// How the app's screens use the animations: their box, what they hand over, and what they wait for.
const entry = ['entry_animation'];
const paged = { steps: ['trigger_prev', 'trigger_next'], events: [...entry, ...entry, 'exit_animation', 'ExitState'] };
const phone = { width: 390, height: 844, color: '#171340' };
const result = (width) => ({ width, height: 160, color: '#17756B', fit: 'contain', events: [] });
/** A slide with so many sheets: on through all of them, once back and on again, and out. */
const slide = (sheets) => {
  const [next, contents] = [Array(sheets - 1).fill('trigger_next'), Array.from({ length: sheets }, (_, i) => `content_${i}`)];
  return { pause: 2800, steps: [...next, 'trigger_prev', 'trigger_next', 'trigger_next'], events: [...entry, ...contents, ...contents.slice(-2), 'exit_animation', 'ExitState'] };
};
const story = '/server/content/stories/cleopatra/media/';
export const hosts = {
  boss_battle_intro_8: { ...phone, pictures: { 'hero-4046705': `${story}figure-cleopatra.webp`, 'hero-name-4127481': `${story}name-cleopatra.webp` }, events: entry },
  boss_battle_red_story_cover: paged,
  boss_battle_red_story_cover_3: paged,
  early_access_cards: {
    fit: 'contain', events: [],
    pictures: Object.fromEntries(['img1-3937670', 'img2-3937672', 'img3-3937671', 'img4-3937673', 'img5-3937674'].map((name, i) => [name, `/server/static/images/early-access/${i + 1}.webp`])),
  },
  mp_versus_screen: {
    ...phone, autoBind: true, events: entry, texts: { ribbontext: 'Ancient Rome', opponenttext: 'ÉLODIE_THE_GREAT_1789' },
    pictures: { 'img_opponent-4395354': `${story}figure-antony.webp`, 'img_player-4395353': `${story}figure-cleopatra.webp`, 'img_topic-4383879': `${story}back-cleopatra.webp` },
  },
  'boss-battle-correct-answer-v6': { ...phone, color: '#193330', fit: 'fitWidth', events: [] },
  'boss-battle-wrong-answer-v6': { ...phone, color: '#193330', fit: 'fitWidth', events: [] },
  'boss-battle-win-04': result(310),
  'boss-battle-lose-03': result(310),
  'lose-crown-01': result(270),
  'mascot-searching-loopy': { width: 332, height: 312, fit: 'contain', events: [] },
  'vote-curtains': { ...phone, machine: 'exit_animation', events: ['curtains_closed', 'curtains_opened'] },
  'onboarding-04_-_loopy': { width: 332, height: 312, fit: 'contain', ...paged },
  ...Object.fromEntries(['slide_1_barbershop', 'slide_2_biplane', 'slide_3_one_gate', 'slide_1_north_star', 'slide_2_winter_night', 'slide_1_jar', 'slide_2_chicken', 'slide_3_alexander'].map((name) => [name, slide(2)])),
  slide_3_blindfold: slide(3),
  '2_4_0': slide(3),
  ...Object.fromEntries([0, 1, 2].flatMap((i) => [['', '#F6EDDF'], ['_dark', '#2D353E']].map(([scheme, color]) => [`rive_welcome_${i}${scheme}`, { height: 390, color, ...paged }]))),
};
