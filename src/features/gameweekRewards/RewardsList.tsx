import { useIsFocused } from '@react-navigation/native';
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Legend } from '@/components/gameweeks/Legend';
import { ListControls } from '@/components/gameweeks/ListControls';
import { SortableColumnTitle } from '@/components/gameweeks/SortableColumnTitle';
import { GameweekCenterRewardsSortOrder, GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { LongList } from '@/kit/lists/LongList';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopOnChange } from '@/kit/lists/useScrollToTopOnChange';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  fetchLandingPageRewardsBreakdownForGameweek,
  loadGameweekRewards,
  reloadGameweekCenterRewards,
} from '@/store/gameweekRewards/operations';
import { setGameweekCenterRewardsSortOrder } from '@/store/gameweekRewards/rewardsPrefSlice';
import {
  selectGameweekCenterRewardsIsLoading,
  selectGameweekCenterRewardsSearchInput,
  selectGameweekCenterRewardsSortOrder,
  selectServerGameweekId,
  selectRewardsStatus,
  selectRewardsOfTab,
  selectRewardsTournamentOfTab,
} from '@/store/gameweekRewards/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { RewardRowsSkeleton, RewardsLoadingSkeleton } from './RewardsLoadingSkeleton';

const { RANK_ACS, RANK_DESC } = GameweekCenterRewardsSortOrder;
const RewardSeparator = () => <View style={styles.separator} />;

interface RewardKind {
  /** Key of this kind in the gameweek's reward counts. */
  name: string;
  /** Label for screen readers. */
  label: string;
  Icon: ReactElement;
  colorRef?: ColorRef;
}
interface RewardsHeaderProps {
  tab: GameweekCenterRewardsTabs;
  title: TextKey;
  /** Kinds of rewards whose totals are shown. */
  kinds: readonly RewardKind[];
  /** Columns to the right of the rank. */
  columns: readonly {
    title: TextKey;
    orders: readonly [GameweekCenterRewardsSortOrder, GameweekCenterRewardsSortOrder];
  }[];
}

const RewardsHeader = ({ tab, title, kinds, columns }: RewardsHeaderProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const rewardCounts = useAppSelector((state) => selectRewardsOfTab(state, tab).stats)?.stats;
  const hasFailed = useAppSelector((state) => state.gameweekCenterRewardsPref.haveStatsFailed[tab]);
  const tournament = useAppSelector((state) => selectRewardsTournamentOfTab(state, tab));
  const isLoading = useAppSelector((state) => selectGameweekCenterRewardsIsLoading(state, tab));
  const sortOrder = useAppSelector(selectGameweekCenterRewardsSortOrder);
  const changeSortOrder = (newOrder: GameweekCenterRewardsSortOrder) => {
    dispatch(setGameweekCenterRewardsSortOrder(newOrder));
    void dispatch(reloadGameweekCenterRewards(tab));
  };
  const filtersRoute = tab === GameweekCenterRewardsTabs.CARDS ? 'CardsRewardsFilters' : 'BoxesRewardsFilters';
  return (
    <>
      <ThemedView backgroundColorRef="surfaceContainer" style={styles.totals}>
        <Title size="small" role="heading">
          {t(title)}
        </Title>
        {!rewardCounts && hasFailed ? (
          <RequestErrorMessage
            small
            onRetry={() => void dispatch(fetchLandingPageRewardsBreakdownForGameweek({ tab }))}
          />
        ) : (
          <View style={styles.counts}>
            {kinds.map(({ name, label, Icon, colorRef }) => (
              <View
                key={name}
                accessible
                role="img"
                aria-label={rewardCounts ? `${label}: ${rewardCounts[name] ?? '-'}` : label}
                style={styles.count}
              >
                <Label size="large" colorRef={colorRef}>
                  {rewardCounts?.[name]}
                </Label>
                {Icon}
              </View>
            ))}
          </View>
        )}
      </ThemedView>
      <ListControls disabled={isLoading} onPressFilters={() => push(filtersRoute)}>
        {tournament && (
          <PullDownButton
            neutralOpaqueBackground
            disabled={isLoading}
            label={tournament.name}
            logoUrl={tournament.logoUrl}
            onPress={() => push('GameweekRewardsTournament', { tab })}
          />
        )}
      </ListControls>
      <Legend
        paddingRight={SPACING.m}
        name={
          <SortableColumnTitle
            leftAligned
            ascOrderFirst
            title="gwCenter.rewards.legendTitle.rank"
            orders={[RANK_ACS, RANK_DESC]}
            order={sortOrder}
            onSort={changeSortOrder}
          />
        }
      >
        {columns.map((column) => (
          <SortableColumnTitle
            key={column.title}
            {...column}
            largeColumn
            disabled={isLoading}
            order={sortOrder}
            onSort={changeSortOrder}
          />
        ))}
      </Legend>
    </>
  );
};

