import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { LongList } from '@/kit/lists/LongList';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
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

const getTransactionKey = ({ kind, id }: TransactionRecord) => `${kind} ${id}`;
const Separator = () => <View style={styles.separator} />;
const BottomSpacer = () => <View style={styles.footer} />;
const GalleryTransactionCardsLoading = () => (
  <View style={styles.skeletons}>
    <SkeletonColumn count={4} height={TRANSACTION_CARD_HEIGHT} />
  </View>
);

/** The manager's purchases, sales, trades and rewards, newest first. */
export const GalleryTransaction = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const push = useNavigationPush();
  const { loading, isLoadingMore, isRefreshing, endReached, hasFailed } = useAppSelector(transactions.of(id).select);
  const rows = useAppSelector((state) => selectFilteredTransactionCards(state, id));
  const listRef = useRef<FlashListRef<TransactionRecord>>(null);
  useScrollToTopOnChange(!rows.length, listRef);
  const managerSlug = useAppSelector((state) => selectGalleryManagerSlug(state, id));
  // The manager's Vexalo address is needed to tell which side of an offer is theirs.
  const managerInfoRequest = useGetGalleryManagerInfoQuery({ managerSlug }, { skip: !managerSlug });
  const vexaloAddress = managerInfoRequest.data?.manager?.VexaloAddress;
  const fetchMissingAddress = () => {
    if (managerSlug && !vexaloAddress) void managerInfoRequest.refetch();
  };
  const retry = () => {
    fetchMissingAddress();
    if (hasFailed) void dispatch(getTransactions({ id }));
  };
  const refresh = () => {
    fetchMissingAddress();
    void dispatch(refetchTransactions({ id }));
  };
  useEffect(() => {
    void dispatch(getTransactions({ id }));
    return () => void dispatch(resetTransactionsState({ id }));
  }, [dispatch, id]);
  useRefreshWhenStale(() => dispatch(refetchTransactions({ id, silent: true })));

  const loadMore = () => {
    if (vexaloAddress && rows.length && !isLoadingMore && !endReached) void dispatch(loadMoreTransactions({ id }));
  };
  const emptyListContent =
    hasFailed || !vexaloAddress ? (
      <RequestErrorMessage onRetry={retry} />
    ) : (
      <SmallEmptyState icon="vexaloCard" text={t('gallery.transactions.emptyState')} />
    );
  return (
    <View style={styles.page}>
      <LongList
        ref={listRef}
        data={vexaloAddress ? rows : []}
        extraData={vexaloAddress}
        keyExtractor={getTransactionKey}
        renderItem={({ item }) => <TransactionCard transaction={item} address={vexaloAddress ?? ''} />}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={Separator}
        ListEmptyComponent={
          loading || (managerInfoRequest.isFetching && !vexaloAddress)
            ? GalleryTransactionCardsLoading
            : emptyListContent
        }
        ListFooterComponent={isLoadingMore ? GalleryTransactionCardsLoading : BottomSpacer}
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
        refreshControl={<RefreshControlCustom refreshing={isRefreshing} onRefresh={refresh} />}
      />
      <FloatingFilterButton
        title={t('filters.filters')}
        notificationCountSelector={(state) => selectTransactionsActiveFilters(state, id)}
        onPress={() => push('GalleryTransactionsFilters', { id })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  separator: { height: SPACING.s },
  footer: { height: FLOATING_BUTTON_TOTAL_HEIGHT },
  skeletons: { paddingTop: SPACING.s },
});
