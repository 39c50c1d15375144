import { SceneStandIn } from '@/scenes/stand-ins/scene-stand-in';

import { useStoryContext } from '../story-context';

/** Stand-in: the way from a story's last chapter into its boss battle. */
export function BossNextScene() {
  const { moveToNextScene, goBack } = useStoryContext();
  return <SceneStandIn title="The battle is next" actions={{ Start: moveToNextScene, Later: goBack }} />;
}
