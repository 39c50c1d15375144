import { ScenePage } from '@/scenes/scene-page';
import { SceneView } from '@/scenes/scene-view';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';

import type { PathPageData } from '../data/path-page-data';
import { usePathFlowContext } from './path-flow-context';
import { PathFlowProvider } from './path-flow-provider';
import type { PathNodePageProps } from './use-node-run';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.PathNodePage': PathNodePageProps;
  }
}

/** Plays one node of a learning path, and closes after its last scene. */
export function PathNodePageWrapper(props: PathNodePageProps) {
  const path: PathPageData | undefined = props.path;
  useCloseIfForgotten(path);
  return (
    path && (
      <PathFlowProvider {...props}>
        <PathNodePage />
      </PathFlowProvider>
    )
  );
}

function PathNodePage() {
  const flow = usePathFlowContext();
  return (
    <ScenePage testID="bv.PathNodePage" currentScene={flow.currentScene} soundSettingsHudRef={flow.soundSettingsHudRef}>
      <SceneView scene={flow.currentScene} flow={flow} />
    </ScenePage>
  );
}
