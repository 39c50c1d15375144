import type { PathStoryProgress } from '@corvane/contract/path';

import { commonColor } from '@/theme/common-color';

import type { StoredPath } from './paths-slice';

const emptyStoryProgress: PathStoryProgress = {
  chapters: { 0: { completed: false, completed_slides: false, last_slide: 0 } },
  completed: false,
  completed_chapters: false,
};

/** Stands for a path that isn't stored. */
export const EMPTY_PATH = {
  id: -1,
  title: '',
  subtitle: '',
  description_html: '',
  location: '',
  time_period: '',
  illustration_url: null,
  illustration_blurhash: null,
  has_upcoming_stories: false,
  cardColor: [commonColor.white, commonColor.white],
  my_progress: {
    completed_stories: 0,
    completed_chapters: 0,
    next_path_task: { is_upcoming_story: false, title: '', type: 'slides' },
    total_stories: 0,
    total_chapters: 0,
    stories: { 0: emptyStoryProgress },
    started: false,
    completed: false,
  },
} satisfies StoredPath;
