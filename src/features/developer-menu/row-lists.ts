/** The lists of the developer menu, for whoever shows one elsewhere. */
export { useDeveloperMenuNewActivitiesResponse, useMockedValues } from './tools/new-activity-mocks';
export { useDeveloperMenu } from './use-developer-menu';
