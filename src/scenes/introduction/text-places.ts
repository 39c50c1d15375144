import { interpolate } from 'react-native-reanimated';

/** Of the text in the middle, of those below it and of those above it. */
const OPACITY = { ACTIVE: 1, INACTIVE_DOWN: 0.2, INACTIVE_UP: 0 };

/**
 * The offsets of the list that bring each text to its middle, or the beginning of a higher text to its top. They fall
 * from text to text.
 */
export function calculateSnapPoints(listHeight: number, textHeights: number[]) {
  let top = 0;
  return textHeights.map((height) => {
    const offset = Math.max((listHeight - height) / 2, 0) - top;
    top += height;
    return offset;
  });
}

export function getTextOpacity(offset: number, snapPoints: number[], index: number) {
  'worklet';
  const { ACTIVE, INACTIVE_DOWN, INACTIVE_UP } = OPACITY;
  const own = snapPoints[index] ?? 100;
  const above = snapPoints[index - 1] ?? own;
  const below = snapPoints[index + 1];
  if (offset > own) return offset < above ? interpolate(offset, [own, above], [ACTIVE, INACTIVE_DOWN]) : INACTIVE_DOWN;
  if (offset === own || below === undefined) return ACTIVE;
  return offset > below ? interpolate(offset, [below, own], [INACTIVE_UP, ACTIVE]) : INACTIVE_UP;
}

/** A drag reaches no further than the neighbouring text. */
export function limitDrag(offset: number, snapPoints: number[], index: number, isDownward: boolean) {
  'worklet';
  if (isDownward) return Math.min(offset, snapPoints[index - 1] ?? snapPoints[0] ?? 0);
  return Math.max(offset, snapPoints[index + 1] ?? snapPoints[snapPoints.length - 1] ?? 0);
}
