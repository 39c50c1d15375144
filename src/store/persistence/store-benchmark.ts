import { read } from '@corvane/contract/read';
import { StoriesReply, type Story } from '@corvane/contract/story';
import type { TextFiles } from '@corvane/platform/text-files-types';

import { createPersistentStore } from './persistent-store';
import { completeChapterSlideAction, fetchAllStoriesAction } from '../stories/stories-slice';
import { EMPTY_STORY, selectStoryById } from '../stories/story-selectors';

const SELECTIONS = 100_000;

/** How a store of whole stories behaves. Times are in milliseconds. */
export async function measureStore(files: TextFiles, storyCount = 500) {
  const stories = Array.from({ length: storyCount }, (_, index) => createFullStory(index + 1));
  const [readReply] = time(() => read(StoriesReply, { stories }));

  const { store, persistor } = createPersistentStore(files);
  await untilRead(persistor);
  const [takeStories] = time(() => store.dispatch(fetchAllStoriesAction({ stories })));
  const saveAll = await longestTurn(() => persistor.flush());

  store.dispatch(completeChapterSlideAction({ storyId: 7, chapterId: 700, slideIndex: 1 }));
  const saveOneChange = await longestTurn(() => persistor.flush());

  const selectStory = selectStoryById(storyCount);
  const [selections] = time(() => {
    for (let count = 0; count < SELECTIONS; count++) selectStory(store.getState());
  });

  const start = Date.now();
  await untilRead(createPersistentStore(files).persistor);
  return {
    readReply,
    takeStories,
    longestTurnWhileSavingAll: saveAll,
    longestTurnWhileSavingOneChange: saveOneChange,
    microsecondsPerSelection: (selections * 1000) / SELECTIONS,
    readBack: Date.now() - start,
  };
}

function time<Result>(work: () => Result): [milliseconds: number, result: Result] {
  const start = Date.now();
  const result = work();
  return [Date.now() - start, result];
}

/** The longest time for which nothing else, such as drawing a frame, could run. */
async function longestTurn(work: () => Promise<unknown>) {
  let longest = 0;
  let last = Date.now();
  let isDone = false;
  const watch = () => {
    longest = Math.max(longest, Date.now() - last);
    last = Date.now();
    if (!isDone) setTimeout(watch, 0);
  };
  setTimeout(watch, 0);
  await work();
  isDone = true;
  watch();
  return longest;
}

const untilRead = ({ getState, subscribe }: ReturnType<typeof createPersistentStore>['persistor']) =>
  new Promise<void>((resolve) => {
    const stop = subscribe(() => {
      if (!getState().bootstrapped) return;
      stop();
      resolve();
    });
  });

/** About as long as a real one: 30 KB. */
function createFullStory(id: number): Story {
  const text = 'In those days the harbour was full of ships, and nobody thought of war. '.repeat(5);
  const chapters = Array.from({ length: 5 }, (_, order) => ({
    id: id * 100 + order,
    order,
    title: `Chapter ${order}`,
    image_url: '',
    total_slides: 10,
    slides: Array.from({ length: 10 }, (__, index) => ({
      id: id * 10_000 + order * 100 + index,
      type: 'illustration' as const,
      data: { contents: [{ title: `Slide ${index}`, description_html: text }] },
    })),
    quizzes: Array.from({ length: 4 }, (__, index) => ({
      id: id * 10_000 + order * 100 + index,
      title: text,
      type: 'true-false' as const,
      data: { is_true: true },
    })),
  }));
  return { ...EMPTY_STORY, id, my_progress: undefined, chapters };
}