interface RewardsListProps<Row> extends RewardsHeaderProps, Pick<FlashListProps<Row>, 'keyExtractor' | 'renderItem'> {
  rows: readonly Row[];
  /** Shows skeletons instead of the old rows while the list is reloaded. */
  hidesOldRows?: boolean;
}

/** List of rewards below their totals, filters and column titles. */
export const RewardsList = <Row,>({
  rows,
  hidesOldRows = false,
  keyExtractor,
  renderItem,
  ...headerProps
}: RewardsListProps<Row>) => {
  const { tab } = headerProps;
  const t = useT();
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => selectRewardsStatus(state, tab));
  const shouldHideRows = useAppSelector((state) => selectGameweekCenterRewardsIsLoading(state, tab)) && hidesOldRows;
  const searchText = useAppSelector(selectGameweekCenterRewardsSearchInput);
  // Changes when rows for another sort order, tournament or filter arrive. The list doesn't scroll to the top before
  // that.
  const rowsEndpoint = useAppSelector((state) => selectRewardsOfTab(state, tab).endpoint);
  const listRef = useRef<FlashListRef<Row>>(null);
  useScrollToTopOnChange([searchText, rowsEndpoint], listRef);
  const { modifyScrollY } = useScrollToTopBeforeDefault(listRef, 2);
  const isFocused = useIsFocused();
  // The rewards are also loaded when the gameweek changes while the page is open.
  const gameweekId = useAppSelector(selectServerGameweekId);
  useEffect(() => {
    if (isFocused) void dispatch(loadGameweekRewards(tab));
  }, [dispatch, isFocused, tab, gameweekId]);
  useRefreshWhenStale(() => dispatch(loadGameweekRewards(tab)));

  if (status === 'pending') return <RewardsLoadingSkeleton />;
  const renderEmptyState = (): ReactNode => {
    if (status === 'failed')
      return <RequestErrorMessage onRetry={() => void dispatch(reloadGameweekCenterRewards(tab))} />;
    if (shouldHideRows) return <RewardRowsSkeleton />;
    const text = searchText ? 'gwCenter.lineups.searchManagerResults.noResults' : 'gwCenter.managers.noRewards';
    return <SmallEmptyState icon="star" withMarginTop={false} text={t(text)} />;
  };
  return (
    <LongList
      ref={listRef}
      data={status === 'failed' || shouldHideRows ? [] : rows}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      ItemSeparatorComponent={RewardSeparator}
      ListHeaderComponent={<RewardsHeader {...headerProps} />}
      ListEmptyComponent={<>{renderEmptyState()}</>}
      bounces={false}
      showsVerticalScrollIndicator={false}
      onScroll={({ nativeEvent }) => modifyScrollY(nativeEvent.contentOffset.y)}
      contentContainerStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  separator: { height: SPACING.s },
  content: { paddingBottom: SPACING.l, paddingTop: SPACING.m },
  totals: {
    borderRadius: BORDER_RADIUS.small,
    gap: SPACING.s,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: SPACING.m,
  },
  counts: { flexDirection: 'row', justifyContent: 'space-between' },
  count: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs },
});
