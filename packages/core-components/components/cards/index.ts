export { CardGrid, CardRow, Section } from './card-layouts';
export { ContentCard } from './content-card';
export { CoreCornerCard } from './core-corner-card';
export { CoreDashedCard } from './core-dashed-card';
export { ElevatedCard } from './elevated-card';
export { NumberedDataCard } from './numbered-data-card';
