import type { SoundSource } from '@corvane/platform/sound-player';

import { VIEW_OBJECT_CONTROLLER, type ViewObject } from '@/foundation/storage/view-object';

import { playSound } from './play-sound';
import { SOUND_FILES } from './sound-files';
import { StorySoundtrack } from './story-soundtrack';

type OnEnd = () => void;

/** All sound but the narration, at the volumes that the user has set. Nobody needs to wait for an effect. */
export class SoundsAndSoundtracks extends StorySoundtrack {
  private static instance: SoundsAndSoundtracks | undefined;
  private soundVolume = 0.4;

  static getInstance() {
    SoundsAndSoundtracks.instance ??= new SoundsAndSoundtracks();
    return SoundsAndSoundtracks.instance;
  }

  private constructor() {
    super();
    this.soundListener(VIEW_OBJECT_CONTROLLER.getObject());
    VIEW_OBJECT_CONTROLLER.addListener((viewObject) => this.soundListener(viewObject));
  }

  rewindAndPlaySound = (sound: SoundSource, onEnd?: OnEnd) => playSound(sound, this.soundVolume, onEnd);
  /** Heard even by those who have muted the effects. */
  playSoundWithVolume = (sound: SoundSource, volume: number, onEnd?: OnEnd) => playSound(sound, volume, onEnd);
  playCustomSound = this.playSoundWithVolume;

  playChapterStartSound = (onEnd?: OnEnd) => this.rewindAndPlaySound(SOUND_FILES.chapterStart, onEnd);
  playEnterUnlockCharacterSound = (volume = this.soundVolume) => playSound(SOUND_FILES.enterUnlockCharacter, volume);
  playMakeCorvaneSound = () => this.rewindAndPlaySound(SOUND_FILES.makeCorvane);
  playCharacterRewardSound = () => this.rewindAndPlaySound(SOUND_FILES.characterReward);
  playFlipCardWhooshSound = (volume = this.soundVolume) => playSound(SOUND_FILES.flipCardWhoosh, volume);
  playSlideChangeSound = () => this.rewindAndPlaySound(SOUND_FILES.slideChange);
  playSwipeCardTutorialSound = () => this.rewindAndPlaySound(SOUND_FILES.swipeCardTutorial);

  playQuizStartSound = () => this.rewindAndPlaySound(SOUND_FILES.quizStart);
  playQuizTapSound = () => this.rewindAndPlaySound(SOUND_FILES.quizTap);
  playQuizCorrectSound = () => this.rewindAndPlaySound(SOUND_FILES.quizCorrect);
  playQuizWrongSound = () => this.rewindAndPlaySound(SOUND_FILES.quizWrong);
  playOpponentQuizCorrectSound = () => this.rewindAndPlaySound(SOUND_FILES.opponentQuizCorrect);
  playQuizTimeUpSound = () => this.rewindAndPlaySound(SOUND_FILES.quizTimeUp);
  playQuizDoneSound = () => this.rewindAndPlaySound(SOUND_FILES.quizDone);
  playBossBattleVictorySound = () => this.rewindAndPlaySound(SOUND_FILES.bossBattleVictory);
  playBossBattleDefeatSound = () => this.rewindAndPlaySound(SOUND_FILES.bossBattleDefeat);

  playInkStampSound = () => this.rewindAndPlaySound(SOUND_FILES.inkStamp);
  playCastVoteSound = () => this.rewindAndPlaySound(SOUND_FILES.castVote);
  playCurtainCloseSound = () => this.rewindAndPlaySound(SOUND_FILES.curtainClose);
  playCurtainOpenSound = () => this.rewindAndPlaySound(SOUND_FILES.curtainOpen);
  playPathNodeCompletedSound = () => this.rewindAndPlaySound(SOUND_FILES.pathNodeCompleted);
  playPathAutoscrollWooshSound = () => this.rewindAndPlaySound(SOUND_FILES.pathAutoscrollWoosh);

  private soundListener({ storySoundtrackVolume, soundsVolume }: ViewObject) {
    this.changeSoundtrackVolume(storySoundtrackVolume);
    this.soundVolume = soundsVolume;
  }
}
