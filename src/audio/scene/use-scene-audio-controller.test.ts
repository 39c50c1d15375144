import type { Chapter } from '@corvane/contract/story';
import { act, renderHook, waitFor } from '@testing-library/react';

import { setOverlayController } from '@/foundation/controller-slots';
import type { OverlayController } from '@/foundation/overlay-requests';
import { EMPTY_CHAPTER } from '@/foundation/placeholder-content';
import { updateIsInternetConnectionAction } from '@/foundation/storage/view-object-actions';

import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER as session } from '../narration/narration-session';
import { useSceneAudioController } from './use-scene-audio-controller';

const showToast = jest.fn();
setOverlayController({ showToast } as unknown as OverlayController);

/** Each request waits here until the test answers it. */
const answers = new Map<string, (status: number, body: unknown) => void>();
globalThis.fetch = (address) =>
  new Promise((resolve) => {
    const [, id = ''] = /chapter\/(\d+)/.exec(String(address)) ?? [];
    answers.set(id, (status, body) =>
      resolve({ status, headers: new Headers(), text: async () => JSON.stringify(body) } as Response),
    );
  });

const narration = (id: number) => ({ url: `${id}.m4a`, marks: JSON.stringify([{ value: `slide_${id}`, time: 0 }]) });
const chapter = (id: number): Chapter => ({ ...EMPTY_CHAPTER, id, title: `Chapter ${id}` });
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

type Entry = { id: number; narrationReloadNonce?: number };

const openPage = (id: number) =>
  renderHook(
    (entry: Entry) =>
      useSceneAudioController({ ...entry, chapter: chapter(entry.id), slides: [], fallbackImageUrl: '' }),
    { initialProps: { id } as Entry },
  );

afterEach(() => {
  session.resetPlayer();
  showToast.mockClear();
  answers.clear();
});

test('only the newest chapter counts: not the narration of an older one, nor its failure', async () => {
  const page = openPage(1);
  page.rerender({ id: 2 });
  page.rerender({ id: 3 });
  await waitFor(() => expect(answers.size).toBe(3));
  answers.get('3')?.(200, narration(3));
  await waitFor(() => expect(session.getCurrentTrackObject()?.url).toBe('3.m4a'));
  answers.get('1')?.(200, narration(1));
  answers.get('2')?.(500, {});
  await settle();
  expect(session.getCurrentTrackObject()?.url).toBe('3.m4a');
  expect(showToast).not.toHaveBeenCalled();
  page.unmount();
});

test.each([
  ["the server's words", 404, { error: 'No narration yet.' }, 'No narration yet.'],
  ['its own words', 500, {}, expect.stringContaining('not available at the moment')],
  ['its own words for marks that nobody can read', 200, { url: 'x', marks: '{' }, expect.stringContaining('not avail')],
])('a failed narration is told in %s', async (_case, status, body, errorText) => {
  const page = openPage(4);
  await waitFor(() => expect(answers.size).toBe(1));
  answers.get('4')?.(status, body);
  await waitFor(() => expect(showToast).toHaveBeenCalledWith({ type: 'error-toast', duration: 4000, errorText }));
  page.unmount();
});

test('a chapter that was loaded keeps its narration when its entry fails to load it again', async () => {
  const page = openPage(7);
  await waitFor(() => expect(answers.size).toBe(1));
  answers.get('7')?.(200, narration(7));
  await waitFor(() => expect(session.getCurrentTrackObject()?.url).toBe('7.m4a'));
  answers.clear();
  page.rerender({ id: 7, narrationReloadNonce: 1 });
  await waitFor(() => expect(answers.size).toBe(1));
  answers.get('7')?.(500, {});
  await settle();
  expect(session.getCurrentTrackObject()?.url).toBe('7.m4a');
  expect(showToast).not.toHaveBeenCalled();
  page.unmount();
});

test('a chapter that was begun without a connection finds its voice once there is one', async () => {
  const page = openPage(8);
  act(() => updateIsInternetConnectionAction({ value: false }));
  await waitFor(() => expect(answers.size).toBe(1));
  answers.get('8')?.(500, {});
  await waitFor(() => expect(showToast).toHaveBeenCalled());
  answers.clear();
  act(() => updateIsInternetConnectionAction({ value: true }));
  await waitFor(() => expect(answers.size).toBe(1));
  answers.get('8')?.(200, narration(8));
  await waitFor(() => expect(session.getCurrentTrackObject()?.url).toBe('8.m4a'));
  page.unmount();
});

test('a reply that comes after the page has closed loads nothing', async () => {
  const page = openPage(5);
  await waitFor(() => expect(answers.size).toBe(1));
  page.unmount();
  answers.get('5')?.(200, narration(5));
  await settle();
  expect(session.getCurrentTrackObject()).toBeUndefined();
});

test('the screen stays on for a chapter, and may sleep when its page has gone', async () => {
  const release = jest.fn(async () => {});
  const request = jest.fn(async () => ({ release }));
  Object.assign(navigator, { wakeLock: { request } });
  const page = openPage(6);
  await settle();
  expect([request, release].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
  page.unmount();
  expect(release).toHaveBeenCalled();
});
