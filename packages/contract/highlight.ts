import { type Static, Type } from './schema.ts';

const text = Type.Optional(Type.String());

/** A short film of one moment of a story. Without `video_url` it can't be played yet. */
export const Highlight = Type.Object({
  id: Type.Union(Type.Integer(), Type.String()),
  video_id: Type.String({ description: "the film's id at the video service" }),
  story_id: Type.Integer(),
  title: Type.String(),
  description: Type.String(),
  video_url: text,
  thumbnail_url: text,
  captions_url: text,
  character_image_url: text,
});
export type Highlight = Static<typeof Highlight>;

/** The first page's `seed`, sent with the others, keeps their order. `next` is there while more pages are. */
export const HighlightsReply = Type.Object({
  highlights: Type.Array(Highlight),
  meta: Type.Object({ seed: Type.Union(Type.String(), Type.Number()), next: text }),
});
export type HighlightsReply = Static<typeof HighlightsReply>;
