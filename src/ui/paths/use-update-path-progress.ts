import type { Path } from '@corvane/contract/path';
import { useIsFocused } from 'expo-router';
import { useMemo, useState } from 'react';

import { useAppSelector } from '@/store/hooks';
import { selectAllPaths } from '@/store/paths/path-selectors';
import type { StoredPath } from '@/store/paths/paths-slice';

/** The section with what was done on the path pages since it came. It only changes while the reader sees it. */
export function useUpdatePathProgress<Section extends { objects: Path[] }>(section: Section) {
  const paths = useAppSelector(selectAllPaths);
  const isFocused = useIsFocused();
  const [held, setHeld] = useState({ section, paths });
  if (isFocused && (held.section !== section || held.paths !== paths)) setHeld({ section, paths });
  const updatedSection = useMemo(() => updatePathProgress(held.section, held.paths), [held]);
  return { updatedSection };
}

/** Paths that are done go to the end. */
function updatePathProgress<Section extends { objects: Path[] }>(section: Section, stored: StoredPath[]): Section {
  const storedById = new Map(stored.map((path) => [path.id, path]));
  const objects = section.objects.map((path) => ({
    ...path,
    my_progress: storedById.get(path.id)?.my_progress ?? path.my_progress,
  }));
  const isDone = ({ id, my_progress }: Path) =>
    storedById.has(id) && my_progress !== undefined && my_progress.completed_chapters >= my_progress.total_chapters;
  return { ...section, objects: [...objects.filter((path) => !isDone(path)), ...objects.filter(isDone)] };
}
