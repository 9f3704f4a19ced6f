import { useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Controls } from '@/components/gameweeks/Controls';
import { Legend } from '@/components/gameweeks/Legend';
import { SortTitle } from '@/components/gameweeks/SortTitle';
import { IMPACT_PLAYERS_DISPLAYED_BATCH, ImpactPlayersSortOrder } from '@/constants/analysis';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ImpactPlayerRecord } from '@/records/analysis';
import { reloadImpactPlayersForTournament, updateImpactPlayers } from '@/store/analysis/choices';
import {
  searchByNameDisabled,
  setImpactPlayersSortOrder,
  setSearchByNameEnabled,
  setSearchByNameInput,
} from '@/store/analysis/impactPlayersPrefSlice';
import {
  selectImpactPlayersAnswer,
  selectImpactPlayerSelectedTournament,
  selectImpactPlayersSearchByNameEnabled,
  selectImpactPlayersSearchByNameInput,
  selectImpactPlayersSortOrder,
  selectImpactPlayersMyPlayerOnly,
  selectIsImpactPlayersSearchUnfinished,
  selectSortedImpactPlayer,
} from '@/store/analysis/impactPlayersSelectors';
import { fetchImpactPlayersForCompetition } from '@/store/analysis/operations';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { AnalysisList } from './AnalysisList';
import { IMPACT_PLAYER_ITEM_SIZE, IMPACT_PLAYERS_RIGHT_PADDING } from './analysisSizes';
import { ImpactPlayerItem } from './ImpactPlayerItem';
import { RowsLoading } from './RowsLoading';
import { SearchableHeader } from './SearchableHeader';
import { useTournamentsFirst } from './useTournamentsFirst';

/** Who has done most for those that entered him in a tournament of the gameweek. */
export const ImpactPlayers = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <CustomStatusbar />
      <SearchableHeader
        page="ImpactPlayers"
        title={write('gwCenter.landing.impactPlayers')}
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

const getKey = ({ player }: ImpactPlayerRecord) => player.PlayerId;
const renderImpactPlayer = ({ item }: { item: ImpactPlayerRecord }) => <ImpactPlayerItem item={item} />;

const ImpactPlayersFlatList = () => {
  const dispatch = useAppDispatch();
  const tournament = useAppSelector(selectImpactPlayerSelectedTournament);
  const shortId = tournament?.shortId;
  const rows = useAppSelector(selectSortedImpactPlayer);
  const answer = useAppSelector(selectImpactPlayersAnswer);
  const isEndReached = useAppSelector((state) => state.impactPlayers.endReached);

  const load = () => shortId && void dispatch(fetchImpactPlayersForCompetition({ divisionId: shortId }));
  const question = useTournamentsFirst({ answer, load });
  // Before anything is drawn: nobody found so far doesn't mean nobody.
  const isUnfinished = useAppSelector(selectIsImpactPlayersSearchUnfinished);
  const loadOn = useEffectEvent(load);
  useLayoutEffect(() => {
    if (isUnfinished) loadOn();
  }, [isUnfinished]);
  return (
    <AnalysisList
      rows={tournament ? rows : []}
      {...question}
      chosen={useAppSelector(selectImpactPlayersSearchByNameInput)}
      more={answer}
      shown={tournament?.divisionId}
      update={(isAtTop, getShown) => dispatch(updateImpactPlayers(isAtTop, getShown))}
      loading={<RowsLoading height={IMPACT_PLAYER_ITEM_SIZE} figures={3} />}
      isOwnOnly={useAppSelector(selectImpactPlayersMyPlayerOnly)}
      keyExtractor={getKey}
      renderItem={renderImpactPlayer}
      ListHeaderComponent={<ImpactPlayersFlatListHeader disabled={answer === 'awaited'} />}
      onEndReached={() =>
        rows.length >= IMPACT_PLAYERS_DISPLAYED_BATCH && answer === 'given' && !isEndReached && load()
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
  const sort = (next: ImpactPlayersSortOrder) => {
    dispatch(setImpactPlayersSortOrder(next));
    if (tournament) dispatch(reloadImpactPlayersForTournament(tournament.shortId));
  };
  const column = { disabled, order, onSort: sort };
  return (
    <>
      <Controls disabled={disabled} onPressFilters={() => push('ImpactPlayersFilters')}>
        {tournament && (
          <PullDownButton
            neutralOpaqueBackground
            disabled={disabled}
            label={tournament.divisionFullDisplayName}
            logoUrl={tournament.LogoUrl}
            onPress={() => push('ImpactPlayersTournament')}
          />
        )}
      </Controls>
      <Legend
        paddingRight={IMPACT_PLAYERS_RIGHT_PADDING}
        name={
          <SortTitle
            {...column}
            disabled
            leftAligned
            ascOrderFirst
            title="gwCenter.impactPlayers.legendTitle.player"
            orders={[Name_ASC, Name_DESC]}
          />
        }
      >
        <SortTitle
          {...column}
          largeColumn
          title="gwCenter.impactPlayers.legendTitle.cardsUsed"
          orders={[CARDS_ACS, CARDS_DESC]}
        />
        <SortTitle {...column} title="gwCenter.impactPlayers.legendTitle.impact" orders={[IMPACT_ASC, IMPACT_DESC]} />
        <SortTitle
          {...column}
          largeColumn
          title="gwCenter.impactPlayers.legendTitle.score"
          orders={[SCORE_ASC, SCORE_DESC]}
        />
      </Legend>
    </>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
