type ReadChapter = { storyId?: number; chapterId?: number };

/** Stand-in: the programme with the sister apps recommends nothing until it is built. */
export const showCrossAppRecommendation = async (_chapter: ReadChapter) => false;
