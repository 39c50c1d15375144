import type { Chapter, Story } from '@corvane/contract/story';
import { useEffect, useEffectEvent } from 'react';

import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as narrationSession } from '@/audio/narration/narration-session';
import type { SceneAudioController } from '@/audio/scene/scene-audio-controller';
import { isSoundMuted } from '@/audio/sound-volume';
import { BOSS_BATTLE_SOUNDTRACK_URL, QUIZ_SOUNDTRACK_URL } from '@/audio/sounds/soundtrack-addresses';
import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';

import type { CurrentScene, StoryScene } from '@/scenes/shared/story-scene';

type SceneSoundOptions = {
  controller: SceneAudioController;
  story: Story;
  currentChapter: Chapter;
  currentScene: CurrentScene;
  previousScene?: StoryScene;
};

/** Every scene begins in its own silence or with its own soundtrack. */
export function useSceneSound({ controller, story, currentChapter, currentScene, previousScene }: SceneSoundOptions) {
  const enterScene = useEffectEvent(({ scene, initialSlide = 0 }: CurrentScene) => {
    const sounds = SoundsAndSoundtracks.getInstance();
    const playSoundtrack = (url = '', { forceSwitch = false, isSilenced = false } = {}) => {
      const isMuted = isSilenced || isSoundMuted(VIEW_OBJECT_CONTROLLER.getObject().storySoundtrackVolume);
      if (url) controller.setSoundtrack({ url, isMuted, forceSwitch });
    };
    const endNarration = () => {
      controller.pauseNarration();
      controller.resetNarration();
    };

    switch (scene) {
      case 'story-info':
        controller.stopSoundtrack();
        endNarration();
        sounds.pauseStorySoundtrack();
        void sounds.stopStorySoundtrack(0);
        endForeignNarration();
        break;
      case 'chapter-introduction':
        void sounds.playChapterStartSound();
        playSoundtrack(story.soundtrack_url, { forceSwitch: previousScene === 'continue-next-chapter' });
        break;
      case 'slides':
        playSoundtrack(story.soundtrack_url, { isSilenced: currentChapter.slides?.[initialSlide]?.type === 'video' });
        break;
      case 'quizzes-intro':
        endNarration();
        playSoundtrack(QUIZ_SOUNDTRACK_URL, { forceSwitch: true });
        break;
      case 'quizzes':
        endNarration();
        break;
      case 'chapter-finish':
        controller.stopSoundtrack();
        void sounds.stopStorySoundtrack();
        break;
      case 'continue-next-chapter':
        endNarration();
        controller.stopSoundtrack();
        void sounds.stopStorySoundtrack();
        break;
      case 'boss-battle-intro':
        playSoundtrack(BOSS_BATTLE_SOUNDTRACK_URL, { forceSwitch: true });
        break;
      default:
    }
  });
  useEffect(() => enterScene(currentScene), [currentScene]);

  const { scene } = currentScene;
  useEffect(() => allowNarration(controller, scene), [controller, scene]);
}

function allowNarration(controller: SceneAudioController, scene: StoryScene) {
  controller.voicedNarrationsEnabled = true;
  // The slides decide for themselves.
  if (scene !== 'slides') controller.shouldResumeNarrationOnForeground = scene === 'chapter-introduction';
}

/** Also what another page may have left in the player. */
function endForeignNarration() {
  if (!narrationSession.getCurrentTrackObject()) return;
  narrationSession.pause();
  narrationSession.resetPlayer();
}
