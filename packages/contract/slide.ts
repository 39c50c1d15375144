import { type Static, Type } from './schema.ts';

const common = {
  id: Type.Integer(),
  narration_url: Type.Optional(Type.String()),
  animation_url: Type.Optional(Type.String()),
  image_url: Type.Optional(Type.String()),
  image_color: Type.Optional(Type.String({ description: 'six hex digits without "#"' })),
};

export const DeepDive = Type.Object({
  title: Type.String(),
  description_html: Type.String(),
  narration_url: Type.Optional(Type.String()),
});
export type DeepDive = Static<typeof DeepDive>;

export const SlideContent = Type.Object({
  title: Type.String(),
  description_html: Type.String(),
  deep_dive: Type.Optional(Type.Nullable(DeepDive)),
});
export type SlideContent = Static<typeof SlideContent>;

const contents = Type.Object({ contents: Type.Array(SlideContent, { minItems: 1 }) });

export const IllustrationSlide = Type.Object({ ...common, type: Type.Literal('illustration'), data: contents });
export type IllustrationSlide = Static<typeof IllustrationSlide>;

export const IllustrationVideoSlide = Type.Object({
  ...common,
  type: Type.Literal('illustration-video'),
  illustration_video_url: Type.Optional(Type.String()),
  data: contents,
});
export type IllustrationVideoSlide = Static<typeof IllustrationVideoSlide>;

export const VideoSlide = Type.Object({
  ...common,
  type: Type.Literal('video'),
  video_url: Type.Optional(Type.String()),
  captions_url: Type.Optional(Type.String({ description: 'WebVTT' })),
});
export type VideoSlide = Static<typeof VideoSlide>;

export const BinaryChoiceAnswer = Type.Object({
  title: Type.String(),
  pre_description: Type.Optional(Type.String()),
  post_description: Type.String(),
});
export type BinaryChoiceAnswer = Static<typeof BinaryChoiceAnswer>;

export const BinaryChoiceSlideData = Type.Object({
  title: Type.String(),
  description: Type.Optional(Type.String()),
  answers: Type.Array(BinaryChoiceAnswer, { minItems: 2, maxItems: 2 }),
});
export type BinaryChoiceSlideData = Static<typeof BinaryChoiceSlideData>;

export const BinaryChoiceSlide = Type.Object({
  ...common,
  type: Type.Literal('binary-choice'),
  data: BinaryChoiceSlideData,
});
export type BinaryChoiceSlide = Static<typeof BinaryChoiceSlide>;

export const PollAnswer = Type.Object({
  title: Type.String(),
  vote_percentage: Type.Number({ minimum: 0, maximum: 100 }),
});
export type PollAnswer = Static<typeof PollAnswer>;

export const PollSlideData = Type.Object({
  title: Type.String(),
  description: Type.Optional(Type.String()),
  answers: Type.Array(PollAnswer),
});
export type PollSlideData = Static<typeof PollSlideData>;

export const PollSlide = Type.Object({ ...common, type: Type.Literal('poll'), data: PollSlideData });
export type PollSlide = Static<typeof PollSlide>;

export const RecapItem = Type.Object({ description_html: Type.String(), image_url: Type.Optional(Type.String()) });
export type RecapItem = Static<typeof RecapItem>;

export const RecapSlideData = Type.Object({ items: Type.Array(RecapItem) });
export type RecapSlideData = Static<typeof RecapSlideData>;

export const RecapSlide = Type.Object({ ...common, type: Type.Literal('recap'), data: RecapSlideData });
export type RecapSlide = Static<typeof RecapSlide>;

/** A later server may send other kinds: a `switch` over `type` needs its `default`. */
export const Slide = Type.Union(
  IllustrationSlide,
  IllustrationVideoSlide,
  VideoSlide,
  BinaryChoiceSlide,
  PollSlide,
  RecapSlide,
);
export type Slide = Static<typeof Slide>;
export type SlideType = Slide['type'];
