/*
 * Turns a recommendation from the contract's field names into the ones the page uses, and settles
 * which HTML stands as its description.
 */
import type { Recommendation } from '@corvane/contract/recommendation';

/** What a sister app has on the same subject. */
export type RecommendationContent = {
  title: string;
  subtitle: string;
  /** Empty where the subtitle says it all. */
  descriptionHtml: string;
  image: string;
  app: string;
  ctaUrl: string;
  collectionTitle?: string;
};

export const toRecommendationContent = (recommendation?: Recommendation): RecommendationContent | undefined =>
  recommendation && {
    title: recommendation.title,
    subtitle: recommendation.subtitle,
    descriptionHtml: recommendation.description_html,
    image: recommendation.image,
    app: recommendation.app,
    ctaUrl: recommendation.cta_url,
    collectionTitle: recommendation.collection_title,
  };

/**
 * An empty description gives way to the subtitle, which is plain text and so escaped. Ampersands
 * go first: the other way round, the one in a fresh &lt; would be escaped again.
 */
export const getDescriptionHtml = ({ descriptionHtml, subtitle }: RecommendationContent) =>
  descriptionHtml || `<p>${subtitle.replaceAll('&', '&amp;').replaceAll('<', '&lt;')}</p>`;
