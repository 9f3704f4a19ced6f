import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFreshPage } from '@/hooks/useFresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
import type { TransactionRecord } from '@/records/gallery';
import { useGetGalleryManagerInfoQuery } from '@/store/gallery/galleryApi';
import { resetTransactionsState, selectGalleryManagerSlug } from '@/store/gallery/gallerySlice';
import {
  selectFilteredTransactionCards,
  transactions,
  getTransactions,
  loadMoreTransactions,
  refetchTransactions,
  selectTransactionsActiveFilters,
} from '@/store/gallery/transactions';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT, SPACING } from '@/theme/sizes';
import { TRANSACTION_CARD_HEIGHT, TransactionCard } from './TransactionCard';

const getKey = ({ kind, id }: TransactionRecord) => `${kind} ${id}`;
const Separator = () => <View style={styles.separator} />;
const Foot = () => <View style={styles.foot} />;
const GalleryTransactionCardsLoading = () => (
  <View style={styles.skeletons}>
    <SkeletonColumn count={4} height={TRANSACTION_CARD_HEIGHT} />
  </View>
);

/** What the manager has bought, sold, traded and won, the latest first. */
export const GalleryTransaction = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const push = useNavigationPush();
  const { loading, isLoadingMore, isRefreshing, endReached, hasFailed } = useAppSelector(transactions.of(id).select);
  const rows = useAppSelector((state) => selectFilteredTransactionCards(state, id));
  const list = useRef<FlashListRef<TransactionRecord>>(null);
  useScrollToTopWhen(!rows.length, list);
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  // It tells which side of an offer is the manager's.
  const { data, isLoading } = useGetGalleryManagerInfoQuery({ managerSlug }, { skip: !managerSlug });
  const address = data?.manager?.VexaloAddress ?? '';
  const load = () => void dispatch(getTransactions({ id }));
  useEffect(() => {
    void dispatch(getTransactions({ id }));
    return () => void dispatch(resetTransactionsState({ id }));
  }, [dispatch, id]);
  useFreshPage(() => dispatch(refetchTransactions({ id, quietly: true })));

  const loadMore = () => {
    if (rows.length && !isLoadingMore && !endReached) void dispatch(loadMoreTransactions({ id }));
  };
  const nothing = hasFailed ? (
    <RequestFailure onRetry={load} />
  ) : (
    <SmallEmptyState icon="vexaloCard" text={write('gallery.transactions.emptyState')} />
  );
  return (
    <View style={styles.page}>
      <LongList
        ref={list}
        data={isLoading ? [] : rows}
        extraData={address}
        keyExtractor={getKey}
        renderItem={({ item }) => <TransactionCard transaction={item} address={address} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={Separator}
        ListEmptyComponent={loading || isLoading ? GalleryTransactionCardsLoading : nothing}
        ListFooterComponent={isLoadingMore ? GalleryTransactionCardsLoading : Foot}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        refreshControl={
          <RefreshControlCustom
            refreshing={isRefreshing}
            onRefresh={() => void dispatch(refetchTransactions({ id }))}
          />
        }
      />
      <FloatingFilterButton
        title={write('filters.filters')}
        notificationCountSelector={(state) => selectTransactionsActiveFilters(state, id)}
        onPress={() => push('GalleryTransactionsFilters', { id })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  separator: { height: SPACING.s },
  foot: { height: FLOATING_BUTTON_TOTAL_HEIGHT },
  skeletons: { paddingTop: SPACING.s },
});
