import { type ComponentProps, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { SCREEN_HEIGHT, screenWidth, STATUS_BAR_HEIGHT } from '@/foundation/constants';
import type { ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { useStyles } from '@/ui/use-styles';

import { ONBOARDING_ARC_ACTIVATED } from './hour-picker-constants';
import type { IllustrationHandle, IllustrationProps } from './pick-notifications-illustration';
import { OnboardingPickNotificationsArcSlider } from './pick-notifications-sky';
import { OnboardingPickNotificationsSlider } from './pick-notifications-slider';
import { getNotificationsInitialSelectedValue, type HourCursorOptions } from './use-hour-cursor';

type NotificationsHourPickerProps = Pick<IllustrationProps, 'updateBackgroundAnimatedColor'> &
  Pick<HourCursorOptions, 'selectedHourIndex' | 'setSelectedIndex' | 'vibratesWhileDragging'> & {
    /** The question. */
    children: ReactNode;
    backgroundAnimatedStyle: ComponentProps<typeof Animated.View>['style'];
    /** Of the page, before the cursor has moved. */
    firstColor?: string;
  };

const SKY_HEIGHT = 420;

/** When the daily reminder should come: a question, the sky at that hour, and the bar that moves it. */
export function NotificationsHourPicker({
  children,
  backgroundAnimatedStyle,
  updateBackgroundAnimatedColor,
  firstColor,
  ...options
}: NotificationsHourPickerProps) {
  const { styles } = useStyles(createStyleSheet);
  const selectedValue = useSharedValue(getNotificationsInitialSelectedValue(spacing.l));
  const illustrationRef = useRef<IllustrationHandle>(null);
  const [questionHeight, setQuestionHeight] = useState(0);
  const [barHeight, setBarHeight] = useState(0);
  const isMeasured = questionHeight > 0 && barHeight > 0;
  const freeHeight = SCREEN_HEIGHT - questionHeight - barHeight - STATUS_BAR_HEIGHT;
  const isArcActivated = ONBOARDING_ARC_ACTIVATED || (isMeasured && freeHeight > SKY_HEIGHT);

  const tint = useEffectEvent(() => updateBackgroundAnimatedColor?.({ newColor: firstColor }));
  useEffect(() => tint(), []);

  return (
    <Animated.View style={[styles.page, backgroundAnimatedStyle]}>
      <ScrollView
        tabIndex={0} // or a keyboard couldn't scroll it
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        onContentSizeChange={(_, height) => setQuestionHeight(height)}
        style={styles.question}
        contentContainerStyle={styles.questionContent}
      >
        {children}
      </ScrollView>
      <View style={styles.picker}>
        <View style={styles.sky}>
          <OnboardingPickNotificationsArcSlider
            illustrationsVariant="v2"
            {...{ selectedValue, illustrationRef, isArcActivated, updateBackgroundAnimatedColor }}
          />
        </View>
        <OnboardingPickNotificationsSlider
          {...options}
          {...{ selectedValue, illustrationRef, isArcActivated }}
          onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}
        />
      </View>
    </Animated.View>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    page: { flex: 1, justifyContent: 'space-between', overflow: 'hidden' },
    // Large text on a small screen scrolls. The bar and its bubble stand above the picker's own box.
    question: { flexGrow: 0, marginBottom: 120, zIndex: 10 },
    questionContent: { paddingHorizontal: spacing.xl },
    // On a wide window too the sun rises and sets at the ends of the bar.
    picker: {
      width: '100%',
      maxWidth: screenWidth,
      alignSelf: 'center',
      marginBottom: 50 + spacing.xxxxl + spacing.m + 2 * bottom,
    },
    sky: { pointerEvents: 'box-none' },
  });
