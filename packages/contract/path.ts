import { type Static, Type } from './schema.ts';
import { Story, UpcomingStory } from './story.ts';

export const PathChapterProgress = Type.Object({
  completed: Type.Boolean(),
  completed_slides: Type.Boolean(),
  last_slide: Type.Integer(),
});
export type PathChapterProgress = Static<typeof PathChapterProgress>;

/** `completed_chapters` is a flag here and a count in the path's own progress. */
export const PathStoryProgress = Type.Object({
  completed: Type.Boolean(),
  completed_chapters: Type.Boolean(),
  chapters: Type.Record(PathChapterProgress),
});
export type PathStoryProgress = Static<typeof PathStoryProgress>;

export const NextPathTask = Type.Object({
  is_upcoming_story: Type.Optional(Type.Boolean()),
  title: Type.String(),
  type: Type.String({ description: 'slides, quiz, boss_battle or cutscene' }),
});
export type NextPathTask = Static<typeof NextPathTask>;

export const PathProgress = Type.Object({
  started: Type.Boolean(),
  completed: Type.Boolean(),
  completed_stories: Type.Integer(),
  completed_chapters: Type.Integer(),
  total_stories: Type.Integer(),
  total_chapters: Type.Integer(),
  next_path_task: Type.Optional(Type.Nullable(NextPathTask)),
  stories: Type.Record(PathStoryProgress),
});
export type PathProgress = Static<typeof PathProgress>;

/** A learning path as the home feed and the store hold it. The feed may leave out what its cards can do without. */
export const Path = Type.Object({
  id: Type.Integer(),
  title: Type.String(),
  location: Type.Optional(Type.String()),
  time_period: Type.String(),
  description_html: Type.Optional(Type.String()),
  illustration_url: Type.Optional(Type.Nullable(Type.String())),
  illustration_blurhash: Type.Optional(Type.Nullable(Type.String())),
  has_upcoming_stories: Type.Optional(Type.Boolean()),
  my_progress: Type.Optional(PathProgress),
});
export type Path = Static<typeof Path>;

export const Cutscene = Type.Object({ id: Type.Integer(), title: Type.String(), video_url: Type.String() });
export type Cutscene = Static<typeof Cutscene>;

export const PathNode = Type.Object({
  id: Type.Integer(),
  type: Type.Union(Type.Literal('story'), Type.Literal('cutscene')),
  order: Type.Integer(),
  story_id: Type.Nullable(Type.Integer()),
  cutscene_id: Type.Nullable(Type.Integer()),
});
export type PathNode = Static<typeof PathNode>;

export const PathReply = Type.Object({
  path: Type.Object({
    ...Path.properties,
    my_progress: PathProgress,
    cutscenes: Type.Array(Cutscene),
    nodes: Type.Array(PathNode),
    stories: Type.Array(Story),
    upcoming_stories: Type.Optional(Type.Array(UpcomingStory)),
  }),
});
export type PathReply = Static<typeof PathReply>;
