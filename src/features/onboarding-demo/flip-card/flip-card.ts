/** The card with two faces, for the screens that use it. */
export * from './flip-card-constants';
export { CustomFlipCard } from './custom-flip-card';
export { FlipCardButton } from './flip-card-button';
export { useFlipCardContext } from './flip-card-context';
export { FlipCardBack, FlipCardFront } from './flip-card-faces';
export { FlipCardProvider } from './flip-card-provider';
