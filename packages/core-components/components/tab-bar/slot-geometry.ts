import type { LayoutRectangle } from 'react-native';

import { spacing } from '../../tokens/spacing';

export const DRAG_SHRINK_FACTOR = 0.85;

/** Between the indicator and the frame of its item, on every side. */
const INSET = spacing['spacing-2'];
/** Between the frames of two items. */
const GAP = spacing['spacing-4'];

/** Where the indicator lies in each tab, in the coordinates of the bar. */
export type SlotGeometry = {
  slotStartX: number;
  slotWidth: number;
  slotStep: number;
  slotCount: number;
  slotHeight: number;
  slotY: number;
  leftBound: number;
  rightBound: number;
};

export const noSlots: SlotGeometry = {
  slotStartX: 0,
  slotWidth: 0,
  slotStep: 0,
  slotCount: 0,
  slotHeight: 0,
  slotY: 0,
  leftBound: 0,
  rightBound: 0,
};

/** All items lie in equal cells and report their frame within their own. */
export function measureSlots(frame: LayoutRectangle, slotCount: number, barWidth: number): SlotGeometry {
  const slotStep = frame.width + GAP;
  const slotWidth = Math.max(frame.width - GAP, 0);
  const slotHeight = Math.max(frame.height - GAP, 0);
  const barPadding = Math.max((barWidth - slotCount * slotStep) / 2, 0);
  const slotStartX = barPadding + frame.x + INSET;
  return {
    slotStartX,
    slotWidth,
    slotStep,
    slotCount,
    slotHeight,
    slotY: frame.y + (frame.height - slotHeight) / 2,
    leftBound: INSET,
    rightBound: barWidth > 0 ? barWidth - INSET : slotStartX + (slotCount - 1) * slotStep + slotWidth,
  };
}

export function findClosestSlot(x: number, { slotStartX, slotWidth, slotStep, slotCount }: SlotGeometry) {
  'worklet';
  let closest = 0;
  let shortest = Infinity;
  for (let slot = 0; slot < slotCount; slot += 1) {
    const distance = Math.abs(x - (slotStartX + slot * slotStep + slotWidth / 2));
    if (distance < shortest) {
      closest = slot;
      shortest = distance;
    }
  }
  return closest;
}

type Shape = { left: number; top: number; width: number; height: number };

/** From the shape at rest (progress 0) to a smaller one beneath the finger (1), which stays within the bar. */
export function shapeIndicator(rest: Shape, fingerX: number, progress: number, slots: SlotGeometry): Shape {
  'worklet';
  if (progress <= 0) return rest;
  const width = slots.slotWidth * DRAG_SHRINK_FACTOR;
  const height = slots.slotHeight * DRAG_SHRINK_FACTOR;
  const left = Math.min(Math.max(fingerX - width / 2, slots.leftBound), slots.rightBound - width);
  const top = slots.slotY + (slots.slotHeight - height) / 2;
  return {
    left: rest.left + (left - rest.left) * progress,
    top: rest.top + (top - rest.top) * progress,
    width: rest.width + (width - rest.width) * progress,
    height: rest.height + (height - rest.height) * progress,
  };
}
