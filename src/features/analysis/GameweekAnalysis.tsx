import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { OddsFailure } from '@/components/games/OddsFailure';
import { Legend } from '@/components/gameweeks/Legend';
import { ListControls } from '@/components/gameweeks/ListControls';
import { SortTitle } from '@/components/gameweeks/SortTitle';
import { CardsSortOrders } from '@/constants/analysis';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTeamsStatsAutoRefresh } from '@/hooks/useTeamsStats';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PickScoreRecord } from '@/records/analysis';
import { fetchPickScores } from '@/store/analysis/operations';
import {
  addPlayersDisplayedBatch,
  searchByNameDisabled,
  setCardsSortOrder,
  setSearchByNameEnabled,
  setSearchInputValue,
} from '@/store/analysis/pickScorePrefSlice';
import {
  selectHasHiddenPickScores,
  selectRemainingPickScoresStatus,
  selectPickScoresStatus,
  selectPickScoreSelectedEligibleCompetitionName,
  selectPickScoreSelectedPositionsLabel,
  selectPickScoresSearchByNameEnabled,
  selectPickScoresSearchByNameInput,
  selectPickScoresSortOrder,
  selectSortedPickScore,
} from '@/store/analysis/pickScoresSelectors';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectFootballGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { AnalysisList } from './AnalysisList';
import { PICK_SCORE_ITEM_SIZE } from './analysisSizes';
import { PickScoreItem } from './PickScoreItem';
import { RowsSkeleton } from './RowsSkeleton';
import { SearchableHeader } from './SearchableHeader';
import { useRequestAfterTournaments } from './useRequestAfterTournaments';

/** Ranks players by how good a pick they are for the gameweek. */
export const GameweekAnalysis = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <SearchableHeader
        page="GameweekAnalysis"
        title={t('gwCenter.landing.gameweekAnalysis')}
        iconRight={{ icon: 'Tune', onPress: () => push('PickScoresPreferences') }}
        isSearching={useAppSelector(selectPickScoresSearchByNameEnabled)}
        search={useAppSelector(selectPickScoresSearchByNameInput)}
        setSearch={(text) => dispatch(setSearchInputValue(text))}
        openSearch={() => dispatch(setSearchByNameEnabled(true))}
        closeSearch={() => dispatch(searchByNameDisabled())}
      />
      <StandardPageInnerContainer>
        <PickScoreFlatList />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const getKey = ({ player, pickScore }: PickScoreRecord) => player.PlayerId + pickScore.position;
const renderPickScore = ({ item }: { item: PickScoreRecord }) => <PickScoreItem item={item} />;

const PickScoreFlatList = () => {
  const dispatch = useAppDispatch();
  const hasTournaments = useAppSelector((state) => selectFootballGameweekTournaments(state).length > 0);
  const pickScores = useAppSelector(selectSortedPickScore);
  const rows = hasTournaments ? pickScores : [];
  const hasMore = useAppSelector(selectHasHiddenPickScores);
  const status = useAppSelector(selectPickScoresStatus);
  const moreStatus = useAppSelector(selectRemainingPickScoresStatus);
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);

  const load = useCallback(() => dispatch(fetchPickScores({})), [dispatch]);
  // Fetches the full list, because the landing page only fetches the rows that it shows. Rows from an earlier visit are
  // kept until newer ones arrive. Runs again if the gameweek changes while the page is open.
  useLayoutEffect(() => void load(), [load, gameweek?.id]);
  useTeamsStatsAutoRefresh(gameweek);
  return (
    <AnalysisList
      rows={rows}
      {...useRequestAfterTournaments({ status, load })}
      scrollToTopTrigger={useAppSelector(selectPickScoresSearchByNameInput)}
      loading={<RowsSkeleton height={PICK_SCORE_ITEM_SIZE} statCount={3} />}
      loadMoreStatus={moreStatus}
      keyExtractor={getKey}
      renderItem={renderPickScore}
      ListHeaderComponent={<PickScoreFlatListHeader disabled={status === 'pending'} />}
      onEndReached={() => hasMore && dispatch(addPlayersDisplayedBatch())}
      onEndReachedThreshold={0.5}
    />
  );
};

const { Name_ASC, Name_DESC, Score_ASC, Score_DESC, Cost_ASC, Cost_DESC, Opp_Score_ASC, Opp_Score_DESC } =
  CardsSortOrders;

const PickScoreFlatListHeader = ({ disabled }: { disabled: boolean }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const competitionsLabel = useAppSelector(selectPickScoreSelectedEligibleCompetitionName);
  const positionsLabel = useAppSelector(selectPickScoreSelectedPositionsLabel);
  const order = useAppSelector(selectPickScoresSortOrder);
  const sortTitleProps = {
    disabled,
    order,
    onSort: (newOrder: CardsSortOrders) => dispatch(setCardsSortOrder(newOrder)),
  };
  return (
    <>
      <ListControls disabled={disabled} onPressFilters={() => push('PickScoresFilters')}>
        <PullDownButton neutralOpaqueBackground label={competitionsLabel} onPress={() => push('PickScoreTournament')} />
        <PullDownButton neutralOpaqueBackground label={positionsLabel} onPress={() => push('PickScorePosition')} />
      </ListControls>
      <Legend
        name={
          <SortTitle
            {...sortTitleProps}
            leftAligned
            ascOrderFirst
            title="lineupBuilder.selection.legendTitle.player"
            orders={[Name_ASC, Name_DESC]}
          />
        }
      >
        <SortTitle
          {...sortTitleProps}
          title="lineupBuilder.selection.legendTitle.pickScore"
          orders={[Score_ASC, Score_DESC]}
        />
        <SortTitle
          {...sortTitleProps}
          title="lineupBuilder.selection.legendTitle.cost"
          orders={[Cost_ASC, Cost_DESC]}
        />
        <SortTitle
          {...sortTitleProps}
          title="lineupBuilder.selection.legendTitle.oppScore"
          orders={[Opp_Score_ASC, Opp_Score_DESC]}
        />
      </Legend>
      <OddsFailure gameweek={useAppSelector(selectGameweekCenterSelectedGameWeek)} />
    </>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
