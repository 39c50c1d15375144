import type { PathProgress } from '@corvane/contract/path';
import { useState } from 'react';

import { useIsPageCovered } from '@/ui/use-is-page-covered';

/** While another page covers the path, or a node is still to be marked, the nodes stay as the reader last saw them. */
export function useShownProgress(progress: PathProgress, isCheckDue: boolean) {
  const isHeld = useIsPageCovered() || isCheckDue;
  const [shown, setShown] = useState(progress);
  if (!isHeld && shown !== progress) setShown(progress);
  return shown;
}
