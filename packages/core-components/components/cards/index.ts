export { CardGrid, CardRow, Section } from './card-layouts';
export { ContentCard } from './content-card';
export { CoreCornerCard } from './core-corner-card';
export { CoreDashedCard } from './core-dashed-card';
export { CORE_REVIEW_CARD_WIDTH_RATIO, CoreReviewCard } from './core-review-card';
export { ElevatedCard } from './elevated-card';
export { NumberedDataCard } from './numbered-data-card';
