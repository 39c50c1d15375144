export { CardGrid, CardRow, Section } from './card-layouts';
export { CoreCornerCard } from './core-corner-card';
export { CoreDashedCard } from './core-dashed-card';
export { NumberedDataCard } from './numbered-data-card';
