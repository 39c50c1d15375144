import { ReportEntityType } from '@/foundation/enumerations';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigateToReportDrawer } from '@/navigation/page-openers';
import { useAppSelector } from '@/store/hooks';
import { selectLoggedState } from '@/store/profile/profile-selectors';
import { selectUserProperty } from '@/store/users/user-selectors';

import type { PickerOption } from '../templates/options-picker/option-row';
import { useStyles } from '../use-styles';
import { useOpenUserBlockDrawer } from '../users/user-block-drawer';
import { AllMoreOptionsItems, RED_OPTION } from './more-options-items';
import { getProfileLink, shareWebUrl } from './share-web-url';

/** What can be done about another user. */
export function useProfileMenuOptions({ isCurrentUser, userId }: { isCurrentUser: boolean; userId: number }) {
  const { colorScheme } = useStyles();
  const isLoggedIn = useAppSelector(selectLoggedState);
  const isBlocked = useAppSelector(selectUserProperty(userId, 'blocked')) ?? false;
  const { openUserBlockDrawer } = useOpenUserBlockDrawer({ userId, isBlocked });
  if (!isLoggedIn || isCurrentUser) return [];

  function onSharePress() {
    const properties = { location: 'profile-share-button', contentType: 'user' };
    Analytics.logEvent(Events.sharing.openShareModal, properties, ['amplitude']);
    void shareWebUrl(getProfileLink(userId));
  }
  const onReportPress = () => void navigateToReportDrawer({ props: { type: ReportEntityType.User, userId } });

  const { share, report, block, unblock } = AllMoreOptionsItems(colorScheme);
  const options: PickerOption[] = [
    { ...share, onPress: onSharePress },
    { ...report, optionTextStyle: RED_OPTION, onPress: onReportPress },
    { ...(isBlocked ? unblock : block), optionTextStyle: RED_OPTION, onPress: openUserBlockDrawer },
  ];
  return options;
}
