import { useIsFocused } from '@react-navigation/native';
import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Controls } from '@/components/gameweeks/Controls';
import { Legend } from '@/components/gameweeks/Legend';
import { SortTitle } from '@/components/gameweeks/SortTitle';
import { GameweekCenterRewardsSortOrder, GameweekCenterRewardsTabs } from '@/constants/gameweekRewards';
import { useFreshPage } from '@/hooks/useFresh';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useScrollToTopBeforeDefault } from '@/hooks/useScrollToTopBeforeDefault';
import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { LongList } from '@/kit/lists/LongList';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { useScrollToTopWhen } from '@/kit/lists/useScrollToTopWhen';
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
  selectGameweekId,
  selectRewardsAnswer,
  selectRewardsOfTab,
  selectRewardsTournamentOfTab,
} from '@/store/gameweekRewards/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';
import { RewardRowsSkeleton, RewardsLoadingSkeleton } from './RewardsLoadingSkeleton';

const { RANK_ACS, RANK_DESC } = GameweekCenterRewardsSortOrder;
const Separator = () => <View style={styles.separator} />;

interface Kind {
  /** Its name among the gameweek's figures. */
  name: string;
  /** What screen readers call it. */
  label: string;
  Icon: ReactElement;
  colorRef?: ColorRef;
}
interface RewardsHeaderProps {
  tab: GameweekCenterRewardsTabs;
  title: TextKey;
  /** Of which the gameweek's rewards are counted. */
  kinds: readonly Kind[];
  /** The columns right of the rank. */
  columns: readonly {
    title: TextKey;
    orders: readonly [GameweekCenterRewardsSortOrder, GameweekCenterRewardsSortOrder];
  }[];
}

const RewardsHeader = ({ tab, title, kinds, columns }: RewardsHeaderProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const counts = useAppSelector((state) => selectRewardsOfTab(state, tab).stats)?.stats;
  const hasFailed = useAppSelector((state) => state.gameweekCenterRewardsPref.haveFiguresFailed[tab]);
  const tournament = useAppSelector((state) => selectRewardsTournamentOfTab(state, tab));
  const isLoading = useAppSelector((state) => selectGameweekCenterRewardsIsLoading(state, tab));
  const order = useAppSelector(selectGameweekCenterRewardsSortOrder);
  const sort = (next: GameweekCenterRewardsSortOrder) => {
    dispatch(setGameweekCenterRewardsSortOrder(next));
    void dispatch(reloadGameweekCenterRewards(tab));
  };
  const filters = tab === GameweekCenterRewardsTabs.CARDS ? 'CardsRewardsFilters' : 'BoxesRewardsFilters';
  return (
    <>
      <ThemedView backgroundColorRef="surfaceContainer" style={styles.totals}>
        <Title size="small" role="heading">
          {write(title)}
        </Title>
        {!counts && hasFailed ? (
          <RequestFailure small onRetry={() => void dispatch(fetchLandingPageRewardsBreakdownForGameweek({ tab }))} />
        ) : (
          <View style={styles.counts}>
            {kinds.map(({ name, label, Icon, colorRef }) => (
              <View
                key={name}
                accessible
                role="img"
                aria-label={counts ? `${label}: ${counts[name] ?? '-'}` : label}
                style={styles.count}
              >
                <Label size="large" colorRef={colorRef}>
                  {counts?.[name]}
                </Label>
                {Icon}
              </View>
            ))}
          </View>
        )}
      </ThemedView>
      <Controls disabled={isLoading} onPressFilters={() => push(filters)}>
        {tournament && (
          <PullDownButton
            neutralOpaqueBackground
            disabled={isLoading}
            label={tournament.name}
            logoUrl={tournament.logoUrl}
            onPress={() => push('GameweekRewardsTournament', { tab })}
          />
        )}
      </Controls>
      <Legend
        paddingRight={SPACING.m}
        name={
          <SortTitle
            leftAligned
            ascOrderFirst
            title="gwCenter.rewards.legendTitle.rank"
            orders={[RANK_ACS, RANK_DESC]}
            order={order}
            onSort={sort}
          />
        }
      >
        {columns.map((column) => (
          <SortTitle key={column.title} {...column} largeColumn disabled={isLoading} order={order} onSort={sort} />
        ))}
      </Legend>
    </>
  );
};

interface RewardsListProps<Row> extends RewardsHeaderProps, Pick<FlashListProps<Row>, 'keyExtractor' | 'renderItem'> {
  rows: readonly Row[];
  /** A list that is asked for anew gives way to placeholders. */
  hidesOldRows?: boolean;
}

/** A page of rewards. */
export const RewardsList = <Row,>({
  rows,
  hidesOldRows = false,
  keyExtractor,
  renderItem,
  ...header
}: RewardsListProps<Row>) => {
  const { tab } = header;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const answer = useAppSelector((state) => selectRewardsAnswer(state, tab));
  const isReplaced = useAppSelector((state) => selectGameweekCenterRewardsIsLoading(state, tab)) && hidesOldRows;
  const search = useAppSelector(selectGameweekCenterRewardsSearchInput);
  // Rewards in another order may come late; until then the old ones stay.
  const question = useAppSelector((state) => selectRewardsOfTab(state, tab).question);
  const list = useRef<FlashListRef<Row>>(null);
  useScrollToTopWhen([search, question], list);
  const { modifyScrollY } = useScrollToTopBeforeDefault(list, 2);
  const isFocused = useIsFocused();
  // The gameweek can give way to the current one while the page is open.
  const gameweekId = useAppSelector(selectGameweekId);
  useEffect(() => {
    if (isFocused) void dispatch(loadGameweekRewards(tab));
  }, [dispatch, isFocused, tab, gameweekId]);
  useFreshPage(() => dispatch(loadGameweekRewards(tab)));

  if (answer === 'awaited') return <RewardsLoadingSkeleton />;
  const getEmptyState = (): ReactNode => {
    if (answer === 'failed') return <RequestFailure onRetry={() => void dispatch(reloadGameweekCenterRewards(tab))} />;
    if (isReplaced) return <RewardRowsSkeleton />;
    const text = search ? 'gwCenter.lineups.searchManagerResults.noResults' : 'gwCenter.managers.noRewards';
    return <SmallEmptyState icon="star" withMarginTop={false} text={write(text)} />;
  };
  return (
    <LongList
      ref={list}
      data={answer === 'failed' || isReplaced ? [] : rows}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={<RewardsHeader {...header} />}
      ListEmptyComponent={<>{getEmptyState()}</>}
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
