import type { FlashListProps } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT, MEDIUM_PLAYER_CARD_HEIGHT } from './cardSizes';

const MediumPlayerCardsLoading = () => (
  <SkeletonColumn count={4} height={MEDIUM_PLAYER_CARD_HEIGHT} gap={MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT} />
);

interface MediumPlayerCardsListProps<Item> extends Pick<
  FlashListProps<Item>,
  'data' | 'extraData' | 'getItemType' | 'keyExtractor' | 'ListHeaderComponent' | 'renderItem'
> {
  loading: boolean;
  isLoadingMore?: boolean;
  isRefreshing: boolean;
  hasFailed: boolean;
  /** The manager has cards; only the filters leave none. */
  isFilteredOut?: boolean;
  /** The header ends with a margin of its own. */
  closeToHeader?: boolean;
  onRetry: () => void;
  onEndReached: () => void;
  onRefresh: () => void;
}

const Separator = () => <View style={styles.separator} />;
const MoreLoading = () => (
  <View style={styles.more}>
    <MediumPlayerCardsLoading />
  </View>
);

/** A tab's list of the manager's cards: it waits, fails, is empty, goes on and is pulled down alike everywhere. */
export const MediumPlayerCardsList = <Item,>({
  loading,
  isLoadingMore = false,
  isRefreshing,
  hasFailed,
  isFilteredOut = false,
  closeToHeader = false,
  onRetry,
  onRefresh,
  ...list
}: MediumPlayerCardsListProps<Item>) => {
  const write = useWrite();
  const nothing = hasFailed ? (
    <RequestFailure onRetry={onRetry} />
  ) : (
    <SmallEmptyState
      withMarginTop={!closeToHeader}
      text={write('gwCenter.emptyStates.noPlayers')}
      subText={isFilteredOut ? write('gwCenter.pickScore.noDataDesc') : undefined}
    />
  );
  return (
    <LongList
      {...list}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={loading ? MediumPlayerCardsLoading : nothing}
      ListFooterComponent={isLoadingMore ? MoreLoading : Separator}
      onEndReachedThreshold={0.5}
      refreshControl={<RefreshControlCustom refreshing={isRefreshing} onRefresh={onRefresh} />}
    />
  );
};

const styles = StyleSheet.create({
  separator: { height: MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT },
  more: { paddingVertical: MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT },
});
