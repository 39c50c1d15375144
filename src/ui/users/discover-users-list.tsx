import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useCallback } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  RefreshControl,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import type { RequestStatus } from '@/store/request-status';
import type { UserSummary } from '@/store/users/user-normalisers';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';

import { LoadingIndicator } from '../loading-indicator';
import { useComponentByContextType } from '../scroll/use-component-by-context-type';
import { useStyles } from '../use-styles';
import { BrenvikUserPreview } from './brenvik-user-preview';

type DiscoverUsersListProps = {
  users: UserSummary[];
  /** Asks for the next page, or for all anew. */
  fetchMoreUsers?: (isRefresh?: boolean) => void;
  requestStatus?: RequestStatus;
  listHeader?: ReactElement;
  listEmptyComponent?: ReactElement;
  isRefreshControlEnable?: boolean;
  /** Any but "other" is for a list inside a bottom sheet. */
  type?: string;
  /** Where the rows' follow buttons report to be. */
  locationAnalytics?: string;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  listRef?: Ref<FlashListRef<UserSummary>>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** People, as many as there are. */
export function DiscoverUsersList({
  users,
  fetchMoreUsers,
  requestStatus,
  listHeader,
  listEmptyComponent,
  isRefreshControlEnable = true,
  type = 'other',
  locationAnalytics,
  onScroll,
  listRef,
  contentContainerStyle,
}: DiscoverUsersListProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { AnimatedFlatListComponent: SheetList } = useComponentByContextType({ type });
  const tint = commonColor[colorScheme].text.secondary;
  const last = users.length - 1;
  const renderUser = useCallback(
    ({ item, index }: { item: UserSummary; index: number }) => (
      <BrenvikUserPreview
        userData={item}
        enablePadding
        enableDivider={index < last}
        locationAnalytics={locationAnalytics}
      />
    ),
    [last, locationAnalytics],
  );
  const listProps = {
    testID: 'users-list',
    data: users,
    renderItem: renderUser,
    keyExtractor: getKey,
    onScroll,
    onEndReached: () => fetchMoreUsers?.(),
    onEndReachedThreshold: 0.5,
    showsVerticalScrollIndicator: false,
    refreshControl: isRefreshControlEnable ? (
      <RefreshControl
        refreshing={requestStatus === 'initial-loading'}
        onRefresh={() => fetchMoreUsers?.(true)}
        progressViewOffset={60}
        tintColor={tint}
        colors={[tint]}
        progressBackgroundColor={commonColor.transparent}
      />
    ) : undefined,
    ListHeaderComponent: listHeader,
    ListEmptyComponent: listEmptyComponent,
    ListFooterComponent: (
      <View style={styles.footer}>
        <LoadingIndicator isLoading={requestStatus === 'loading'} />
      </View>
    ),
    contentContainerStyle: [styles.content, contentContainerStyle],
  };
  // The kit's list for pages drops frames with hundreds of people.
  return type === 'other' ? <FlashList ref={listRef} {...listProps} /> : <SheetList {...listProps} />;
}

const getKey = ({ id }: UserSummary) => String(id);

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) =>
  StyleSheet.create({
    content: {
      paddingHorizontal: spacing.m,
      paddingVertical: spacing.s,
      backgroundColor: commonColor[colorScheme].surfaces.background,
    },
    footer: { paddingBottom: insets.bottom + 60 },
  });
