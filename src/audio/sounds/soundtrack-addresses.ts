import { APP_HOSTS } from '@/foundation/build/app-keys';

export const QUIZ_SOUNDTRACK_URL = `${APP_HOSTS.staticAddress}/app_assets/quiz_audio_background.mp3`;
export const BOSS_BATTLE_SOUNDTRACK_URL = `${APP_HOSTS.staticAddress}/app_assets/boss_battle_background.wav`;
