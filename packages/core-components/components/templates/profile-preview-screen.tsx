import Settings from 'lucide-react-native/icons/settings';
import { type ComponentProps, memo, useRef } from 'react';
import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { SETTINGS_STRINGS } from '../../strings/settings-strings';
import type { ThemeName } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { getUsernameAvatarBackground, getUsernameInitials } from '../../utilities/user-avatar';
import { IconButton } from '../buttons/icon-button';
import { ShareFeedbackButton } from '../buttons/icon-buttons';
import { CoreText } from '../core-text';
import { NavigationHeader } from '../headers/navigation-header';
import type { SheetHandle } from '../sheets/use-sheet-handle';
import { ContentPreviewScreenTemplate } from './content-preview-screen-template';
import {
  type FeedbackSubmission,
  type FeedbackToast,
  type FeedbackTrackEvent,
  ProfileFeedbackDrawer,
} from './profile-feedback-drawer';

export const PROFILE_PREVIEW_AVATAR_SIZE = 192;

type ProfilePreviewScreenProps = ComponentProps<typeof ContentPreviewScreenTemplate> & {
  username: string;
  /** Takes the place of the initials. */
  profileImage?: ImageSourcePropType;
  showUserSection?: boolean;
  onSettingsPress?: () => void;
  enableFeedbackButton?: boolean;
  /** Tells how the sending of a feedback went. */
  showFeedbackToast?: boolean;
  /** May return a promise. */
  onFeedbackSubmit?: (submission: FeedbackSubmission) => unknown;
  onFeedbackTrackEvent?: (event: FeedbackTrackEvent) => void;
  /** A system alert takes its place. */
  onShowFeedbackToast?: (toast: FeedbackToast) => void;
  feedbackOrigin?: string;
  feedbackHighlightId?: FeedbackSubmission['highlightId'];
  feedbackHighlightTitle?: string;
  theme?: ThemeName;
  avatarStyle?: StyleProp<ViewStyle>;
};

/** A user's own page, with a way to the settings and one to tell what is wrong. */
export const ProfilePreviewScreen = memo(function ProfilePreviewScreen({
  username,
  profileImage,
  showUserSection = true,
  onSettingsPress,
  enableFeedbackButton = true,
  showFeedbackToast = true,
  onFeedbackSubmit,
  onFeedbackTrackEvent,
  onShowFeedbackToast,
  feedbackOrigin,
  feedbackHighlightId,
  feedbackHighlightTitle,
  children,
  theme,
  avatarStyle,
  ...templateProps
}: ProfilePreviewScreenProps) {
  const { styles } = useStyles(createProfilePreviewScreenStyles, theme);
  const feedbackSheet = useRef<SheetHandle>(null);

  function openFeedback() {
    onFeedbackTrackEvent?.({ eventName: 'Open Feedback Creation', payload: {} });
    feedbackSheet.current?.present();
  }

  const buttons = (
    <View style={styles.buttons}>
      <ShareFeedbackButton
        variant="transparent"
        disabled={!enableFeedbackButton}
        onPress={openFeedback}
        theme={theme}
      />
      <IconButton
        icon={Settings}
        aria-label={SETTINGS_STRINGS.TITLE}
        variant="transparent"
        disabled={!onSettingsPress}
        onPress={onSettingsPress}
        theme={theme}
      />
    </View>
  );
  return (
    <>
      <ContentPreviewScreenTemplate {...templateProps}>
        <View>
          <NavigationHeader right={buttons} theme={theme} />
          {showUserSection && (
            <View style={styles.user}>
              <View style={[styles.avatar, { backgroundColor: getUsernameAvatarBackground(username) }, avatarStyle]}>
                {profileImage ? (
                  <Image source={profileImage} resizeMode="cover" style={styles.picture} />
                ) : (
                  <CoreText aria-hidden variant="display/40-extrabold" style={styles.initials}>
                    {getUsernameInitials(username)}
                  </CoreText>
                )}
              </View>
              <CoreText variant="heading/24-bold" style={styles.username}>
                {username}
              </CoreText>
            </View>
          )}
        </View>
        {children}
      </ContentPreviewScreenTemplate>
      <ProfileFeedbackDrawer
        bottomSheetRef={feedbackSheet}
        onSubmit={onFeedbackSubmit}
        onTrackEvent={onFeedbackTrackEvent}
        onShowToast={onShowFeedbackToast}
        showFeedbackToast={showFeedbackToast}
        origin={feedbackOrigin}
        highlightId={feedbackHighlightId}
        highlightTitle={feedbackHighlightTitle}
        theme={theme}
      />
    </>
  );
});
ProfilePreviewScreen.displayName = 'ProfilePreviewScreen';

export const createProfilePreviewScreenStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    buttons: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing['spacing-8'],
      marginBottom: spacing['spacing-16'],
    },
    user: { alignItems: 'center', gap: spacing['spacing-32'] },
    avatar: {
      width: PROFILE_PREVIEW_AVATAR_SIZE,
      height: PROFILE_PREVIEW_AVATAR_SIZE,
      borderRadius: PROFILE_PREVIEW_AVATAR_SIZE / 2,
      justifyContent: 'center',
      alignItems: 'center',
      overflow: 'hidden',
    },
    picture: { width: '120%', height: '120%' },
    initials: { textAlign: 'center', color: colors.text.inverted },
    username: { width: '100%', textAlign: 'center', color: colors.text.primary },
  });
