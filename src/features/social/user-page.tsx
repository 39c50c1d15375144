import { Animated, StyleSheet, View } from 'react-native';

import { BOTTOM_BAR_HEIGHT } from '@/foundation/constants';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { ScreenTemplate } from '@/ui/screen-template';
import { NotFoundMessage } from '@/ui/templates/not-found';
import { GenericAnimatedTopbar } from '@/ui/top-bar/generic-animated-topbar';
import { useBackHandler } from '@/ui/use-back-handler';
import { useClosePage } from '@/ui/use-close-page';
import { useStatusBarStyle } from '@/ui/use-status-bar-style';
import { useStyles } from '@/ui/use-styles';

import { useVisitedUser, type WantedUser } from './use-visited-user';
import { UserPageHeader } from './user-page-header';
import { UserPagePlaceholder } from './user-page-placeholder';
import { ICON_ON_BACKDROP, VisitedUserTopbarActions } from './visited-user-topbar-actions';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.UserPage': WantedUser;
  }
}

/** Somebody's page, the reader's own included. */
export const UserPage = (wanted: WantedUser) => (
  <ScreenTemplate>
    <UserPageContainer {...wanted} />
  </ScreenTemplate>
);

type UserPageContainerProps = WantedUser & {
  /** On the profile tab, from where there is no way back. */
  onRoot?: boolean;
  /** Another tab has the back button and the status bar to itself. */
  isTabFocused?: boolean;
};

export function UserPageContainer({ onRoot = false, isTabFocused = true, ...wanted }: UserPageContainerProps) {
  const { styles } = useStyles(createStyleSheet);
  const { closePage } = useClosePage();
  const { content, ...visit } = useVisitedUser(wanted);
  const isOnBackdrop = content === 'user';
  useStatusBarStyle('light', !isTabFocused || !isOnBackdrop);
  useBackHandler(onRoot ? undefined : closePage, [onRoot, closePage], !isTabFocused);
  return (
    <View style={styles.page}>
      <GenericAnimatedTopbar
        closeIconType="back-arrow"
        topbarProps={{
          type: 'separator-fade-in',
          scrollY: NOT_SCROLLED,
          onClose: closePage,
          disableLeftIcon: onRoot,
          leftIconProps: isOnBackdrop ? ICON_ON_BACKDROP : undefined,
          rightComponent: content !== 'placeholder' && <VisitedUserTopbarActions {...{ ...visit, isOnBackdrop }} />,
        }}
      />
      {content === 'placeholder' && <UserPagePlaceholder />}
      {content === 'nobody' && <NotFoundMessage>{PAGES_STRINGS['bv.UserPage'].userNotFound}</NotFoundMessage>}
      {content === 'user' && (
        <View style={styles.user}>
          <UserPageHeader userId={visit.userId} />
        </View>
      )}
    </View>
  );
}

/** Without a value the bar would show its background at once. */
const NOT_SCROLLED = new Animated.Value(0);

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      width: '100%',
      overflow: 'hidden',
      backgroundColor: commonColor[colorScheme].surfaces.background,
    },
    user: { flex: 1, marginBottom: BOTTOM_BAR_HEIGHT },
  });
