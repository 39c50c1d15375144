import type { UpcomingStory } from '@corvane/contract/story';
import { type default as BottomSheet, BottomSheetFooter, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { overlayController } from '@/foundation/controller-slots';
import { AppVibrations } from '@/foundation/device/app-vibrations';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { allColors } from '@/theme/all-colors';
import type { ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { useSlot } from '@/ui/sheet/use-slot';
import { useStyles } from '@/ui/use-styles';
import { useTimers } from '@/ui/use-timers';

import { setPathNotifyAcknowledged } from '../data/path-notify';
import { GRADIENT_COLORS } from '../gradient-colors';
import { PathSheet } from './path-sheet';
import { UpcomingStoriesList } from './upcoming-stories-list';
import { BOUNCE_HEIGHT, useBounceAnimation } from './use-bounce-animation';

type UpcomingStoriesBottomSheetProps = {
  upcomingStories?: Partial<UpcomingStory>[];
  pathTitle: string;
  pathId: number;
  onClose: () => void;
};

/** So that the tap which opened the sheet can't close it. */
const HOLD_MS = 350;

/** The stories that a path still waits for. The reader can ask to be told, once. */
export function UpcomingStoriesBottomSheet(props: UpcomingStoriesBottomSheetProps) {
  const { upcomingStories = [], pathTitle, pathId, onClose } = props;
  const { styles } = useStyles(createStyleSheet);
  const { height } = SCREEN_DIMENSIONS_CONTROLLER;
  const sheet = useRef<BottomSheet>(null);
  const bounceStyle = useBounceAnimation();
  const [isHeld, setIsHeld] = useState(true);
  const { later } = useTimers();
  useEffect(() => void later(() => setIsHeld(false), HOLD_MS), [later]);

  function notify() {
    if (isHeld) return;
    setIsHeld(true);
    sheet.current?.close();
    setPathNotifyAcknowledged(pathId);
    AppVibrations.triggerNotificationSuccessVibration();
    Analytics.logEvent(Events.path.pathNotifyInteract, { pathTitle, pathId }, ['amplitude']);
    const successText = PAGES_STRINGS['bv.PathPage'].notifyMeSuccess;
    overlayController?.showToast({ type: 'success-toast', successText });
  }

  const renderFooter = useSlot<React.ComponentProps<typeof BottomSheetFooter>>((place) => (
    <BottomSheetFooter {...place}>
      <View style={styles.footer}>
        <LinearGradient colors={GRADIENT_COLORS} style={styles.fade} />
        <PrimaryButton colorScheme="light" widthType="auto" text={COMMON_STRINGS.notifyMe} onPress={notify} />
      </View>
    </BottomSheetFooter>
  ));

  return (
    <PathSheet
      ref={sheet}
      snapPoints={[0.65 * height, 0.85 * height]}
      backgroundColor={allColors.gray[100]}
      layerStyle={bounceStyle}
      slidesIn
      isHeld={isHeld}
      footerComponent={renderFooter}
      onClose={onClose}
    >
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <UpcomingStoriesList stories={upcomingStories.filter(({ title, subtitle }) => title || subtitle)} />
      </BottomSheetScrollView>
    </PathSheet>
  );
}

const createStyleSheet = (_colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    content: { paddingTop: spacing.m, paddingHorizontal: spacing.xl, paddingBottom: bottom + 180 },
    footer: {
      paddingHorizontal: spacing.xl,
      paddingBottom: BOUNCE_HEIGHT + getPageBottomPadding(bottom),
      backgroundColor: allColors.gray[100],
    },
    fade: { position: 'absolute', top: -40, left: 0, right: 0, height: 40, pointerEvents: 'none' },
  });
