import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef, ListRenderItem } from '@shopify/flash-list';
import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { LIVE_MARKET_AUTO_REFRESH_INTERVAL } from '@/constants/market';
import { useFiltersInForce } from '@/hooks/useFiltersInForce';
import { useFresh } from '@/hooks/useFresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { Answer } from '@/kit/lists/Answer';
import { FlashList } from '@/kit/lists/FlashList';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import type { FilteredList } from '@/store/lists/filteredList';
import { useAppDispatch, useAppSelector, type PlainOperation, type RootState } from '@/store/store';
import { selectVexaloId } from '@/store/user/selectors';
import { ensurePriceInfo } from '@/store/utils/operations';
import { MARKET_PAGE_SEPARATOR_HEIGHT } from '@/theme/marketSizes';
import type { LiveTransaction } from '@/utils/liveTransactions';
import { marketPageStyles } from './marketPageStyles';
import { TransactionCardsLoading } from './TransactionCardsLoading';
import { TransactionCardWrapper } from './TransactionCardWrapper';

/** What tells one list of the market from the other. */
export interface LiveList<Transaction> {
  source: Pick<
    FilteredList<object, Transaction>,
    'select' | 'selectFilters' | 'selectInForce' | 'selectShown' | 'loadFirst' | 'loadNext' | 'loadAgain'
  >;
  getId: (transaction: Transaction) => string;
  selectActiveFilters: (state: RootState) => number;
  /** Where they begin with what the manager usually looks at. */
  initializeFilters?: () => PlainOperation<void>;
  /** Where there are no transactions. */
  emptyText: TextKey;
  filtersRoute: 'LiveAuctionsSettings' | 'LiveOffersSettings' | 'LiveBundleFilters';
  renderItem: ListRenderItem<Transaction>;
  /** Between its rows, if not the usual gap. */
  gap?: number;
}

/** The filters hold prices, which only the rates turn into ETH: whoever is faster than these waits for them. */
const open =
  <Transaction,>({ initializeFilters, source }: LiveList<Transaction>): PlainOperation =>
  async (dispatch) => {
    if (initializeFilters) dispatch(initializeFilters());
    await dispatch(ensurePriceInfo());
    await dispatch(source.loadFirst());
  };

export const renderTransaction: ListRenderItem<LiveTransaction> = ({ item }) => (
  <TransactionCardWrapper transaction={item} />
);

/** The first row. A list holds on to the first row in sight: whoever waits at the top sees what comes in below this one. */
const TOP = 'top';
type Row<Transaction> = Transaction | typeof TOP;

/** What is on the market and passes the manager's filters: auctions, offers or bundles. */
export const LiveTransactionsList = <Transaction,>({ list }: { list: LiveList<Transaction> }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const translate = useTranslate();
  const write = useWrite();
  const ref = useRef<FlashListRef<Row<Transaction>>>(null);
  useScrollToTop(ref);

  const transactions = useAppSelector(list.source.selectShown);
  const rows: Row<Transaction>[] = transactions.length ? [TOP, ...transactions] : [];
  const isLoading = useAppSelector((state) => list.source.select(state).loading);
  const hasFailed = useAppSelector((state) => list.source.select(state).hasFailed);
  const isLoadingMore = useAppSelector((state) => list.source.select(state).isLoadingMore);
  const hasMoreFailed = useAppSelector((state) => list.source.select(state).hasMoreFailed);
  const isEndReached = useAppSelector((state) => list.source.select(state).endReached);

  const load = useCallback(() => void dispatch(open(list)), [dispatch, list]);
  const managerId = useAppSelector(selectVexaloId); // the filters begin with his profile, which may come later
  useEffect(load, [load, managerId]);
  const refresh = () => dispatch(list.source.loadAgain());
  // Rows stay meanwhile; that there are none is no longer known.
  useFiltersInForce(list.source, load, transactions.length ? refresh : load);
  useFresh(refresh, LIVE_MARKET_AUTO_REFRESH_INTERVAL, { isAsked: true });
  const loadMore = () => void dispatch(list.source.loadNext());
  const mayLoadMore = transactions.length > 0 && !isLoadingMore && !isEndReached && !hasMoreFailed;

  // The last row has it as well. The list guesses how high undrawn rows are, and a wrong guess ends a way up to the top.
  const gap = { paddingBottom: list.gap ?? MARKET_PAGE_SEPARATOR_HEIGHT };
  const getNothing = () => {
    if (isLoading) return <TransactionCardsLoading />;
    return hasFailed ? <RequestFailure onRetry={load} /> : <SmallEmptyState text={translate(list.emptyText)} />;
  };
  return (
    <>
      <FlashList
        // A refresh leaves the manager at the row that he reads; rows of other filters begin at the top of a new list.
        key={transactions.length ? 'rows' : 'none'}
        ref={ref}
        data={rows}
        keyExtractor={(row) => (row === TOP ? TOP : list.getId(row))}
        getItemType={(row) => (row === TOP ? TOP : 'transaction')}
        renderItem={({ item, ...info }) =>
          item === TOP ? <View style={styles.top} /> : <View style={gap}>{list.renderItem({ item, ...info })}</View>
        }
        ListEmptyComponent={getNothing()}
        ListFooterComponent={
          <Answer
            to={{ isFetching: isLoadingMore, isError: hasMoreFailed, refetch: loadMore }}
            waiting={<TransactionCardsLoading />}
          />
        }
        onEndReached={() => mayLoadMore && loadMore()}
        onEndReachedThreshold={0.3}
        bounces={false}
        contentContainerStyle={marketPageStyles.listPaddingVertical}
      />
      <FloatingFilterButton
        title={write('filters.filters')}
        notificationCountSelector={list.selectActiveFilters}
        onPress={() => push(list.filtersRoute)}
      />
    </>
  );
};

const styles = StyleSheet.create({
  top: { height: 1 },
});
