import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { OddsFailure } from '@/components/games/OddsFailure';
import { Controls } from '@/components/gameweeks/Controls';
import { Legend } from '@/components/gameweeks/Legend';
import { SortTitle } from '@/components/gameweeks/SortTitle';
import { CardsSortOrders } from '@/constants/analysis';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useFreshTeamsStats } from '@/hooks/useTeamsStats';
import { useWrite } from '@/hooks/useWrite';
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
  selectMorePickScoresAnswer,
  selectPickScoresAnswer,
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
import { RowsLoading } from './RowsLoading';
import { SearchableHeader } from './SearchableHeader';
import { useTournamentsFirst } from './useTournamentsFirst';

/** How good a choice each player is for the gameweek. */
export const GameweekAnalysis = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <SearchableHeader
        page="GameweekAnalysis"
        title={write('gwCenter.landing.gameweekAnalysis')}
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
  const found = useAppSelector(selectSortedPickScore);
  const rows = hasTournaments ? found : [];
  const hasMore = useAppSelector(selectHasHiddenPickScores);
  const answer = useAppSelector(selectPickScoresAnswer);
  const more = useAppSelector(selectMorePickScoresAnswer);
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);

  const load = useCallback(() => dispatch(fetchPickScores({})), [dispatch]);
  // The landing page has loaded no more than its own. What an earlier visit has left stays until newer rows come. The
  // gameweek can give way to the current one while the page is open.
  useLayoutEffect(() => void load(), [load, gameweek?.id]);
  useFreshTeamsStats(gameweek);
  return (
    <AnalysisList
      rows={rows}
      {...useTournamentsFirst({ answer, load })}
      chosen={useAppSelector(selectPickScoresSearchByNameInput)}
      loading={<RowsLoading height={PICK_SCORE_ITEM_SIZE} figures={3} />}
      more={more}
      keyExtractor={getKey}
      renderItem={renderPickScore}
      ListHeaderComponent={<PickScoreFlatListHeader disabled={answer === 'awaited'} />}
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
  const competitions = useAppSelector(selectPickScoreSelectedEligibleCompetitionName);
  const positions = useAppSelector(selectPickScoreSelectedPositionsLabel);
  const order = useAppSelector(selectPickScoresSortOrder);
  const column = { disabled, order, onSort: (next: CardsSortOrders) => dispatch(setCardsSortOrder(next)) };
  return (
    <>
      <Controls disabled={disabled} onPressFilters={() => push('PickScoresFilters')}>
        <PullDownButton neutralOpaqueBackground label={competitions} onPress={() => push('PickScoreTournament')} />
        <PullDownButton neutralOpaqueBackground label={positions} onPress={() => push('PickScorePosition')} />
      </Controls>
      <Legend
        name={
          <SortTitle
            {...column}
            leftAligned
            ascOrderFirst
            title="lineupBuilder.selection.legendTitle.player"
            orders={[Name_ASC, Name_DESC]}
          />
        }
      >
        <SortTitle {...column} title="lineupBuilder.selection.legendTitle.pickScore" orders={[Score_ASC, Score_DESC]} />
        <SortTitle {...column} title="lineupBuilder.selection.legendTitle.cost" orders={[Cost_ASC, Cost_DESC]} />
        <SortTitle
          {...column}
          title="lineupBuilder.selection.legendTitle.oppScore"
          orders={[Opp_Score_ASC, Opp_Score_DESC]}
        />
      </Legend>
      <OddsFailure gameweek={useAppSelector(selectGameweekCenterSelectedGameWeek)} />
    </>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
