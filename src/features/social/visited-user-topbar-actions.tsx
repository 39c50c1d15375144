import { StyleSheet, View } from 'react-native';

import { FeedbackSvg, SettingsSvg } from '@/artwork/drawings';
import { FeedbackOrigin } from '@/foundation/enumerations';
import { Analytics, Events } from '@/foundation/reports/analytics';
import {
  navigateToCreationFeedbackDrawer,
  navigateToOptionsPickerDrawer,
  navigateToSettingsPage,
} from '@/navigation/page-openers';
import { useAppSelector } from '@/store/hooks';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import type { RequestStatus } from '@/store/request-status';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { ThreeDotsIcon } from '@/ui/buttons/three-dots-icon';
import { useProfileMenuOptions } from '@/ui/menus/use-profile-menu-options';
import { useStyles } from '@/ui/use-styles';

/** Of the icons over a user's backdrop, which may be any picture, and is dark without one. */
export const ICON_ON_BACKDROP = {
  fill: commonColor.light.text.inverted,
  style: {
    shadowColor: commonColor.black,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.3,
    shadowRadius: 2,
  },
};

type VisitedUserTopbarActionsProps = {
  isCurrentUser: boolean;
  userId: number;
  requestStatus?: RequestStatus;
  /** The icons lie over the user's backdrop, not over an empty page. */
  isOnBackdrop: boolean;
};

/** The right end of the top bar of a user's page. */
export const VisitedUserTopbarActions = ({ isCurrentUser, ...visit }: VisitedUserTopbarActionsProps) =>
  isCurrentUser ? <OwnActions /> : <OtherUserMenu {...visit} />;

function OwnActions() {
  const isLoggedIn = useAppSelector(selectLoggedState);
  return (
    <View style={styles.row}>
      <IconButton
        accessibilityLabel={PAGES_STRINGS['bv.CreationFeedbackDrawer'].title}
        disabled={!isLoggedIn}
        onPress={() => void navigateToCreationFeedbackDrawer({ props: { origin: FeedbackOrigin.Profile } })}
      >
        <FeedbackSvg {...ICON_ON_BACKDROP} />
      </IconButton>
      <IconButton
        accessibilityLabel={PAGES_STRINGS['bv.SettingsPage'].header.title}
        disabled={!isLoggedIn}
        onPress={() => void navigateToSettingsPage()}
      >
        <SettingsSvg {...ICON_ON_BACKDROP} />
      </IconButton>
    </View>
  );
}

function OtherUserMenu({ userId, requestStatus, isOnBackdrop }: Omit<VisitedUserTopbarActionsProps, 'isCurrentUser'>) {
  const { colorScheme } = useStyles();
  const isLoggedIn = useAppSelector(selectLoggedState);
  const options = useProfileMenuOptions({ isCurrentUser: false, userId });
  const { fill, style } = isOnBackdrop
    ? ICON_ON_BACKDROP
    : { fill: commonColor[colorScheme].text.primary, style: undefined };

  function onPress() {
    Analytics.logEvent(Events.consumption.optionsTap, { menu: 'profile-screen' }, ['amplitude']);
    void navigateToOptionsPickerDrawer({ props: { options, colorScheme } });
  }
  return (
    <ThreeDotsIcon
      width={22}
      height={22}
      fill={fill}
      dotsStyle={style}
      iconStyle={styles.dots}
      disabled={requestStatus !== 'success' || !isLoggedIn}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.xs },
  dots: { marginHorizontal: spacing.xxs },
});
