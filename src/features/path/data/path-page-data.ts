import type { Cutscene, PathNode, PathProgress, PathReply } from '@corvane/contract/path';
import type { Story, UpcomingStory } from '@corvane/contract/story';

/** A learning path as its page works on it. */
export type PathPageData = {
  id: number;
  title: string;
  location: string;
  timePeriod: string;
  description_html: string;
  illustration: string | null;
  has_upcoming_stories: boolean;
  cutscenes: Cutscene[];
  my_progress: PathProgress;
  path_nodes: PathNode[];
  stories: Story[];
  upcoming_stories: UpcomingStory[];
};

export function transformPathApiResponse(path: PathReply['path']): PathPageData {
  const { started, completed, next_path_task: task, stories, ...counts } = path.my_progress;
  return {
    id: path.id,
    title: path.title,
    location: path.location ?? '',
    timePeriod: path.time_period,
    description_html: path.description_html ?? '',
    illustration: path.illustration_url || null,
    has_upcoming_stories: path.has_upcoming_stories ?? false,
    cutscenes: path.cutscenes.map(({ id, title, video_url }) => ({ id, title, video_url })),
    my_progress: {
      started,
      completed,
      completed_chapters: counts.completed_chapters,
      completed_stories: counts.completed_stories,
      total_chapters: counts.total_chapters,
      total_stories: counts.total_stories,
      next_path_task: {
        is_upcoming_story: task?.is_upcoming_story ?? false,
        title: task?.title ?? '',
        type: task?.type ?? 'slides',
      },
      stories,
    },
    path_nodes: path.nodes.map(({ id, story_id, order, type, cutscene_id }) => ({
      id,
      story_id,
      order,
      type,
      cutscene_id,
    })),
    stories: path.stories,
    upcoming_stories: path.upcoming_stories ?? [],
  };
}
