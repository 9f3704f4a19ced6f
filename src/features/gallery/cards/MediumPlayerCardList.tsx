import type { FlashListProps } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT, MEDIUM_PLAYER_CARD_HEIGHT } from './cardSizes';

const MediumPlayerCardsLoading = () => (
  <SkeletonColumn count={4} height={MEDIUM_PLAYER_CARD_HEIGHT} gap={MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT} />
);

interface MediumPlayerCardListProps<Item> extends Pick<
  FlashListProps<Item>,
  'data' | 'extraData' | 'getItemType' | 'keyExtractor' | 'ListHeaderComponent' | 'renderItem'
> {
  loading: boolean;
  isLoadingMore?: boolean;
  isRefreshing: boolean;
  hasFailed: boolean;
  /** Whether the manager has any cards. If so, an empty list suggests changing the filters. */
  hasAnyCards?: boolean;
  withoutEmptyStateMargin?: boolean;
  onRetry: () => void;
  onEndReached: () => void;
  onRefresh: () => void;
}

const Separator = () => <View style={styles.separator} />;
const LoadMoreFooter = () => (
  <View style={styles.more}>
    <MediumPlayerCardsLoading />
  </View>
);

/** List of a manager's cards, with loading, error and empty states, pagination and pull-to-refresh. */
export const MediumPlayerCardList = <Item,>({
  loading,
  isLoadingMore = false,
  isRefreshing,
  hasFailed,
  hasAnyCards = false,
  withoutEmptyStateMargin = false,
  onRetry,
  onRefresh,
  ...listProps
}: MediumPlayerCardListProps<Item>) => {
  const t = useT();
  const emptyListContent = hasFailed ? (
    <RequestErrorMessage onRetry={onRetry} />
  ) : (
    <SmallEmptyState
      withMarginTop={!withoutEmptyStateMargin}
      text={t('gwCenter.emptyStates.noPlayers')}
      subText={hasAnyCards ? t('gwCenter.pickScore.noDataDesc') : undefined}
    />
  );
  return (
    <LongList
      {...listProps}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={loading ? MediumPlayerCardsLoading : emptyListContent}
      ListFooterComponent={isLoadingMore ? LoadMoreFooter : Separator}
      onEndReachedThreshold={0.5}
      refreshControl={<RefreshControlCustom refreshing={isRefreshing} onRefresh={onRefresh} />}
    />
  );
};

const styles = StyleSheet.create({
  separator: { height: MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT },
  more: { paddingVertical: MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT },
});
