import type { Recommendation } from '@corvane/contract/recommendation';

/** A book of the programme that the sister apps share. Its picture lies in the static folder. */
const ARGONAUTICA: Recommendation = {
  title: 'Argonautica',
  subtitle: 'Apollonius of Rhodes',
  description_html: '<p>The voyage, told by a librarian. His hero <b>lies awake at night</b>.</p>',
  image: 'solvexa/argonautica.webp',
  app: 'brenvik',
  cta_url: 'https://links.brenvik.example/install?source-app=corvane&location=meldra-mid-content',
  collection_title: 'The Solvexa',
};

/** Only the first chapter of Jason's story leads to a sister app. */
export const findRecommendation = (storyId: number, chapterId: number) =>
  storyId === 142 && chapterId === 1421 ? ARGONAUTICA : undefined;
