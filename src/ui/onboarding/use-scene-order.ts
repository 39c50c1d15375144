import { useRef, useState } from 'react';

const DOUBLE_TAP_MS = 300;

/** The scene that a setup shows. The second tap of a double tap is no answer to the scene that the first one opened. */
export function useSceneOrder<Scene extends string>(findFirstScene: () => Scene) {
  const [currentScene, setCurrentScene] = useState(findFirstScene);
  const lastTurn = useRef(-Infinity);
  return {
    currentScene,
    moveTo(scene: Scene) {
      lastTurn.current = Date.now();
      setCurrentScene(scene);
    },
    /** Whether a press that is reported now counts. */
    takePress() {
      const isMeant = Math.abs(Date.now() - lastTurn.current) >= DOUBLE_TAP_MS; // the clock may have been set back
      if (isMeant) lastTurn.current = Date.now();
      return isMeant;
    },
  };
}
