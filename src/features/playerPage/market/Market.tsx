import type { ListRenderItem } from '@shopify/flash-list';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingStates } from '@/constants/filters';
import { LIVE_MARKET_AUTO_REFRESH_INTERVAL } from '@/constants/market';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { getFiltersTradeOptions } from '@/i18n/playerPageOptions';
import { FloatingFilterButton } from '@/kit/buttons/FloatingFilterButton';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { ButtonSkeleton } from '@/kit/lists/ButtonSkeleton';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { LongList } from '@/kit/lists/LongList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import type { LiveMarketTransactionRecord } from '@/records/playerPage';
import type { PlayerInfoRecord } from '@/records/players';
import { getLiveMarketData } from '@/store/playerPage/operations';
import { setPlayerMarketLiveTransactionsDisplayed } from '@/store/playerPage/playerStatsPageSlice';
import {
  selectFilteredLiveTransactions,
  selectLiveMarketLoadingState,
  selectLiveTransactionsDisplayed,
  selectPlayerId,
} from '@/store/playerPage/selectors';
import { selectPlayerInfo } from '@/store/players/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectFavoriteScarcity } from '@/store/user/selectors';
import { FLOATING_BUTTON_TOTAL_HEIGHT, MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';
import { TransactionCard } from './TransactionCard';

export const PlayerStatsMarketLoading = () => (
  <View style={styles.skeletons}>
    <TextSkeleton maxWidth={100} height={22} />
    <ButtonSkeleton width={WIDTH_WITH_PADDING} />
    {[0, 1, 2].map((i) => (
      <ContainerSkeleton key={i} width={WIDTH_WITH_PADDING} height={230} />
    ))}
  </View>
);

/** Buttons for listing all sales, only auctions or only offers. */
export const FilterTrades = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  return (
    <SegmentedButton
      data={getFiltersTradeOptions()}
      selector={(state) => selectLiveTransactionsDisplayed(state, id)}
      onPressItem={(liveTransactionsDisplayed) =>
        dispatch(setPlayerMarketLiveTransactionsDisplayed({ id, liveTransactionsDisplayed }))
      }
    />
  );
};

const getTransactionKey = ({ item_id, ending_date }: LiveMarketTransactionRecord) => item_id + ending_date;
const Separator = () => <View style={styles.separator} />;

interface LiveMarketProps {
  routeId: string;
  playerInfo?: PlayerInfoRecord;
}

export const LiveMarket = ({ routeId, playerInfo }: LiveMarketProps) => {
  const translate = useTranslate();
  const t = useT();
  const transactions = useAppSelector((state) => selectFilteredLiveTransactions(state, routeId));
  const renderItem: ListRenderItem<LiveMarketTransactionRecord> = ({ item }) => (
    <TransactionCard transaction={item} playerInfo={playerInfo} routeId={routeId} />
  );
  return (
    <LongList
      data={transactions}
      keyExtractor={getTransactionKey}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        <View style={styles.header}>
          <ScreenSectionTitle
            withBottomMargin
            withTopMargin={false}
            label={`${capitalize(translate('playerPage.liveMarketTab.onSale'))} (${transactions.length})`}
          />
          <FilterTrades id={routeId} />
        </View>
      }
      ListEmptyComponent={<SmallEmptyState text={t('market.noLiveTransactions')} />}
      contentContainerStyle={styles.content}
    />
  );
};

/** Tab with the player's cards that are on sale. */
export const Market = ({ routeId }: { routeId: string }) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const push = useNavigationPush();
  const playerId = useAppSelector((state) => selectPlayerId(state, routeId)) ?? '';
  const playerInfo = useAppSelector((state) => selectPlayerInfo(state, playerId));
  const state = useAppSelector((rootState) => selectLiveMarketLoadingState(rootState, routeId));
  const loadTransactions = useCallback(() => void dispatch(getLiveMarketData({ routeId })), [dispatch, routeId]);
  // The page shows this scarcity by default, so the sales are refetched when it changes.
  const favoriteScarcity = useAppSelector(selectFavoriteScarcity);
  useEffect(() => {
    if (playerId) loadTransactions();
  }, [loadTransactions, playerId, favoriteScarcity]);
  useAutoRefresh(loadTransactions, LIVE_MARKET_AUTO_REFRESH_INTERVAL, { enabled: !!playerId, isFetched: true });
  if (state === LoadingStates.Pending) return <PlayerStatsMarketLoading />;
  return (
    <>
      {state === LoadingStates.Rejected ? (
        <RequestErrorMessage onRetry={loadTransactions} />
      ) : (
        <LiveMarket routeId={routeId} playerInfo={playerInfo} />
      )}
      <FloatingFilterButton
        title={t('filters.filters')}
        onPress={() => push('PlayerStatsMarketFilters', { id: routeId })}
      />
    </>
  );
};

const styles = StyleSheet.create({
  skeletons: { gap: SPACING.m, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingTop: SPACING.l },
  separator: { height: SPACING.s },
  header: { marginBottom: SPACING.l, marginHorizontal: MAIN_CONTAINER_PADDING },
  content: { paddingBottom: FLOATING_BUTTON_TOTAL_HEIGHT, paddingTop: SPACING.l },
});
