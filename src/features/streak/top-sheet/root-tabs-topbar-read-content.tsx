import { memo, type RefObject, useEffect, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { SCREEN_HEADER_MARGIN } from '@/foundation/constants';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { MAIN_SCREEN_TEXTS } from '@/texts/pages/main-screen';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import type { TopSheetHandle } from '@/ui/root-tabs/root-tabs-context';
import { useBackHandler } from '@/ui/use-back-handler';
import { useStyles } from '@/ui/use-styles';

import { StreakContainer } from '../../home/streak-container';
import { RootTabStreakHudProgress } from '../panel/root-tab-streak-hud-progress';
import { useTopSheetPan } from './top-sheet';

/** Left free below the panel, to close it with a tap. */
const FREE_STRIP = 56;

type ReadContentProps = { topSheetRef: RefObject<TopSheetHandle | null> };

/** The streak panel under its title. On a small screen what doesn't fit scrolls. */
export const RootTabsTopbarReadContent = memo(function RootTabsTopbarReadContent({ topSheetRef }: ReadContentProps) {
  const { styles } = useStyles(createStyleSheet);
  const { height } = useWindowDimensions();
  const pan = useTopSheetPan();
  const [frameHeight, setFrameHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  const scrolls = contentHeight > frameHeight + 1;
  useBackHandler(() => topSheetRef.current?.hide(), [topSheetRef]);
  useEffect(() => Analytics.logEvent(Events.consumption.openReadingHud, { location: 'home-pill' }, ['amplitude']), []);
  return (
    <View style={[styles.panel, { maxHeight: height - SCREEN_HEADER_MARGIN - FREE_STRIP }]}>
      <View style={styles.header}>
        <CorvaneText role="heading" type="heading-32-semi-bold" style={styles.title}>
          {MAIN_SCREEN_TEXTS['bv.RootPage'].streak.title}
        </CorvaneText>
        <StreakContainer />
      </View>
      <ScrollView
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        // Where all fits, a drag there closes the sheet as on the rest of the panel.
        block={scrolls ? pan : undefined}
        onLayout={({ nativeEvent }) => setFrameHeight(nativeEvent.layout.height)}
        onContentSizeChange={(_width, contentHeight) => setContentHeight(contentHeight)}
      >
        <View style={!scrolls && SIDEWAYS_ONLY}>
          <RootTabStreakHudProgress />
        </View>
      </ScrollView>
    </View>
  );
});

/** Otherwise a browser takes a finger that moves up for itself. */
const SIDEWAYS_ONLY: object | false = Platform.OS === 'web' && { touchAction: 'pan-x' };

const createStyleSheet = (colorScheme: ColorScheme, { top }: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    panel: {
      paddingTop: top + spacing.s,
      borderBottomLeftRadius: borderRadius.medium,
      borderBottomRightRadius: borderRadius.medium,
    },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginHorizontal: spacing.m,
      paddingHorizontal: spacing.m,
      paddingBottom: spacing.xl,
      borderBottomWidth: 1,
      borderBottomColor: surfaces.underground,
    },
    title: { color: text.primary },
  });
};
