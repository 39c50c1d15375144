/*
 * Draws the 24 hours as a scrolling column behind a fixed band that marks the chosen one.
 * `useWheel` keeps the position in two forms: a ref with the latest scroll offset, from which
 * `getHour` can answer at any moment, and `selectedHour`, which follows once scrolling pauses and
 * drives the colours and the announced value. A parent asks for the hour through the handle, while
 * slider steps arrive at `nudge`, which sets the state and turns the column to match.
 */
import { SNAP_CENTER, SNAP_COLUMN } from '@corvane/core-components/utilities/scroll-snap';
import { getSliderProps } from '@corvane/core-components/utilities/slider-props';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';
import { useTimers } from '@/ui/use-timers';

import { formatHour, getHourLabel } from './hour-labels';

export type HourWheelHandle = {
  /** The one in the band, or nearest to it while the wheel turns. */
  getHour: () => number;
};

type HourWheelProps = { ref: Ref<HourWheelHandle>; initialHour: number };
type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const HOURS = Array.from({ length: 24 }, (_, hour) => hour);
const ROW_HEIGHT = 40;
const ROW_MARGIN = 8;
/** From one hour to the next. */
export const ITEM_TOTAL_HEIGHT = ROW_HEIGHT + 2 * ROW_MARGIN;
/**
 * Five rows of 56 make 280. The column has two rows of padding, 112, at each end, so offset 0 puts
 * hour 0 in the middle and the last offset, 1288, is 23 * 56. Changing the number of rows means
 * changing that padding too.
 */
const WINDOW_HEIGHT = 5 * ITEM_TOTAL_HEIGHT;
/** Browsers don't tell that a scroll has ended. */
const SETTLE_MS = 80;

export function HourWheel({ ref, initialHour }: HourWheelProps) {
  const { styles } = useStyles(createStyleSheet);
  const { scrollView, selectedHour, getHour, nudge, onScroll } = useWheel(initialHour);
  useImperativeHandle(ref, () => ({ getHour }));

  // The outer view is the slider for keyboards and screen readers. The scroll view inside is
  // hidden from them and left out of the tab order, so the 24 rows aren't read out one by one.
  return (
    <View
      {...getSliderProps(nudge)}
      accessibilityLabel={PAGES_STRINGS['bv.HourPickerDrawer'].hour}
      aria-valuemin={0}
      aria-valuemax={23}
      aria-valuenow={selectedHour}
      aria-valuetext={getHourLabel(selectedHour)}
      style={styles.window}
    >
      <ScrollView
        ref={scrollView}
        aria-hidden
        tabIndex={-1}
        bounces={false}
        overScrollMode="never"
        snapToInterval={ITEM_TOTAL_HEIGHT}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={{ x: 0, y: initialHour * ITEM_TOTAL_HEIGHT }}
        onScroll={onScroll}
        style={SNAP_COLUMN}
        contentContainerStyle={styles.rows}
      >
        {HOURS.map((hour) => {
          // Rows fade with their distance from the settled hour: with 9 selected, 8 and 10 get an
          // opacity of 0.5 and the rows beyond them 0.2.
          const distance = Math.abs(hour - selectedHour);
          return (
            <View key={hour} style={[styles.row, SNAP_CENTER, distance > 0 && { opacity: distance === 1 ? 0.5 : 0.2 }]}>
              <CorvaneText
                type="body-16-semi-bold"
                {...LIMITED_GROWTH}
                style={distance === 0 ? styles.selected : styles.other}
              >
                {formatHour(hour)}
              </CorvaneText>
            </View>
          );
        })}
      </ScrollView>
      <View style={styles.band} />
    </View>
  );
}

function useWheel(initialHour: number) {
  const [selectedHour, setSelectedHour] = useState(initialHour);
  const scrollView = useRef<ScrollViewInstance>(null);
  // Starts at the place of the first hour, so `getHour` is right before any scroll event. As a ref
  // it can change with each event without drawing the rows again.
  const offset = useRef(initialHour * ITEM_TOTAL_HEIGHT);
  // Starts as an empty function, so the first scroll event has something to call.
  const cancelSettling = useRef(() => {});
  const { later } = useTimers();

  // Rounds to the nearest row and then keeps the result in range: 500 / 56 is about 8.9 and gives
  // 9, while 1400 / 56 is 25 and gives 23.
  const getHour = () => clampHour(Math.round(offset.current / ITEM_TOTAL_HEIGHT));
  const turnTo = (hour: number) => scrollView.current?.scrollTo({ y: hour * ITEM_TOTAL_HEIGHT, animated: false });
  // oxlint-disable-next-line react/exhaustive-deps -- where it starts; browsers don't know `contentOffset`
  useEffect(() => turnTo(initialHour), []);

  return {
    scrollView,
    selectedHour,
    getHour,
    // Sets the hour at once instead of waiting for the wheel to settle. `offset` isn't touched
    // here: it follows with the scroll event that `turnTo` causes. At either end the clamp makes a
    // further step stay where it is.
    nudge(direction: number) {
      const hour = clampHour(selectedHour + direction);
      setSelectedHour(hour);
      turnTo(hour);
    },
    onScroll({ nativeEvent }: ScrollEvent) {
      offset.current = nativeEvent.contentOffset.y;
      cancelSettling.current();
      // Each event replaces the timer of the one before, so the hour is set only after 80 ms of
      // quiet: events at 0, 16 and 32 ms lead to one update at 112 ms.
      cancelSettling.current = later(() => setSelectedHour(getHour()), SETTLE_MS);
    },
  };
}

const clampHour = (hour: number) => Math.min(23, Math.max(0, hour));

/**
 * The band lies (280 - 40) / 2 = 120 from the top, just over the middle row, whose margin of 8
 * follows two rows of 56. It takes no pointer events, so a drag that begins on it still turns the
 * wheel.
 */
const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    window: { height: WINDOW_HEIGHT, overflow: 'hidden' },
    rows: { paddingVertical: 2 * ITEM_TOTAL_HEIGHT },
    row: { height: ROW_HEIGHT, marginVertical: ROW_MARGIN, alignItems: 'center', justifyContent: 'center' },
    selected: { color: text.secondary },
    other: { color: text.disabled },
    band: {
      position: 'absolute',
      top: (WINDOW_HEIGHT - ROW_HEIGHT) / 2,
      left: 0,
      right: 0,
      height: ROW_HEIGHT,
      borderTopWidth: 1,
      borderBottomWidth: 1,
      borderColor: text.secondary,
      pointerEvents: 'none',
    },
  });
};
