export { SectionTitleGroup } from './section-title-group';
