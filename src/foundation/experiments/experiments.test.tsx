import { act, renderHook } from '@testing-library/react';

import {
  getExperimentVariant,
  setExperimentMockVariant,
  setExperimentRealVariant,
  useHideChapterQuizzesExperiment,
  useManageExperiment,
} from './experiments';
import { clearStorageOnLogout, setStorageValue, storage } from '../storage/storage';

let mockBuild = 'main';
jest.mock('../build/app-env', () => ({
  get APP_ENV() {
    return mockBuild;
  },
}));

beforeEach(() => storage.clearAll());

test('an experiment counts as off until it was fetched, and a mock wins only where it is asked for', () => {
  expect(getExperimentVariant('ab_demo_story', true)).toBeUndefined();
  setExperimentRealVariant('ab_demo_story', 1);
  setExperimentMockVariant('ab_demo_story', 2);
  expect(getExperimentVariant('ab_demo_story')).toBe(1);
  expect(getExperimentVariant('ab_demo_story', true)).toBe(2);
  storage.set('ab_demo_story_mock', '{"dam');
  expect(getExperimentVariant('ab_demo_story', true)).toBe(1);
});

test('a screen follows both the fetched value and the mock', () => {
  const { result } = renderHook(() => useManageExperiment({ type: 'is_fb_login_enabled' }));
  expect(result.current[0]).toBe(true);
  act(() => result.current[2](false));
  expect(result.current.slice(0, 2)).toEqual([false, false]);
  act(() => result.current[2](undefined));
  expect(result.current.slice(0, 2)).toEqual([true, undefined]);

  const highlights = renderHook(() => useManageExperiment({ type: 'ab_highlights_scene' }));
  act(() => setExperimentRealVariant('ab_highlights_scene', 2));
  expect(highlights.result.current[0]).toBe(2);
});

test.each([
  ['main', []],
  ['preview', ['ab_demo_story_mock', 'dev_show_operation_kivo_banner', 'env_type']],
])('in a build for %s, logging out leaves of what the staff have chosen: %j', (build, left) => {
  mockBuild = build;
  setStorageValue('env_type', 'staging1');
  setStorageValue('dev_show_operation_kivo_banner', true);
  setStorageValue('install_url', 'https://corvane.example/install');
  for (const name of ['ab_demo_story', 'ab_highlights_scene']) setExperimentMockVariant(name, 2);
  clearStorageOnLogout();
  expect(storage.getAllKeys().sort()).toEqual(left);
});

test('chapter quizzes are hidden only for accounts created on this installation', () => {
  const isHidden = () => renderHook(useHideChapterQuizzesExperiment).result.current.shouldHideChapterQuizzes;
  setExperimentRealVariant('ab_hide_chapter_quizzes', 2);
  expect(isHidden()).toBe(false);
  setStorageValue('did_signup_on_current_version', true);
  expect(isHidden()).toBe(true);
});
