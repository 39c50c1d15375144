import type { Highlight as ApiHighlight } from '@corvane/contract/highlight';

/** A short film of one moment of a story. */
export type Highlight = {
  id: string;
  videoId: string;
  storyId: number;
  title: string;
  description: string;
  /** Empty when there is nothing to play. */
  url: string;
  thumbnailUrl: string | undefined;
  captionsUrl: string | undefined;
  characterImageUrl: string | undefined;
};

export const normalizeHighlight = (highlight: ApiHighlight): Highlight => ({
  id: String(highlight.id),
  videoId: highlight.video_id,
  storyId: highlight.story_id,
  title: highlight.title,
  description: highlight.description,
  url: highlight.video_url ?? '',
  thumbnailUrl: highlight.thumbnail_url,
  captionsUrl: highlight.captions_url,
  characterImageUrl: highlight.character_image_url,
});
