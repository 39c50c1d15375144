import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';

import { commonColor } from '@/theme/common-color';
import { AVATAR_SIZES, type AvatarSize } from '@/ui/progress/avatar-sizes';
import { WeekCalendarDay } from '@/ui/calendar/week-calendar-day';
import { CircularProgress, type CircularProgressHandle } from '@/ui/progress/circular-progress';
import { ContinuousProgress } from '@/ui/progress/continuous-progress';
import { ProgressAvatar } from '@/ui/progress/progress-avatar';
import { ReadCircularProgress } from '@/ui/progress/read-circular-progress';
import { ReanimatedText } from '@/ui/reanimated-text';
import { useStyles } from '@/ui/use-styles';

import { GalleryRow, GallerySection } from './gallery-section';

const SIZES = Object.keys(AVATAR_SIZES) as AvatarSize[];

export function ProgressSection() {
  const { colorScheme } = useStyles();
  const { text, surfaces } = commonColor[colorScheme];
  const ring = useRef<CircularProgressHandle>(null);
  const count = useSharedValue(0);
  const label = useDerivedValue(() => `${Math.round(count.value)}%`);

  useEffect(() => {
    ring.current?.startAnimation({ percentage: 0.75 });
    count.set(withTiming(75, { duration: 750 }));
  }, [count]);

  return (
    <GallerySection title="Progress">
      <GalleryRow>
        <CircularProgress
          ref={ring}
          size={48}
          strokeWidth={4}
          outCircleColor={text.disabled}
          inCircleColor={text.primary}
        />
        <CircularProgress size={48} progress={1} target={3} counterclockwise inCircleColor={text.primary} />
        <ContinuousProgress
          diameter={48}
          lineWidth={4}
          currentReadPercent={50}
          accentColor={text.primary}
          mutedColor={surfaces.underground}
        />
        <ReanimatedText text={label} animatedStyle={[styles.count, { color: text.primary }]} />
      </GalleryRow>
      <GalleryRow>
        {SIZES.map((size) => (
          <ProgressAvatar
            key={size}
            size={size}
            currentRead={3}
            totalRead={size === 'xl' ? 12 : 7}
            emptyProgressBarColor={text.disabled}
          />
        ))}
      </GalleryRow>
      <GalleryRow>
        <WeekCalendarDay day="monday" type="checked" />
        <WeekCalendarDay day="tuesday" type="empty" />
        <WeekCalendarDay day="wednesday" type="in-progress" readToday={1} />
        <WeekCalendarDay day="thursday" type="future" />
        <ReadCircularProgress size={40} readTodayOverride={12} dailyReadingGoalOverride={20} />
        <ReadCircularProgress size={40} readTodayOverride={3} dailyReadingGoalOverride={3} />
      </GalleryRow>
    </GallerySection>
  );
}

const styles = StyleSheet.create({ count: { width: 64, fontFamily: 'Rubik-Bold', fontSize: 20 } });
