import { read } from '@corvane/contract/read';
import { type Static, Type } from '@corvane/contract/schema';

import { getStorageValue, setStorageValue } from '@/foundation/storage/storage';

const ReadingReport = Type.Object({
  storyId: Type.Integer(),
  chapterId: Type.Integer(),
  /** Of the learning path in which the story was opened. */
  pathId: Type.Optional(Type.Integer()),
  /** The slide that was left. Without one, the chapter is done. */
  slideIndex: Type.Optional(Type.Integer()),
});
export type ReadingReport = Static<typeof ReadingReport>;

/**
 * The newest report of each chapter until the server has taken it: whoever reads in a tunnel, or closes the app there,
 * doesn't have to begin again.
 */
export function getOpenReports(): ReadingReport[] {
  try {
    return read(Type.Array(ReadingReport), JSON.parse(getStorageValue('open_reading_reports') ?? '[]'));
  } catch {
    return []; // A damaged entry costs only the place in a chapter.
  }
}

export function keepReport(report: ReadingReport) {
  const reports = getOpenReports();
  const isDone = reports.some((other) => other.chapterId === report.chapterId && other.slideIndex === undefined);
  if (!isDone) write([...reports.filter(({ chapterId }) => chapterId !== report.chapterId), report]);
}

/** A newer one of the same chapter stays. */
export const dropReport = ({ chapterId, slideIndex }: ReadingReport) =>
  write(getOpenReports().filter((other) => other.chapterId !== chapterId || other.slideIndex !== slideIndex));

const write = (reports: ReadingReport[]) =>
  setStorageValue('open_reading_reports', reports.length > 0 ? JSON.stringify(reports) : undefined);
