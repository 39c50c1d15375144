/** The animations that come with the app. */
export const LOCAL_RIVE_ASSETS: Record<string, number> = {
  boss_battle_intro_8: require('../../../assets/rive/boss_battle_intro_8.riv'),
  boss_battle_red_story_cover: require('../../../assets/rive/boss_battle_red_story_cover.riv'),
  boss_battle_red_story_cover_3: require('../../../assets/rive/boss_battle_red_story_cover_3.riv'),
  early_access_cards: require('../../../assets/rive/early_access_cards.riv'),
  mp_versus_screen: require('../../../assets/rive/mp_versus_screen.riv'),
  onboarding_04_loopy: require('../../../assets/rive/onboarding-04_-_loopy.riv'),
  rive_welcome_0: require('../../../assets/rive/rive_welcome_0.riv'),
  rive_welcome_0_dark: require('../../../assets/rive/rive_welcome_0_dark.riv'),
  rive_welcome_1: require('../../../assets/rive/rive_welcome_1.riv'),
  rive_welcome_1_dark: require('../../../assets/rive/rive_welcome_1_dark.riv'),
  rive_welcome_2: require('../../../assets/rive/rive_welcome_2.riv'),
  rive_welcome_2_dark: require('../../../assets/rive/rive_welcome_2_dark.riv'),
};

export const getLocalRiveAsset = (name: string): number | undefined => LOCAL_RIVE_ASSETS[name];
