import type { PathPageData } from '../data/path-page-data';
import type { PathCharacter } from '../presses/use-node-press-handler';
import { PathDescriptionDrawer } from './path-description-drawer';
import { StoryCharacterBottomSheet } from './story-character-bottom-sheet';
import { UpcomingStoriesBottomSheet } from './upcoming-stories-bottom-sheet';

export type OpenSheet = 'description' | 'upcoming-stories' | PathCharacter;

type PathSheetsProps = { path: PathPageData; openSheet: OpenSheet | undefined; onClose: () => void };

/** Whatever the reader has opened over the path. */
export function PathSheets({ path, openSheet, onClose }: PathSheetsProps) {
  if (!openSheet) return null;
  if (openSheet === 'description') {
    return <PathDescriptionDrawer description={path.description_html} onClose={onClose} />;
  }
  if (openSheet === 'upcoming-stories') {
    return (
      <UpcomingStoriesBottomSheet
        upcomingStories={path.upcoming_stories}
        pathTitle={path.title}
        pathId={path.id}
        onClose={onClose}
      />
    );
  }
  return <StoryCharacterBottomSheet mainCharacter={openSheet} onClose={onClose} />;
}
