import { act, renderHook } from '@testing-library/react';

import { useSelectViewObject } from './view-object';
import { markSlideOrQuizTypeAsViewed, updateIsInternetConnectionAction } from './view-object-actions';

test('a selection renders again only when its content changes', () => {
  let renders = 0;
  const { result } = renderHook(() => {
    renders++;
    return useSelectViewObject(({ viewedSlideAndQuizTypes }) => Object.keys(viewedSlideAndQuizTypes.quizzes));
  });
  act(() => updateIsInternetConnectionAction({ value: false }));
  expect(renders).toBe(1);
  act(() => markSlideOrQuizTypeAsViewed('quizzes', 'timeline'));
  expect(result.current).toEqual(['timeline']);
});
