import { ScrollView, StyleSheet } from 'react-native';

import type { UserSummary } from '@/store/users/user-normalisers';
import { spacing } from '@/theme/spacing';

import { BrenvikUserPreview } from '../users/brenvik-user-preview';

export const DEFAULT_USER_MENTIONS_ROW_HEIGHT = 56;

type MentionsListDrawerProps = {
  /** How many rows high the list may be, in parts of a row too. */
  maxItemsShown: number;
  onPress: (user: UserSummary) => void;
  users: UserSummary[];
};

/** People to choose from while the keyboard is open. */
export const MentionsListDrawer = ({ maxItemsShown, onPress, users }: MentionsListDrawerProps) => (
  <ScrollView
    keyboardShouldPersistTaps="always"
    style={[styles.list, { maxHeight: maxItemsShown * DEFAULT_USER_MENTIONS_ROW_HEIGHT }]}
  >
    {users.map((user, index) => (
      <BrenvikUserPreview
        key={user.id}
        userData={user}
        onUserPress={() => onPress(user)}
        disablePress
        disableFollowButton
        enablePadding
        enableDivider={index < users.length - 1}
        style={styles.row}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { width: '100%' },
  row: { marginHorizontal: spacing.m },
});
