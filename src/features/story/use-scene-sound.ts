import type { Chapter, Story } from '@corvane/contract/story';
import { useEffect, useEffectEvent } from 'react';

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
    const playSoundtrack = (url = '', { forceSwitch = false, isSilenced = false } = {}) => {
      const isMuted = isSilenced || isSoundMuted(VIEW_OBJECT_CONTROLLER.getObject().storySoundtrackVolume);
      if (url) controller.setSoundtrack({ url, isMuted, forceSwitch });
    };

    switch (scene) {
      case 'story-info':
      case 'continue-next-chapter':
        controller.silence();
        break;
      case 'chapter-introduction':
        void SoundsAndSoundtracks.getInstance().playChapterStartSound();
        playSoundtrack(story.soundtrack_url, { forceSwitch: previousScene === 'continue-next-chapter' });
        break;
      case 'slides':
        playSoundtrack(story.soundtrack_url, { isSilenced: currentChapter.slides?.[initialSlide]?.type === 'video' });
        break;
      case 'quizzes-intro':
        controller.resetNarration();
        playSoundtrack(QUIZ_SOUNDTRACK_URL, { forceSwitch: true });
        break;
      case 'quizzes':
        controller.resetNarration();
        break;
      case 'chapter-finish':
        controller.stopSoundtrack();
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
