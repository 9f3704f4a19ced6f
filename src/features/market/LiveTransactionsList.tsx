import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LIVE_MARKET_AUTO_REFRESH_INTERVAL } from '@/constants/market';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useReloadOnFilterChange } from '@/hooks/useReloadOnFilterChange';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { FlashList } from '@/kit/lists/FlashList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { FilteredList } from '@/store/lists/filteredList';
import { useAppDispatch, useAppSelector, type AppThunk, type RootState } from '@/store/store';
import { selectVexaloId } from '@/store/user/selectors';
import { MARKET_PAGE_SEPARATOR_HEIGHT } from '@/theme/marketSizes';
import type { LiveTransaction } from '@/utils/liveTransactions';
import { marketPageStyles } from './marketPageStyles';
import { TransactionCardsLoading } from './TransactionCardsLoading';
import { TransactionCardWrapper } from './TransactionCardWrapper';

/** Configuration of one of the market's lists. */
export interface LiveListConfig<Transaction> {
  source: Pick<
    FilteredList<object, Transaction>,
    'select' | 'selectFilters' | 'selectEffectiveFilters' | 'selectVisibleRows' | 'loadFirst' | 'loadNext' | 'loadAgain'
  >;
  getId: (transaction: Transaction) => string;
  selectActiveFilters: (state: RootState) => number;
  /** Sets the user's currency and favorite scarcity as initial filters. */
  initializeFilters?: () => AppThunk<void>;
  emptyTextKey: TextKey;
  filtersRoute: 'LiveAuctionsSettings' | 'LiveOffersSettings' | 'LiveBundleFilters';
  renderItem: ListRenderItem<Transaction>;
  /** Space between rows, if it differs from the default. */
  gap?: number;
}

export const renderTransaction: ListRenderItem<LiveTransaction> = ({ item }) => (
  <TransactionCardWrapper transaction={item} />
);

/**
 * Empty row at the top of the list. The list keeps its first visible row in place when rows are added, so if the user
 * is at the top, new transactions appear right below this row.
 */
const TOP_ROW = 'top';
/** Empty row at the end of the list. See `useRows`. */
const END_ROW = 'end';
type TransactionRow<Transaction> = Transaction | typeof TOP_ROW | typeof END_ROW;
const isEmptyRow = (row: unknown) => row === TOP_ROW || row === END_ROW;

interface ListState<Transaction> {
  transactions: readonly Transaction[];
  rows: TransactionRow<Transaction>[];
}

/**
 * Returns the rows of the list. Their number changes with each refresh, because `FlashList` may otherwise lose its first
 * visible row. This would happen when auctions end and as many others follow at the end of the list.
 */
const useRows = <Transaction,>(transactions: readonly Transaction[]) => {
  const [list, setList] = useState<ListState<Transaction>>({ transactions: [], rows: [] });
  if (list.transactions === transactions) return list.rows;
  const rows: typeof list.rows = transactions.length ? [TOP_ROW, ...transactions] : [];
  if (rows.length && rows.length === list.rows.length) rows.push(END_ROW);
  setList({ transactions, rows });
  return rows;
};

/** Auctions, offers or bundles on the market that match the user's filters. */
export const LiveTransactionsList = <Transaction,>({ list }: { list: LiveListConfig<Transaction> }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const translate = useTranslate();
  const t = useT();
  const listRef = useRef<FlashListRef<TransactionRow<Transaction>>>(null);
  useScrollToTop(listRef);

  const transactions = useAppSelector(list.source.selectVisibleRows);
  const rows = useRows(transactions);
  const isLoading = useAppSelector((state) => list.source.select(state).loading);
  const hasFailed = useAppSelector((state) => list.source.select(state).hasFailed);
  const isLoadingMore = useAppSelector((state) => list.source.select(state).isLoadingMore);
  const hasLoadingMoreFailed = useAppSelector((state) => list.source.select(state).hasMoreFailed);
  const isEndReached = useAppSelector((state) => list.source.select(state).endReached);

  const loadTransactions = useCallback(() => {
    if (list.initializeFilters) dispatch(list.initializeFilters());
    void dispatch(list.source.loadFirst());
  }, [dispatch, list]);
  const userId = useAppSelector(selectVexaloId); // the initial filters depend on the profile, which may load later
  useEffect(loadTransactions, [loadTransactions, userId]);
  const refreshTransactions = () => dispatch(list.source.loadAgain());
  // If a selected watchlist has changed, refresh the rows and keep them on screen. Without rows, show the loading state
  // instead, because the empty state may be outdated.
  useReloadOnFilterChange(list.source, loadTransactions, transactions.length ? refreshTransactions : loadTransactions);
  useAutoRefresh(refreshTransactions, LIVE_MARKET_AUTO_REFRESH_INTERVAL, { isFetched: true });
  const loadMore = () => void dispatch(list.source.loadNext());
  const canLoadMore = transactions.length > 0 && !isLoadingMore && !isEndReached && !hasLoadingMoreFailed;

  // The last row has the same padding as the others. The list estimates the height of rows that aren't rendered yet,
  // and a wrong estimate interrupts scrolling to the top.
  const rowStyle = { paddingBottom: list.gap ?? MARKET_PAGE_SEPARATOR_HEIGHT };
  const renderEmptyList = () => {
    if (isLoading) return <TransactionCardsLoading />;
    return hasFailed ? (
      <RequestErrorMessage onRetry={loadTransactions} />
    ) : (
      <SmallEmptyState text={translate(list.emptyTextKey)} />
    );
  };
  return (
    <>
      <FlashList
        // Changing the filters empties the list. The new key then remounts it, so that it starts at the top. A refresh
        // keeps the rows and the scroll position.
        key={transactions.length ? 'rows' : 'none'}
        ref={listRef}
        data={rows}
        keyExtractor={(row) => (isEmptyRow(row) ? row : list.getId(row))}
        getItemType={(row) => (isEmptyRow(row) ? 'empty' : 'transaction')}
        renderItem={({ item, ...info }) =>
          isEmptyRow(item) ? (
            <View style={styles.empty} />
          ) : (
            <View style={rowStyle}>{list.renderItem({ item, ...info })}</View>
          )
        }
        ListEmptyComponent={renderEmptyList()}
        ListFooterComponent={
          <RequestResult
            request={{ isFetching: isLoadingMore, isError: hasLoadingMoreFailed, refetch: loadMore }}
            loading={<TransactionCardsLoading />}
          />
        }
        onEndReached={() => canLoadMore && loadMore()}
        onEndReachedThreshold={0.3}
        bounces={false}
        contentContainerStyle={marketPageStyles.listPaddingVertical}
      />
      <FloatingFilterButton
        title={t('filters.filters')}
        notificationCountSelector={list.selectActiveFilters}
        onPress={() => push(list.filtersRoute)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  empty: { height: 1 },
});
