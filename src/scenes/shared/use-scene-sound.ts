import type { Slide } from '@corvane/contract/slide';
import { useEffect, useEffectEvent } from 'react';

import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session } from '@/audio/narration/narration-session';
import type { SceneAudioController } from '@/audio/scene/scene-audio-controller';
import { isSoundMuted } from '@/audio/sound-volume';
import { BOSS_BATTLE_SOUNDTRACK_URL, QUIZ_SOUNDTRACK_URL } from '@/audio/sounds/soundtrack-addresses';
import { SoundsAndSoundtracks } from '@/audio/sounds/sounds-and-soundtracks';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';

import type { SceneFlow } from './scene-flow';
import type { CurrentScene, StoryScene } from './story-scene';

type SceneSoundOptions = Pick<SceneFlow, 'story' | 'currentChapter' | 'pathData'> & {
  controller: SceneAudioController;
  currentScene: CurrentScene;
  previousScene?: StoryScene;
};

/** Every scene begins in its own silence or with its own soundtrack. */
export function useSceneSound({ controller, currentScene, previousScene, ...flow }: SceneSoundOptions) {
  const enterScene = useEffectEvent(({ scene, initialSlide = 0 }: CurrentScene) => {
    const { soundtrack_url } = flow.story;
    const { isFromPath = false } = flow.pathData ?? {};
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
        if (!isFromPath) void SoundsAndSoundtracks.getInstance().playChapterStartSound();
        playSoundtrack(soundtrack_url, { forceSwitch: previousScene === 'continue-next-chapter' });
        break;
      case 'slides':
        playSoundtrack(soundtrack_url, {
          isSilenced: isFilm(flow.currentChapter.slides?.[initialSlide], isFromPath),
        });
        break;
      case 'quizzes-intro':
        controller.resetNarration();
        playSoundtrack(QUIZ_SOUNDTRACK_URL, { forceSwitch: true });
        break;
      case 'quizzes':
        // The end of a narration also gives the phone's silent switch a say again, and the music would stop.
        if (session.getCurrentTrackObject()) controller.resetNarration();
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

/** A story's music goes on under an illustrated film, a path's waits for the next slide. */
const isFilm = (slide: Slide | undefined, isFromPath: boolean) =>
  slide?.type === 'video' || (isFromPath && slide?.type === 'illustration-video');

function allowNarration(controller: SceneAudioController, scene: StoryScene) {
  controller.voicedNarrationsEnabled = true;
  // The slides decide for themselves.
  if (scene !== 'slides') controller.shouldResumeNarrationOnForeground = scene === 'chapter-introduction';
}
