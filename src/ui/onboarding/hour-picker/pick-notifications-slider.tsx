import { getSliderProps } from '@corvane/core-components/utilities/slider-props';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { corvaneTypography } from '@/theme/corvane-typography';
import { borderRadius, spacing } from '@/theme/spacing';
import { ReanimatedText } from '@/ui/reanimated-text';
import { useStyles } from '@/ui/use-styles';

import {
  ONBOARDING_CURSOR_SIZE,
  ONBOARDING_DISPLAYED_HOURS,
  ONBOARDING_NOTIFICATION_DISPLAY_HOURS,
  ONBOARDING_NOTIFICATION_HOURS,
} from './hour-picker-constants';
import { OnboardingPickNotificationsDot, OnboardingPickNotificationsDotText } from './pick-notifications-label';
import { OnboardingPickNotificationsClouds } from './pick-notifications-sky';
import { getShownIndex, type HourCursorOptions, useHourCursor } from './use-hour-cursor';

type SliderProps = HourCursorOptions & {
  onLayout?: (event: LayoutChangeEvent) => void;
  isArcActivated: boolean;
};

const LAST_CELL = ONBOARDING_NOTIFICATION_HOURS.length - 1;

/** The day from 6 to 22 o'clock, and a cursor to drag along it. */
export function OnboardingPickNotificationsSlider({ onLayout, isArcActivated, ...options }: SliderProps) {
  const { styles } = useStyles(createStyleSheet);
  const { selectedValue } = options;
  const cursor = useHourCursor(options);
  const { horizontalOffset, restIndex, nudge } = cursor;
  const cursorStyle = useAnimatedStyle(() => ({ transform: [{ translateX: cursor.xValue.value }] }));

  return (
    <View onLayout={onLayout} style={styles.block}>
      <OnboardingPickNotificationsClouds isArcActivated={isArcActivated} cloudsXValue={cursor.cloudsXValue} />
      {/* Android would merge it with its parent, and could not measure it. */}
      <View ref={cursor.bar} collapsable={false} onLayout={cursor.measureBar} style={styles.bar}>
        {ONBOARDING_NOTIFICATION_HOURS.map((hour, index) => (
          <View key={hour} style={styles.cell}>
            <View style={[styles.segment, index === 0 && styles.first, index === LAST_CELL && styles.last]} />
            {index in ONBOARDING_DISPLAYED_HOURS && (
              <OnboardingPickNotificationsDot {...{ index, selectedValue, horizontalOffset }} />
            )}
          </View>
        ))}
      </View>
      {cursor.isMeasured && (
        <GestureDetector gesture={cursor.gesture}>
          <Animated.View style={[styles.cursor, cursorStyle]}>
            <Bubble selectedValue={selectedValue} />
            <View
              accessibilityLabel={PAGES_STRINGS['bv.SetupWithLikesPage'].notificationsHourPicker.hour}
              aria-valuemin={ONBOARDING_NOTIFICATION_HOURS[0]}
              aria-valuemax={ONBOARDING_NOTIFICATION_HOURS[LAST_CELL]}
              aria-valuenow={ONBOARDING_NOTIFICATION_HOURS[restIndex]}
              aria-valuetext={nameHour(restIndex)}
              {...getSliderProps(nudge)}
              renderToHardwareTextureAndroid
              style={styles.disc}
            />
          </Animated.View>
        </GestureDetector>
      )}
      {/* Above the cursor's wide touch area, which would cover the labels beside it. */}
      <View style={styles.labels}>
        {ONBOARDING_NOTIFICATION_HOURS.map((hour, index) => (
          <View key={hour} style={styles.labelCell}>
            {index in ONBOARDING_DISPLAYED_HOURS && (
              <OnboardingPickNotificationsDotText
                {...{ index, selectedValue }}
                onPress={() => cursor.slideToIndex(index)}
              />
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

const nameHour = (index: number) =>
  `${ONBOARDING_NOTIFICATION_DISPLAY_HOURS[index]} ${ONBOARDING_NOTIFICATION_HOURS[index] < 12 ? 'AM' : 'PM'}`;

/** Tells the hour under the cursor. */
function Bubble({ selectedValue }: { selectedValue: SharedValue<number> }) {
  const { styles } = useStyles(createStyleSheet);
  const hour = useDerivedValue(() => `${ONBOARDING_NOTIFICATION_DISPLAY_HOURS[getShownIndex(selectedValue.value)]}`);
  return (
    <View aria-hidden style={styles.readout}>
      <View style={styles.bubble}>
        <ReanimatedText allowFontScaling={false} text={hour} style={styles.hour} />
      </View>
      <View style={styles.pointer} />
    </View>
  );
}

const BAR_HEIGHT = 24;
const BELOW_BAR = spacing.xxxxl;
const LINE = 1.5;
const TOUCH_MARGIN = 30;
const BUBBLE_SIZE = 2 * ONBOARDING_CURSOR_SIZE - 2;
const BUBBLE_TOP = 2 * ONBOARDING_CURSOR_SIZE + 14;
const POINTER_TOP = ONBOARDING_CURSOR_SIZE + 4;

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { primary, inverted } = commonColor[colorScheme].text;
  return StyleSheet.create({
    block: { marginTop: -70, marginHorizontal: spacing.l },
    bar: { flexDirection: 'row', marginBottom: BELOW_BAR },
    cell: { flex: 1, height: BAR_HEIGHT },
    segment: {
      ...StyleSheet.absoluteFill,
      left: -0.2,
      right: -0.2,
      borderTopWidth: LINE,
      borderBottomWidth: LINE,
      borderColor: primary,
    },
    first: {
      borderLeftWidth: LINE,
      borderTopLeftRadius: borderRadius.medium,
      borderBottomLeftRadius: borderRadius.medium,
    },
    last: {
      borderRightWidth: LINE,
      borderTopRightRadius: borderRadius.medium,
      borderBottomRightRadius: borderRadius.medium,
    },
    // The disc on the bar, the free space below it, and what a finger needs around both.
    cursor: {
      position: 'absolute',
      left: -TOUCH_MARGIN,
      bottom: (BAR_HEIGHT - ONBOARDING_CURSOR_SIZE) / 2 - TOUCH_MARGIN,
      padding: TOUCH_MARGIN,
      paddingBottom: TOUCH_MARGIN + BELOW_BAR,
      alignItems: 'center',
    },
    disc: {
      width: ONBOARDING_CURSOR_SIZE,
      height: ONBOARDING_CURSOR_SIZE,
      borderRadius: ONBOARDING_CURSOR_SIZE / 2,
      backgroundColor: primary,
    },
    readout: { position: 'absolute', top: TOUCH_MARGIN - BUBBLE_TOP, alignItems: 'center' },
    bubble: {
      width: BUBBLE_SIZE,
      height: BUBBLE_SIZE,
      borderRadius: BUBBLE_SIZE / 2,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: primary,
    },
    hour: {
      ...corvaneTypography['subtext-14-semi-bold'],
      width: 50,
      height: 50,
      paddingTop: 0,
      paddingBottom: 6,
      textAlign: 'center',
      color: inverted,
    },
    pointer: {
      position: 'absolute',
      top: BUBBLE_TOP - POINTER_TOP,
      borderTopWidth: ONBOARDING_CURSOR_SIZE / 1.25,
      borderLeftWidth: ONBOARDING_CURSOR_SIZE / 1.5,
      borderRightWidth: ONBOARDING_CURSOR_SIZE / 1.5,
      borderColor: 'transparent',
      borderTopColor: primary,
    },
    labels: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: BELOW_BAR,
      flexDirection: 'row',
      pointerEvents: 'box-none',
    },
    labelCell: { flex: 1, pointerEvents: 'box-none' },
  });
};
