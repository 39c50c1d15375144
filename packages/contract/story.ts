import { Character } from './character.ts';
import { Quiz } from './quiz.ts';
import { type Static, Type } from './schema.ts';
import { Slide } from './slide.ts';

export { Character, Quiz, Slide };

/** Times are ISO 8601 texts, or empty. */
export const ChapterProgress = Type.Object({
  completed: Type.Boolean({ description: 'the quizzes were passed' }),
  completed_slides: Type.Boolean(),
  completed_at: Type.String(),
  last_read: Type.String(),
  last_slide: Type.Integer(),
});
export type ChapterProgress = Static<typeof ChapterProgress>;

export const StoryProgress = Type.Object({
  completed: Type.Boolean(),
  completed_at: Type.String(),
  last_read: Type.String(),
  chapters: Type.Optional(Type.Nullable(Type.Record(ChapterProgress))),
});
export type StoryProgress = Static<typeof StoryProgress>;

export const Chapter = Type.Object({
  id: Type.Integer(),
  order: Type.Integer({ description: 'from 0, without gaps' }),
  title: Type.String(),
  image_url: Type.String(),
  image_blurhash: Type.Optional(Type.String()),
  card_color: Type.Optional(Type.String({ description: 'six hex digits without "#"' })),
  total_slides: Type.Integer(),
  introduction: Type.Optional(Type.Object({ texts: Type.Array(Type.String()) })),
  introduction_video_url: Type.Optional(Type.String()),
  slides: Type.Optional(Type.Array(Slide)),
  quizzes: Type.Optional(Type.Array(Quiz)),
});
export type Chapter = Static<typeof Chapter>;

const cover = {
  id: Type.Integer(),
  title: Type.String(),
  subtitle: Type.String(),
  image_url: Type.String(),
  image_blurhash: Type.Optional(Type.String()),
};

const told = {
  ...cover,
  time_period: Type.String(),
  location: Type.String(),
  description_html: Type.String(),
  status: Type.Optional(Type.Integer({ description: '0 draft, 1 published, 2 early access' })),
  main_character: Type.Optional(Type.Nullable(Character)),
  featured_characters: Type.Optional(Type.Array(Character)),
};

/** `my_progress` is there once the reader has started the story, and only then. */
export const Story = Type.Object({
  ...told,
  soundtrack_url: Type.Optional(Type.String()),
  chapters: Type.Array(Chapter),
  my_rating: Type.Optional(Type.Nullable(Type.Object({ rating: Type.Integer() }))),
  my_progress: Type.Optional(Type.Nullable(StoryProgress)),
});
export type Story = Static<typeof Story>;

const optionalText = Type.Optional(Type.String());

/** Announced, perhaps with little more than a title and a date. */
export const UpcomingStory = Type.Object({
  ...told,
  title: optionalText,
  subtitle: optionalText,
  image_url: optionalText,
  time_period: optionalText,
  location: optionalText,
  description_html: optionalText,
  release_date: Type.Optional(Type.Nullable(Type.String({ description: 'a date, or empty' }))),
});
export type UpcomingStory = Static<typeof UpcomingStory>;

export const Collection = Type.Object({
  ...cover,
  card_color: Type.Optional(Type.String({ description: 'six hex digits without "#"' })),
  stories: Type.Array(Story),
});
export type Collection = Static<typeof Collection>;

export const StoryReply = Type.Object({ story: Story });
export type StoryReply = Static<typeof StoryReply>;

export const StoriesReply = Type.Object({ stories: Type.Array(Story) });
export type StoriesReply = Static<typeof StoriesReply>;

export const StorySearchReply = Type.Object({
  objects: Type.Array(Story),
  meta: Type.Object({ next: Type.Optional(Type.Nullable(Type.String())) }),
});
export type StorySearchReply = Static<typeof StorySearchReply>;

export const QuizzesReply = Type.Object({ quizzes: Type.Array(Quiz) });
export type QuizzesReply = Static<typeof QuizzesReply>;

/** Either the slide being left, or the chapter's passed quizzes. */
export const ChapterProgressBody = Type.Object({
  slide: Type.Optional(Type.Integer({ minimum: 0 })),
  finish_quiz: Type.Optional(Type.Boolean()),
  path_id: Type.Optional(Type.Integer()),
});
export type ChapterProgressBody = Static<typeof ChapterProgressBody>;

export const BossBattleResultBody = Type.Object({
  has_won: Type.Boolean(),
  path_id: Type.Optional(Type.Integer()),
});
export type BossBattleResultBody = Static<typeof BossBattleResultBody>;

export const RatingBody = Type.Object({
  rating: Type.Integer({ minimum: 1, maximum: 5 }),
  labels: Type.Optional(Type.Array(Type.String())),
  additional_comments: Type.Optional(Type.String()),
});
export type RatingBody = Static<typeof RatingBody>;
