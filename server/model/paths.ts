import type { NextPathTask, Path, PathProgress, PathReply } from '@corvane/contract/path';
import type { Story } from '@corvane/contract/story';

import { findContent } from './catalogue.ts';
import type { FeedPath } from './content-files.ts';
import { personalise, readProgress } from './reading.ts';
import { orNotFound } from './refusal.ts';
import type { World } from './world.ts';

/** A path as the home feed shows it. */
export function describePath(world: World, path: FeedPath | undefined, userId?: number): Path | undefined {
  if (!path) return undefined;
  const { cutscenes: _cutscenes, nodes: _nodes, upcoming_stories = [], ...texts } = path;
  const has_upcoming_stories = upcoming_stories.length > 0;
  return { ...texts, has_upcoming_stories, my_progress: readPathProgress(world, path, userId) };
}

/** A path with everything that its page needs. */
export function readPath(world: World, id: number, userId: number): PathReply {
  const path = orNotFound(findContent(world.sql, 'path', id));
  return {
    path: {
      ...path,
      has_upcoming_stories: Boolean(path.upcoming_stories?.length),
      my_progress: readPathProgress(world, path, userId),
      stories: findStories(world, path).map(personalise(world, userId)),
      upcoming_stories: path.upcoming_stories?.flatMap(
        (story) => findContent(world.sql, 'upcoming_story', story) ?? [],
      ),
    },
  };
}

type Mark = 'started' | 'completed';

export function markPath(world: World, userId: number, pathId: number, mark: Mark) {
  const { id } = orNotFound(findContent(world.sql, 'path', pathId));
  world.sql.run`insert or ignore into path_marks values (${userId}, ${id}, ${mark})`;
}

function findStories({ sql }: World, { nodes }: FeedPath): Story[] {
  const ids = new Set(nodes.flatMap(({ story_id }) => story_id ?? []));
  return [...ids].flatMap((id) => findContent(sql, 'story', id) ?? []);
}

/** What was read outside the path counts too. Only its start and its end are the path's own. */
function readPathProgress(world: World, path: FeedPath, userId = 0): PathProgress {
  const stories = findStories(world, path);
  const read = readProgress(world, userId);
  const marks = world.sql.all<{ mark: Mark }>`select mark from path_marks
    where user_id = ${userId} and path_id = ${path.id}`;
  const has = (wanted: Mark) => marks.some(({ mark }) => mark === wanted);
  const progress: PathProgress = {
    started: has('started'),
    completed: has('completed'),
    completed_stories: 0,
    completed_chapters: 0,
    total_stories: stories.length,
    total_chapters: 0,
    stories: {},
  };
  for (const { id, chapters } of stories) {
    const { completed = false, chapters: readChapters = {} } = read.get(id) ?? {};
    const finished = chapters.filter((chapter) => readChapters[chapter.id]?.completed).length;
    progress.total_chapters += chapters.length;
    progress.completed_chapters += finished;
    progress.completed_stories += completed ? 1 : 0;
    const completed_chapters = finished === chapters.length;
    if (read.has(id)) progress.stories[id] = { completed, completed_chapters, chapters: readChapters };
  }
  return { ...progress, next_path_task: findNextTask(path, stories, progress) };
}

/** A finished path keeps its last task: its card draws that one's icon. */
function findNextTask(path: FeedPath, stories: Story[], progress: PathProgress): NextPathTask | undefined {
  const tasks: (NextPathTask & { isDone: boolean | undefined })[] = stories.flatMap(({ id, title, chapters }) => {
    const story = progress.stories[id];
    const steps = chapters.flatMap((chapter) => [
      { title, type: 'slides', isDone: story?.chapters[chapter.id]?.completed_slides },
      { title, type: 'quiz', isDone: story?.chapters[chapter.id]?.completed },
    ]);
    return [...steps, { title, type: 'boss_battle', isDone: story?.completed }];
  });
  const titleOf = (node?: FeedPath['nodes'][number]) =>
    path.cutscenes.find(({ id }) => id === node?.cutscene_id)?.title;
  const opening = titleOf(path.nodes[0]);
  // With more stories to come a path has no end yet.
  const ending = path.upcoming_stories?.length ? undefined : titleOf(path.nodes.at(-1));
  if (opening) tasks.unshift({ title: opening, type: 'cutscene', isDone: progress.started });
  if (ending) tasks.push({ title: ending, type: 'cutscene', isDone: progress.completed });
  const next = tasks.find(({ isDone }) => !isDone) ?? tasks.at(-1);
  return next && { title: next.title, type: next.type };
}
