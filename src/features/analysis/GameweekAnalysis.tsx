import { useCallback, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { OddsErrorBanner } from '@/components/games/OddsErrorBanner';
import { Legend } from '@/components/gameweeks/Legend';
import { ListControls } from '@/components/gameweeks/ListControls';
import { SortableColumnTitle } from '@/components/gameweeks/SortableColumnTitle';
import { CardsSortOrders } from '@/constants/analysis';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTeamStatsAutoRefresh } from '@/hooks/useTeamStats';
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
import { AnalysisListSkeleton } from './AnalysisListSkeleton';
import { PICK_SCORE_ITEM_SIZE } from './analysisSizes';
import { PickScoreItem } from './PickScoreItem';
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

const getPickScoreKey = ({ player, pickScore }: PickScoreRecord) => player.PlayerId + pickScore.position;
const renderPickScore = ({ item }: { item: PickScoreRecord }) => <PickScoreItem item={item} />;

const PickScoreFlatList = () => {
  const dispatch = useAppDispatch();
  const hasTournaments = useAppSelector((state) => selectFootballGameweekTournaments(state).length > 0);
  const pickScores = useAppSelector(selectSortedPickScore);
  const rows = hasTournaments ? pickScores : [];
  const hasHiddenRows = useAppSelector(selectHasHiddenPickScores);
  const status = useAppSelector(selectPickScoresStatus);
  const remainingRowsStatus = useAppSelector(selectRemainingPickScoresStatus);
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);

  const loadPickScores = useCallback(() => dispatch(fetchPickScores({})), [dispatch]);
  // Fetches the full list, because the landing page only fetches the rows that it shows. Rows from an earlier visit are
  // kept until newer ones arrive. Runs again if the gameweek changes while the page is open.
  useLayoutEffect(() => void loadPickScores(), [loadPickScores, gameweek?.id]);
  useTeamStatsAutoRefresh(gameweek);
  return (
    <AnalysisList
      rows={rows}
      {...useRequestAfterTournaments({ status, load: loadPickScores })}
      scrollToTopTrigger={useAppSelector(selectPickScoresSearchByNameInput)}
      loading={<AnalysisListSkeleton height={PICK_SCORE_ITEM_SIZE} statCount={3} />}
      loadMoreStatus={remainingRowsStatus}
      keyExtractor={getPickScoreKey}
      renderItem={renderPickScore}
      ListHeaderComponent={<PickScoreFlatListHeader disabled={status === 'pending'} />}
      onEndReached={() => hasHiddenRows && dispatch(addPlayersDisplayedBatch())}
      onEndReachedThreshold={0.5}
    />
  );
};

const { Name_ASC, Name_DESC, Score_ASC, Score_DESC, Cost_ASC, Cost_DESC, Opp_Score_ASC, Opp_Score_DESC } =
  CardsSortOrders;

const PickScoreFlatListHeader = ({ disabled }: { disabled: boolean }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const competitionFilterLabel = useAppSelector(selectPickScoreSelectedEligibleCompetitionName);
  const positionFilterLabel = useAppSelector(selectPickScoreSelectedPositionsLabel);
  const order = useAppSelector(selectPickScoresSortOrder);
  const columnTitleProps = {
    disabled,
    order,
    onSort: (newOrder: CardsSortOrders) => dispatch(setCardsSortOrder(newOrder)),
  };
  return (
    <>
      <ListControls disabled={disabled} onPressFilters={() => push('PickScoresFilters')}>
        <View style={styles.competition}>
          <PullDownButton
            fullWidth
            neutralOpaqueBackground
            label={competitionFilterLabel}
            onPress={() => push('PickScoreTournament')}
          />
        </View>
        <PullDownButton neutralOpaqueBackground label={positionFilterLabel} onPress={() => push('PickScorePosition')} />
      </ListControls>
      <Legend
        name={
          <SortableColumnTitle
            {...columnTitleProps}
            leftAligned
            ascOrderFirst
            title="lineupBuilder.selection.legendTitle.player"
            orders={[Name_ASC, Name_DESC]}
          />
        }
      >
        <SortableColumnTitle
          {...columnTitleProps}
          title="lineupBuilder.selection.legendTitle.pickScore"
          orders={[Score_ASC, Score_DESC]}
        />
        <SortableColumnTitle
          {...columnTitleProps}
          title="lineupBuilder.selection.legendTitle.cost"
          orders={[Cost_ASC, Cost_DESC]}
        />
        <SortableColumnTitle
          {...columnTitleProps}
          title="lineupBuilder.selection.legendTitle.oppScore"
          orders={[Opp_Score_ASC, Opp_Score_DESC]}
        />
      </Legend>
      <OddsErrorBanner gameweek={useAppSelector(selectGameweekCenterSelectedGameWeek)} />
    </>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 }, competition: { flex: 1 } });
