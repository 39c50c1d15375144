import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { CalendarDayLockedSvg, CalendarDaySvg } from '@/artwork/drawings';
import { commonColor } from '@/theme/common-color';
import { CorvaneText } from '@/ui/corvane-text';

type CalendarDayIllustrationProps = { day: number; disabled?: boolean; size?: number };

/** A leaf of a calendar, light in every colour scheme. */
export const CalendarDayIllustration = memo(function CalendarDayIllustration({
  day,
  disabled = false,
  size = 32,
}: CalendarDayIllustrationProps) {
  const Page = disabled ? CalendarDayLockedSvg : CalendarDaySvg;
  const { text } = commonColor.light;
  return (
    <View style={{ width: size, height: size }}>
      <Page width={size} height={size} />
      <View style={styles.number}>
        <CorvaneText
          type={day > 1000 ? 'subtext-10-semi-bold' : 'subtext-14-semi-bold'}
          allowFontScaling={false}
          style={{ marginTop: 4, color: disabled ? text.disabled : text.primary }}
        >
          {day}
        </CorvaneText>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  number: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
