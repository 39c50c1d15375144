import { type RefObject, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { measure, type SharedValue, useAnimatedRef, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { screenWidth } from '@/foundation/constants';
import { AppVibrations } from '@/foundation/device/app-vibrations';

import {
  ONBOARDING_CURSOR_SIZE,
  ONBOARDING_INITIAL_NOTIFICATIONS_HOUR_INDEX,
  ONBOARDING_MARSHAL_FACTOR,
  ONBOARDING_NOTIFICATION_HOURS,
  ONBOARDING_UNMARSHAL_FACTOR,
} from './hour-picker-constants';
import type { IllustrationHandle } from './pick-notifications-illustration';

export type HourCursorOptions = {
  /** The chosen cell. Without one, or with -1, the cursor rests on 9 o'clock. */
  selectedHourIndex?: number | null;
  setSelectedIndex?: (index: number) => void;
  /** Where the cursor is on the sun's way. The sky follows it too. */
  selectedValue: SharedValue<number>;
  illustrationRef: RefObject<IllustrationHandle | null>;
  /** At each cell that the cursor reaches, not only when it is let go. */
  vibratesWhileDragging?: boolean;
};

const CELLS = ONBOARDING_NOTIFICATION_HOURS.length;
const RADIUS = ONBOARDING_CURSOR_SIZE / 2;
/** Between the cursor and each end of the bar. */
const SLIDER_X_EXTRA_THRESHOLD = 2;
const SIDEWAYS: [number, number] = [-1, 1];

/** What moves the cursor along the bar, and all that follows it: a finger, a label, a key, a screen reader. */
export function useHourCursor({
  selectedHourIndex,
  setSelectedIndex,
  selectedValue,
  illustrationRef,
  vibratesWhileDragging = false,
}: HourCursorOptions) {
  const bar = useAnimatedRef<View>();
  const [width, setWidth] = useState(0);
  const barLeft = useSharedValue(0);
  const xValue = useSharedValue(0);
  const cloudsXValue = useSharedValue(0);
  const lastVibratedIndex = useRef<number>(undefined);
  const horizontalOffset = getHorizontalOffset(width);
  const hasChosen = ONBOARDING_NOTIFICATION_HOURS[selectedHourIndex ?? -1] !== undefined;
  const restIndex = hasChosen ? Number(selectedHourIndex) : ONBOARDING_INITIAL_NOTIFICATIONS_HOUR_INDEX;

  const updateIllustrationByIndex = (index: number) => illustrationRef.current?.updateIllustrationByIndex(index);

  function changeSelectedIndex(index: number) {
    setSelectedIndex?.(index);
    AppVibrations.triggerLightVibration();
  }

  function passIndex(index: number) {
    if (vibratesWhileDragging && index !== lastVibratedIndex.current) AppVibrations.triggerLightVibration();
    lastVibratedIndex.current = index;
    updateIllustrationByIndex(index);
  }

  function follow(fingerX: number) {
    'worklet';
    const margin = RADIUS + SLIDER_X_EXTRA_THRESHOLD;
    const center = Math.min(width - margin, Math.max(margin, fingerX - barLeft.get()));
    xValue.set(center - RADIUS);
    cloudsXValue.set(center - RADIUS);
    selectedValue.set((ONBOARDING_MARSHAL_FACTOR * CELLS * center) / width);
    return getShownIndex(selectedValue.get());
  }

  const drag = ({ absoluteX }: { absoluteX: number }) => {
    'worklet';
    scheduleOnRN(passIndex, follow(absoluteX));
  };
  const pan = {
    touchAction: 'pan-y', // browsers have to be told, and forget what the detector says
    activeOffsetX: SIDEWAYS,
    onBegin() {
      'worklet';
      // The page may be wider than the screen's shorter side.
      barLeft.set(measure(bar)?.pageX ?? horizontalOffset);
    },
    onActivate: drag,
    onUpdate: drag,
    onDeactivate({ absoluteX }: { absoluteX: number }) {
      'worklet';
      const index = follow(absoluteX);
      xValue.set(getNotificationsInitialXValue(horizontalOffset, index));
      scheduleOnRN(changeSelectedIndex, index);
    },
  };
  const gesture = usePanGesture(pan);

  function slideToIndex(index: number) {
    const left = getNotificationsInitialXValue(horizontalOffset, index);
    xValue.set(left);
    cloudsXValue.set(left);
    selectedValue.set(ONBOARDING_MARSHAL_FACTOR * (index + 0.5));
    changeSelectedIndex(index);
    updateIllustrationByIndex(index);
    lastVibratedIndex.current = index;
  }

  return {
    bar,
    isMeasured: width > 0,
    horizontalOffset,
    restIndex,
    xValue,
    cloudsXValue,
    gesture,
    slideToIndex,

    measureBar({ nativeEvent }: LayoutChangeEvent) {
      const { width: newWidth } = nativeEvent.layout;
      setWidth(newWidth);
      const newOffset = getHorizontalOffset(newWidth);
      xValue.set(getNotificationsInitialXValue(newOffset, restIndex));
      selectedValue.set(getNotificationsInitialSelectedValue(newOffset, restIndex));
      if (hasChosen) updateIllustrationByIndex(restIndex);
    },

    /** By one hour, later or earlier. */
    nudge(direction: number) {
      const index = getShownIndex(selectedValue.get()) + direction;
      if (index >= 0 && index < CELLS) slideToIndex(index);
    },
  };
}

export function getShownIndex(selectedValue: number) {
  'worklet';
  return Math.floor(selectedValue * ONBOARDING_UNMARSHAL_FACTOR);
}

const getHorizontalOffset = (barWidth: number) => (screenWidth - barWidth) / 2;

export function getCellWidth(horizontalOffset: number) {
  'worklet';
  return (screenWidth - 2 * horizontalOffset) / CELLS;
}

/** Where the cursor's left edge is when it rests on a cell. */
export function getNotificationsInitialXValue(
  horizontalOffset: number,
  index = ONBOARDING_INITIAL_NOTIFICATIONS_HOUR_INDEX,
) {
  'worklet';
  return (index + 0.5) * getCellWidth(horizontalOffset) - RADIUS;
}

export function getNotificationsInitialSelectedValue(
  horizontalOffset: number,
  index = ONBOARDING_INITIAL_NOTIFICATIONS_HOUR_INDEX,
) {
  return 1.5 + ONBOARDING_MARSHAL_FACTOR * index - RADIUS / getCellWidth(horizontalOffset);
}
