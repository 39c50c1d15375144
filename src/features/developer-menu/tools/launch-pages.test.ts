/*
 * Checks that typed texts become a place or the first error, with trailing letters and leading
 * spaces accepted and a slide without a chapter refused.
 */
import { readPlace } from './launch-pages';

test.each([
  [['12', '', ''], { storyId: 12 }],
  [['12a', '40', ''], { storyId: 12, chapterId: 40 }],
  [['12', ' 40', '3'], { storyId: 12, chapterId: 40, initialSlideIndex: 3 }],
  [['a12', '40', '3'], 'Invalid Story Id.'],
  [['12', '', '3'], 'Invalid Chapter Id.'],
  [['12', '40', 'x'], 'Invalid Slide index.'],
])('%j leads to %j', ([story, chapter, slide], place) => {
  expect(readPlace({ story, chapter, slide })).toEqual(place);
});
