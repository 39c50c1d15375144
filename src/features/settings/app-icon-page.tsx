import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  AppIconDefaultSvg,
  AppIconEternalFlameSvg,
  AppIconRetroSvg,
  AppIconWildfireSvg,
  LockFullSvg,
} from '@/artwork/drawings';
import type { DrawingProps } from '@/artwork/create-drawing';
import { overlayController } from '@/foundation/controller-slots';
import { APP_ICONS, type AppIcon } from '@/foundation/enumerations';
import { useSelectViewObject } from '@/foundation/storage/view-object';
import { useOnScrollYAnimated } from '@/foundation/use-on-scroll-y-animated';
import { navigateToChangeAppIconAlert } from '@/navigation/page-openers';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserStreaks } from '@/store/profile/profile-selectors';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { getSpaceKeyProps } from '@/ui/buttons/space-key';
import { WeekCalendarDay } from '@/ui/calendar/week-calendar-day';
import { CorvaneText } from '@/ui/corvane-text';
import { ScreenTemplate } from '@/ui/screen-template';
import { AnimatedScrollView } from '@/ui/scroll/animated-scroll-view';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

export const SETTINGS_APP_ICON_SIZE = 64;

type IconEntry = {
  Drawing: ComponentType<DrawingProps>;
  title: string;
  subtitle: string;
  /** In days. */
  neededStreak?: number;
};

const ICONS: Record<AppIcon, IconEntry> = {
  default: { Drawing: AppIconDefaultSvg, title: 'Default', subtitle: 'The classic version' },
  wildfire: {
    Drawing: AppIconWildfireSvg,
    title: 'Wildfire',
    subtitle: 'Active with a 14-day Streak or more',
    neededStreak: 14,
  },
  eternal_flame: {
    Drawing: AppIconEternalFlameSvg,
    title: 'Eternal Flame',
    subtitle: 'Active with a 30-day Streak or more',
    neededStreak: 30,
  },
  retro: { Drawing: AppIconRetroSvg, title: 'Retro', subtitle: 'The old-school version' },
};

/** Which icon the phone's launcher shows. Two of them have to be earned. */
export function AppIconPage() {
  const { closePage } = useClosePage();
  const { scrollY, onScroll } = useOnScrollYAnimated();
  return (
    <ScreenTemplate
      testID="bv.AppIconPage"
      topbarProps={{ title: 'App Icon', scrollY, onClose: closePage }}
      containerStyle={{ paddingTop: spacing.m }}
    >
      <AnimatedScrollView onScroll={onScroll} scrollEventThrottle={16} showsVerticalScrollIndicator={false}>
        <View role="radiogroup">
          {APP_ICONS.map((appIcon) => (
            <AppIconRow key={appIcon} type={appIcon} />
          ))}
        </View>
      </AnimatedScrollView>
    </ScreenTemplate>
  );
}

export function AppIconRow({ type }: { type: AppIcon }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const isInUse = useSelectViewObject(({ appIcon = 'default' }) => appIcon) === type;
  const { currentStreak } = useAppSelector(selectCurrentUserStreaks);
  const { Drawing, title, subtitle, neededStreak = 0 } = ICONS[type];
  const isLocked = (currentStreak ?? 0) < neededStreak;

  function choose() {
    if (isInUse) return;
    if (isLocked) overlayController?.showToast({ type: 'error-toast', errorText: 'The icon is locked' });
    else void navigateToChangeAppIconAlert({ props: { appIcon: type } });
  }
  return (
    <PressableScale
      role="radio"
      aria-checked={isInUse}
      accessibilityLabel={[title, subtitle, ...(isLocked ? [ACTIONS_STRINGS.locked] : [])].join(', ')}
      onPress={choose}
      {...getSpaceKeyProps(choose)}
      style={styles.row}
    >
      <View style={styles.icon}>
        <Drawing width={SETTINGS_APP_ICON_SIZE} height={SETTINGS_APP_ICON_SIZE} />
        {isLocked && <View style={styles.veil} />}
      </View>
      <View style={styles.texts}>
        <CorvaneText type="heading-20-semi-bold" style={styles.text}>
          {title}
        </CorvaneText>
        <CorvaneText type="subtext-14-regular" style={styles.text}>
          {subtitle}
        </CorvaneText>
      </View>
      {isLocked ? (
        <View style={styles.lock}>
          <LockFullSvg fill={commonColor[colorScheme].text.disabled} />
        </View>
      ) : (
        <WeekCalendarDay type={isInUse ? 'checked' : 'empty'} emptySvgInnerStyle={styles.emptyMark} />
      )}
    </PressableScale>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginVertical: spacing.xs,
      marginHorizontal: spacing.m,
    },
    icon: {
      width: SETTINGS_APP_ICON_SIZE,
      height: SETTINGS_APP_ICON_SIZE,
      marginLeft: 5.18,
      marginRight: 10.5,
      borderRadius: borderRadius.medium,
      overflow: 'hidden',
    },
    veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
    texts: { flex: 1, paddingLeft: spacing.xxs },
    text: { color: text.primary },
    lock: { marginRight: 6 },
    emptyMark: { backgroundColor: surfaces.background },
  });
};
