import { calculateSnapPoints, getTextOpacity, limitDrag } from './text-places';

const SNAP_POINTS = calculateSnapPoints(200, [100, 60, 300]);

test('each text comes to the middle of the list, and one that is higher to its top', () => {
  expect(SNAP_POINTS).toEqual([50, -30, -160]);
});

test.each([
  ['the current text', 1, -30, 1],
  ['the next one', 2, -30, 0.2],
  ['the one before', 0, -30, 0],
  ['half-way in', 1, 10, 0.6],
  ['half-way out', 0, 10, 0.5],
  ['the last one, pulled further', 2, -300, 1],
  ['the first one, before it has come', 0, 500, 0.2],
])('%s shows at its own brightness', (_case, index, offset, opacity) => {
  expect(getTextOpacity(offset, SNAP_POINTS, index)).toBeCloseTo(opacity);
});

test('a drag ends at the neighbouring text, or at the first and the last', () => {
  const drag = (offset: number, index: number, isDownward: boolean) =>
    limitDrag(offset, SNAP_POINTS, index, isDownward);
  expect([drag(900, 2, true), drag(-900, 0, false)]).toEqual([-30, -30]);
  expect([drag(900, 0, true), drag(-900, 2, false)]).toEqual([50, -160]);
});
