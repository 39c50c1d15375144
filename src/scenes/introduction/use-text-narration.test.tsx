import { renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { LegacyChapterAudioController } from '@/audio/scene/legacy-chapter-audio-controller';
import { SceneAudioContext } from '@/audio/scene/scene-audio-context';
import { pass } from '@/testing/clock-and-chance';
import { soundCard } from '@/testing/sound-card';

import { useTextNarration } from './use-text-narration';

const TEXTS = 2;
const marks = [
  { value: 'intro_0', time: 0 },
  { value: 'intro_1', time: 6000 },
  { value: 'slide_1', time: 12_000 },
];
const metadata = { title: '', artist: '', artworkUrl: '' };

let audio: LegacyChapterAudioController;
const load = () => audio.loadNarration({ type: 'legacy', audioUrl: 'chapter.m4a', marks, metadata, trackKey: '7' });

beforeEach(() => {
  jest.useFakeTimers();
  audio = new LegacyChapterAudioController();
  soundCard.durations = {};
});
afterEach(async () => {
  audio.dispose();
  await pass(2000);
  jest.useRealTimers();
});

test.each([
  ['none comes', () => {}, 8.5],
  ['it comes in the middle of the first text', () => setTimeout(load, 2000), 10.5],
  [
    'its sound file never loads',
    () => {
      soundCard.durations = { 'chapter.m4a': 0 };
      void load();
    },
    12.5,
  ],
])('an introduction reaches its end without a narration: %s', async (_case, loadLater, seconds) => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <SceneAudioContext value={audio}>{children}</SceneAudioContext>
  );
  let text = 0;
  const moveToNext = () => result.current.start(++text);
  const { result, unmount } = renderHook(() => useTextNarration({ textsCount: TEXTS, moveToNext }), { wrapper });
  loadLater();
  result.current.start(0);
  for (let tenth = 0; tenth < seconds * 10; tenth++) await pass(100);
  expect(text).toBe(TEXTS);
  unmount();
});
