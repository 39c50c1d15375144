import { LINK_HOSTS } from '@corvane/core-components/cross-app/link-hosts';
import { QUILLOTTA_APP_CONFIG } from '@corvane/core-components/cross-app/quillotta-apps';
import type { Recommendation } from '@corvane/contract/recommendation';

const [book] = QUILLOTTA_APP_CONFIG.brenvik.contentItems;

/** What the end of a chapter may show while the campaign runs, without its server. */
export const SAMPLE_RECOMMENDATION: Recommendation = {
  title: book.title,
  subtitle: 'Marcus Aurelius',
  description_html:
    '<p>An emperor wrote these notes to himself, in a tent. Keep his ideas with <b>Brenvik</b>, a few minutes a day.</p>',
  image: book.imageUrl,
  app: 'brenvik',
  collection_title: 'The Solvexa Collection',
  cta_url: `https://${LINK_HOSTS.brenvik}/install?source-app=corvane&location=meldra-mid-content`,
};
