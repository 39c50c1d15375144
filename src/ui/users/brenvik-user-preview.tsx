import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { ACTIVE_OPACITY } from '@/foundation/constants';
import { navigateToUserPage } from '@/navigation/page-openers';
import { getUserBrenvikerName, type UserSummary } from '@/store/users/user-normalisers';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';

import { CorvaneText } from '../corvane-text';
import { BlurProgressAvatar } from '../images/blur-progress-avatar';
import { useStyles } from '../use-styles';
import { FollowButton } from './follow-button';
import { PlaceCount } from './place-count';

type BrenvikUserPreviewProps = {
  userData: UserSummary;
  style?: StyleProp<ViewStyle>;
  /** Where the follow button reports to be. */
  locationAnalytics?: string;
  /** Shows as a badge over the photo. */
  place?: number;
  enableDivider?: boolean;
  enablePadding?: boolean;
  /** Lies over the photo, in its box. */
  decoration?: ReactNode;
  onUserPress?: () => void;
  /** A tap then opens no page, but still runs its callback. */
  disablePress?: boolean;
  /** Runs once a follow has been started. */
  onFollowPress?: () => void;
  disableFollowButton?: boolean;
  /** Takes the place of the follow button. */
  rightComponent?: ReactNode;
};

/** One person in a list. A tap opens their page. */
export function BrenvikUserPreview({
  userData,
  style,
  locationAnalytics,
  place,
  enableDivider = false,
  enablePadding = false,
  decoration,
  onUserPress,
  disablePress = false,
  onFollowPress,
  disableFollowButton = false,
  rightComponent,
}: BrenvikUserPreviewProps) {
  const { styles } = useStyles(createStyleSheet);
  const { id, photo, photoBlurhash } = userData;
  const [fullName, handle] = getUserBrenvikerName(userData);
  const name = fullName.trim() || handle;

  function onPress() {
    onUserPress?.();
    if (!disablePress) void navigateToUserPage({ props: { userId: id, fetchUserBy: 'id' } });
  }
  return (
    <View style={style}>
      <View style={[styles.row, enablePadding && styles.padded]}>
        {place !== undefined && <PlaceCount place={place} style={styles.place} />}
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={name ? undefined : ACTIONS_STRINGS.viewProfile}
          activeOpacity={ACTIVE_OPACITY}
          onPress={onPress}
          style={styles.person}
        >
          <View>
            <BlurProgressAvatar size="l" photo={photo} blurhash={photoBlurhash} progressDisabled />
            <View style={styles.decoration}>{decoration}</View>
          </View>
          <View style={styles.names}>
            <CorvaneText type="body-16-semi-bold" numberOfLines={1} style={styles.name}>
              {name}
            </CorvaneText>
            <CorvaneText type="subtext-14-regular" numberOfLines={1} style={styles.handle}>
              {handle}
            </CorvaneText>
          </View>
        </TouchableOpacity>
        {rightComponent ??
          (!disableFollowButton && (
            <FollowButton userId={id} onPress={onFollowPress} {...{ name, locationAnalytics }} />
          ))}
      </View>
      {enableDivider && <View style={styles.divider} />}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
    padded: { marginVertical: spacing.m },
    place: { position: 'absolute', top: 6, left: -10 },
    person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s },
    decoration: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    names: { flex: 1 },
    name: { lineHeight: scaleToFontSettings(20), color: text.primary },
    handle: { marginTop: 2, color: text.disabled },
    divider: { width: '100%', height: 1, backgroundColor: surfaces.underground },
  });
};
