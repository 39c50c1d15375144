import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ACTIVE_OPACITY, SCREEN_HEIGHT } from '@/foundation/constants';
import { timeSince } from '@/foundation/texts/date-functions';
import type { UserNotification } from '@/store/notifications/notification-normalisers';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { ThreeDotsIcon } from '@/ui/buttons/three-dots-icon';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import { NotificationEntryFooter } from './notification-entry-footer';
import { SwipeRow } from './swipe-row';

type NotificationEntryProps = {
  item: UserNotification;
  isRead: boolean;
  isLeaving: boolean;
  /** Whether the panel behind it may stay open. */
  isSwiped: boolean;
  onSwipe: (id: number) => void;
  onOpen: (item: UserNotification) => void;
  onMenu: (id: number) => void;
  onRemove: (id: number) => void;
};

export const ROW_MIN_HEIGHT = 84;
const AVATAR_SIZE = 34;

/** One row. A swipe to the left uncovers the way to remove it, which its menu has too. */
export const NotificationEntry = memo(function NotificationEntry({
  item,
  isRead,
  isLeaving,
  isSwiped,
  onSwipe,
  onOpen,
  onMenu,
  onRemove,
}: NotificationEntryProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { id, title, body, avatarUrl, createdAt } = item;
  const open = () => onOpen(item);

  return (
    <SwipeRow
      id={id}
      isSwiped={isSwiped}
      isLeaving={isLeaving}
      onSwipe={() => onSwipe(id)}
      onRemove={() => onRemove(id)}
    >
      <View style={[styles.row, isRead && styles.read]}>
        <TouchableOpacity
          accessibilityRole="button"
          activeOpacity={ACTIVE_OPACITY}
          onPress={open}
          style={styles.content}
        >
          <View style={styles.avatar}>
            <ImageWrapper source={avatarUrl} contentFit="cover" recyclingKey={avatarUrl} style={styles.photo} />
          </View>
          <View style={styles.texts}>
            {Boolean(title) && (
              <CorvaneText type="body-16-semi-bold" style={styles.title}>
                {title}
              </CorvaneText>
            )}
            {Boolean(body) && (
              <CorvaneText numberOfLines={3} style={styles.body}>
                {body}
              </CorvaneText>
            )}
          </View>
          <CorvaneText style={styles.age}>{timeSince({ time: createdAt })}</CorvaneText>
        </TouchableOpacity>
        <View style={styles.footer}>
          <NotificationEntryFooter item={item} onOpen={open} />
        </View>
        <ThreeDotsIcon
          hitSlop={6}
          fill={commonColor[colorScheme].text.disabled}
          onPress={() => onMenu(id)}
          iconStyle={styles.menu}
        />
      </View>
    </SwipeRow>
  );
});

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  const extraRoom = SCREEN_HEIGHT > 1100 ? 20 : 0;
  const indent = AVATAR_SIZE + spacing.s;
  return StyleSheet.create({
    row: {
      minHeight: ROW_MIN_HEIGHT,
      paddingHorizontal: spacing.m,
      paddingVertical: spacing.s + extraRoom,
      backgroundColor: surfaces.top,
      overflow: 'hidden', // spares a browser much of its painting while the list moves
    },
    read: { backgroundColor: surfaces.background },
    content: { flexDirection: 'row', gap: spacing.s },
    avatar: {
      width: AVATAR_SIZE,
      height: AVATAR_SIZE,
      borderRadius: AVATAR_SIZE / 2,
      backgroundColor: surfaces.surface,
      overflow: 'hidden',
    },
    photo: { width: AVATAR_SIZE, height: AVATAR_SIZE },
    texts: { flex: 1 },
    title: { lineHeight: scaleToFontSettings(22), color: text.primary },
    body: { color: text.secondary },
    age: { minWidth: 32, textAlign: 'right', color: text.secondary },
    footer: { marginLeft: indent, marginRight: spacing.xxxxl },
    menu: { position: 'absolute', right: spacing.s, top: spacing.s + extraRoom + 26 },
  });
};
