import { TOPICS_BY_CATEGORY } from './content/topics';

/** Topics and categories together, before the reader can go on. */
export const FEWEST_TOPICS = 3;

type TopicSelectionOptions = {
  /** A category then adds its topics whether or not they have been chosen one by one. */
  repeatsTopics?: boolean;
};

/** Chooses a topic or a whole category, or lets it go. A category takes its topics with it either way. */
export function toggleTopic(selected: string[], id: string, { repeatsTopics = false }: TopicSelectionOptions = {}) {
  const topics = TOPICS_BY_CATEGORY[id] ?? [];
  if (selected.includes(id)) return selected.filter((other) => other !== id && !topics.includes(other));
  return [...selected, id, ...topics.filter((topic) => repeatsTopics || !selected.includes(topic))];
}
