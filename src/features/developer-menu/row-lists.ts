/** The lists of the developer menu, for whoever shows one elsewhere. */
export { useDeveloperMenuCelebrations } from './lists/celebrations-list';
export { useDeveloperMenuExperiments } from './lists/experiments-list';
export { useDeveloperMenuTemplates } from './lists/templates-list';
export { useDeveloperMenuTestPages } from './lists/test-pages-list';
export { useDeveloperMenuNewActivitiesResponse, useMockedValues } from './tools/new-activity-mocks';
export { useDeveloperMenu } from './use-developer-menu';
