import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Legend } from '@/components/gameweeks/Legend';
import { ListControls } from '@/components/gameweeks/ListControls';
import { SortableColumnTitle } from '@/components/gameweeks/SortableColumnTitle';
import { IMPACT_PLAYERS_DISPLAYED_BATCH, ImpactPlayersSortOrder } from '@/constants/analysis';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ImpactPlayerRecord } from '@/records/analysis';
import { reloadImpactPlayersForTournament, fetchImpactPlayersIfOutdated } from '@/store/analysis/choices';
import {
  searchByNameDisabled,
  setImpactPlayersSortOrder,
  setSearchByNameEnabled,
  setSearchByNameInput,
} from '@/store/analysis/impactPlayersPrefSlice';
import {
  selectImpactPlayersStatus,
  selectImpactPlayerSelectedTournament,
  selectImpactPlayersSearchByNameEnabled,
  selectImpactPlayersSearchByNameInput,
  selectImpactPlayersSortOrder,
  selectImpactPlayersMyPlayerOnly,
  selectShouldContinueImpactPlayerSearch,
  selectSortedImpactPlayer,
} from '@/store/analysis/impactPlayersSelectors';
import { fetchImpactPlayersForCompetition } from '@/store/analysis/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { AnalysisList } from './AnalysisList';
import { AnalysisListSkeleton } from './AnalysisListSkeleton';
import { IMPACT_PLAYER_ITEM_SIZE, IMPACT_PLAYERS_RIGHT_PADDING } from './analysisSizes';
import { ImpactPlayerItem } from './ImpactPlayerItem';
import { SearchableHeader } from './SearchableHeader';
import { useRequestAfterTournaments } from './useRequestAfterTournaments';

/** Ranks players by their impact on the lineups of one of the gameweek's tournaments. */
export const ImpactPlayers = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <SearchableHeader
        page="ImpactPlayers"
        title={t('gwCenter.landing.impactPlayers')}
        isSearching={useAppSelector(selectImpactPlayersSearchByNameEnabled)}
        search={useAppSelector(selectImpactPlayersSearchByNameInput)}
        setSearch={(text) => dispatch(setSearchByNameInput(text))}
        openSearch={() => dispatch(setSearchByNameEnabled(true))}
        closeSearch={() => dispatch(searchByNameDisabled())}
      />
      <StandardPageInnerContainer>
        <ImpactPlayersFlatList />
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

const getImpactPlayerKey = ({ player }: ImpactPlayerRecord) => player.PlayerId;
const renderImpactPlayer = ({ item }: { item: ImpactPlayerRecord }) => <ImpactPlayerItem item={item} />;

const ImpactPlayersFlatList = () => {
  const dispatch = useAppDispatch();
  const tournament = useAppSelector(selectImpactPlayerSelectedTournament);
  const shortId = tournament?.shortId;
  const rows = useAppSelector(selectSortedImpactPlayer);
  const status = useAppSelector(selectImpactPlayersStatus);
  const isEndReached = useAppSelector((state) => state.impactPlayers.endReached);

  const loadNextPage = () => shortId && void dispatch(fetchImpactPlayersForCompetition({ divisionId: shortId }));
  const listRequest = useRequestAfterTournaments({ status, load: loadNextPage });
  // Loads further players while a search has too few results. The layout effect prevents the empty state from flashing.
  const isSearchIncomplete = useAppSelector(selectShouldContinueImpactPlayerSearch);
  const loadMoreSearchResults = useEffectEvent(loadNextPage);
  useLayoutEffect(() => {
    if (isSearchIncomplete) loadMoreSearchResults();
  }, [isSearchIncomplete]);
  return (
    <AnalysisList
      rows={tournament ? rows : []}
      {...listRequest}
      scrollToTopTrigger={useAppSelector(selectImpactPlayersSearchByNameInput)}
      loadMoreStatus={status}
      autoRefreshKey={tournament?.divisionId}
      update={(isAtTop, getVisiblePlayer) => dispatch(fetchImpactPlayersIfOutdated(isAtTop, getVisiblePlayer))}
      loading={<AnalysisListSkeleton height={IMPACT_PLAYER_ITEM_SIZE} statCount={3} />}
      isOwnPlayersOnly={useAppSelector(selectImpactPlayersMyPlayerOnly)}
      keyExtractor={getImpactPlayerKey}
      renderItem={renderImpactPlayer}
      ListHeaderComponent={<ImpactPlayersFlatListHeader disabled={status === 'pending'} />}
      onEndReached={() =>
        rows.length >= IMPACT_PLAYERS_DISPLAYED_BATCH && status === 'succeeded' && !isEndReached && loadNextPage()
      }
      onEndReachedThreshold={0.5}
    />
  );
};

const { Name_ASC, Name_DESC, CARDS_ACS, CARDS_DESC, IMPACT_ASC, IMPACT_DESC, SCORE_ASC, SCORE_DESC } =
  ImpactPlayersSortOrder;

const ImpactPlayersFlatListHeader = ({ disabled }: { disabled: boolean }) => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const tournament = useAppSelector(selectImpactPlayerSelectedTournament);
  const order = useAppSelector(selectImpactPlayersSortOrder);
  const changeSortOrder = (newOrder: ImpactPlayersSortOrder) => {
    dispatch(setImpactPlayersSortOrder(newOrder));
    if (tournament) dispatch(reloadImpactPlayersForTournament(tournament.shortId));
  };
  const columnTitleProps = { disabled, order, onSort: changeSortOrder };
  return (
    <>
      <ListControls disabled={disabled} onPressFilters={() => push('ImpactPlayersFilters')}>
        {tournament && (
          <PullDownButton
            neutralOpaqueBackground
            disabled={disabled}
            label={tournament.divisionFullDisplayName}
            logoUrl={tournament.LogoUrl}
            onPress={() => push('ImpactPlayersTournament')}
          />
        )}
      </ListControls>
      <Legend
        paddingRight={IMPACT_PLAYERS_RIGHT_PADDING}
        name={
          <SortableColumnTitle
            {...columnTitleProps}
            disabled
            leftAligned
            ascOrderFirst
            title="gwCenter.impactPlayers.legendTitle.player"
            orders={[Name_ASC, Name_DESC]}
          />
        }
      >
        <SortableColumnTitle
          {...columnTitleProps}
          largeColumn
          title="gwCenter.impactPlayers.legendTitle.cardsUsed"
          orders={[CARDS_ACS, CARDS_DESC]}
        />
        <SortableColumnTitle
          {...columnTitleProps}
          title="gwCenter.impactPlayers.legendTitle.impact"
          orders={[IMPACT_ASC, IMPACT_DESC]}
        />
        <SortableColumnTitle
          {...columnTitleProps}
          largeColumn
          title="gwCenter.impactPlayers.legendTitle.score"
          orders={[SCORE_ASC, SCORE_DESC]}
        />
      </Legend>
    </>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
