export { CoreHtmlRenderer } from './core-html-renderer';
export { HeaderTextGroup } from './header-text-group';
export { ImageSubtitle } from './image-subtitle';
export { ImageText } from './image-text';
