import type { Chapter } from '@corvane/contract/story';

export const sortChapters = (chapters: Chapter[]) => [...chapters].sort((one, other) => one.order - other.order);
