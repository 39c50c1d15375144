/** Topics as the request for the followed ones takes them. */
export const stringsToTopicData = (ids: string[]) => ids.map((name) => ({ name }));
