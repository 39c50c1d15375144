import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { type Animated, RefreshControl, StyleSheet, View } from 'react-native';

import { navigateToOptionsPickerDrawer } from '@/navigation/navigation';
import type { UserNotification } from '@/store/notifications/notification-normalisers';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { LoadingIndicator } from '@/ui/loading-indicator';
import { useNotificationsMenuOptions } from '@/ui/menus/use-notifications-menu-options';
import { noteFeedMotion } from '@/ui/scroll/feed-rest';
import { RowInTurn } from '@/ui/scroll/row-in-turn';
import { SEPARATOR_FADE_DISTANCE } from '@/ui/scroll/separator-style';
import { useLatest } from '@/ui/use-latest';
import { useStyles } from '@/ui/use-styles';

import { NotificationEntry, ROW_MIN_HEIGHT } from './notification-entry';
import { getFooterKind } from './notification-entry-footer';
import { NotificationListEmpty } from './notification-list-empty';
import { handleNavigationOnPress } from './open-notification';
import { PlaceholderNotificationsScreen } from './placeholder-notifications-screen';
import { useNotificationList } from './use-notification-list';

/** What has happened since the last visit. `scrollY` follows the list. */
export function NotificationList({ scrollY }: { scrollY: Animated.Value }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const list = useRef<FlashListRef<UserNotification>>(null);
  const { notifications, requestStatus, read, leaving, refresh, loadMore, markAsRead, remove } = useNotificationList({
    // Or the list would leave the row's view beneath that of the next one, where a screen reader finds it.
    beforeRemoval: () => list.current?.prepareForLayoutAnimationRender(),
  });
  const [swipedId, setSwipedId] = useState<number>();
  const menuId = useRef<number>(undefined);
  const barOffset = useRef(0);

  /** Each new value draws the bar again, which changes only at the beginning of the way. */
  function onMove(offset: number) {
    noteFeedMotion();
    const next = Math.min(offset, SEPARATOR_FADE_DISTANCE);
    if (next !== barOffset.current) scrollY.setValue(next);
    barOffset.current = next;
  }
  const options = useNotificationsMenuOptions(() => {
    if (menuId.current !== undefined) void remove(menuId.current);
  });

  // The rows are drawn anew only for what they show, so they get functions that never change.
  const latest = useLatest({
    open(item: UserNotification) {
      handleNavigationOnPress(item);
      void markAsRead(item.id);
    },
    openMenu(id: number) {
      menuId.current = id;
      void navigateToOptionsPickerDrawer({ props: { options, colorScheme } }).catch(() => {});
    },
    remove: (id: number) => void remove(id),
  });
  const [actions] = useState(() => ({
    onSwipe: setSwipedId,
    onOpen: (item: UserNotification) => latest.current.open(item),
    onMenu: (id: number) => latest.current.openMenu(id),
    onRemove: (id: number) => latest.current.remove(id),
  }));

  if (requestStatus === 'initial-loading') return <PlaceholderNotificationsScreen />;
  return (
    <FlashList
      ref={list}
      data={notifications}
      extraData={[read, leaving, swipedId]}
      renderItem={({ item }) => (
        <RowInTurn id={item.id} height={ROW_MIN_HEIGHT}>
          <NotificationEntry
            {...actions}
            item={item}
            isRead={item.wasClicked === true || read.has(item.id)}
            isLeaving={leaving.has(item.id)}
            isSwiped={swipedId === item.id}
          />
        </RowInTurn>
      )}
      keyExtractor={getKey}
      getItemType={getFooterKind}
      maintainVisibleContentPosition={{ disabled: true }}
      showsVerticalScrollIndicator={false}
      onScroll={({ nativeEvent }) => onMove(nativeEvent.contentOffset.y)}
      refreshControl={
        <RefreshControl
          refreshing={false}
          onRefresh={refresh}
          colors={NO_COLORS}
          progressBackgroundColor="transparent"
        />
      }
      onEndReached={loadMore}
      onEndReachedThreshold={0.01}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={<NotificationListEmpty onRetry={requestStatus === 'failure' ? refresh : undefined} />}
      ListFooterComponent={<LoadingIndicator isLoading={requestStatus === 'loading'} />}
      contentContainerStyle={styles.content}
    />
  );
}

const getKey = ({ id }: UserNotification) => String(id);

/** The placeholders show that the list comes anew. */
const NO_COLORS = ['transparent'];

function Separator() {
  const { styles } = useStyles(createStyleSheet);
  return <View style={styles.separator} />;
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    content: { paddingBottom: 90 },
    separator: { height: 1, backgroundColor: commonColor[colorScheme].surfaces.underground },
  });
