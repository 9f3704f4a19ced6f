import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AgeFilter } from '@/components/filters/AgeFilter';
import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { FilterRow } from '@/components/filters/FilterRow';
import { PlayingStatusFilter } from '@/components/filters/PlayingStatusFilter';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { PLAYER_PRICES, PriceFilters } from '@/components/filters/PriceFilters';
import { ScoreAndParticipationSelectors } from '@/components/filters/ScoreAndParticipationSelectors';
import { ScoreFilters } from '@/components/filters/ScoreFilters';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists, type FilterListName } from '@/components/filters/useFilterLists';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import {
  getAvailabilityStatuses,
  getBaseballPlayingStatuses,
  getBasketballPlayingStatuses,
  getFootballPlayingStatuses,
} from '@/i18n/playingStatusOptions';
import { getBaseballPositionsShort, getBasketballPositionsShort, getFootballPositions } from '@/i18n/positionOptions';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { ThemedView } from '@/kit/themed/ThemedView';
import {
  playerFinderSheet,
  selectPlayerFinderAvailabilityStatuses,
  selectPlayerFinderScarcity,
  selectPlayerFinderSport,
} from '@/store/scouting/finderFilters';
import { resetPlayerFinderFiltersToDefault, updatePlayerFinderFilters } from '@/store/scouting/finderOperations';
import { discardPlayerFinderTemporaryFilters, setPlayerFinderTemporaryFilters } from '@/store/scouting/foundPlayers';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { fetchOwnedAndFollowedWatchlistsIfStoreEmpty } from '@/store/watchlists/listOperations';
import { BUTTON_HEIGHT, layout, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getSportFields } from '@/utils/sportFields';

type Options = () => { name: string; value: string }[];
const OPTIONS: Partial<Record<Sports, { positions: Options; playingStatuses: Options }>> = {
  [Sports.VexaloFootball]: { positions: getFootballPositions, playingStatuses: getFootballPlayingStatuses },
  [Sports.VexaloBasketball]: { positions: getBasketballPositionsShort, playingStatuses: getBasketballPlayingStatuses },
  [Sports.VexaloBaseball]: { positions: getBaseballPositionsShort, playingStatuses: getBaseballPlayingStatuses },
};
const getPositions = (sport: Sports) => OPTIONS[sport]?.positions() ?? [];
const LISTS: FilterListName[] = ['leagues', 'teams', 'gameweeks', 'watchlists', 'competitions'];

const PlayerFinderFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const sport = useAppSelector(selectPlayerFinderSport);
  const availabilityStatuses = useAppSelector(selectPlayerFinderAvailabilityStatuses);
  const row = (name: FilterListName) => (
    <FilterRow list={playerFinderSheet} name={name} open={() => openList({ listIndex: LISTS.indexOf(name) })} />
  );
  return (
    <ScrollViewInDynamicList extraFooterHeight={SEARCH_PLAYER_BUTTON_HEIGHT}>
      <SportSelector
        selectedItemSelector={selectPlayerFinderSport}
        onPress={(pressed) => dispatch(setPlayerFinderTemporaryFilters({ sport: pressed }))}
      />
      <PositionFilter list={playerFinderSheet} getPositions={getPositions} />
      <PlayingStatusFilter
        list={playerFinderSheet}
        field={getSportFields(sport).playingStatus}
        getStatuses={OPTIONS[sport]?.playingStatuses ?? getFootballPlayingStatuses}
      />
      <BottomSheetEmbeddedList<string>
        multiChoice
        label={write('filters.availabilityStatusTitle')}
        items={getAvailabilityStatuses()}
        selectedItemsSelector={selectPlayerFinderAvailabilityStatuses}
        onPressItem={(status) =>
          dispatch(
            setPlayerFinderTemporaryFilters({
              availabilityStatuses: getNewValuesOnPressItem(availabilityStatuses, status),
            }),
          )
        }
      />
      {row('competitions')}
      {row('leagues')}
      {row('teams')}
      <AgeFilter list={playerFinderSheet} />
      {row('gameweeks')}
      {row('watchlists')}
      <ScoreFilters list={playerFinderSheet} Selectors={ScoreAndParticipationSelectors} />
      <BottomSheetScarcitySelector
        selectedItemsSelector={selectPlayerFinderScarcity}
        onPressItem={(scarcity) =>
          dispatch(setPlayerFinderTemporaryFilters({ scarcity: scarcity as TradableUppercaseScarcities }))
        }
      />
      <PriceFilters list={playerFinderSheet} prices={PLAYER_PRICES} />
    </ScrollViewInDynamicList>
  );
};

/** By what to search for players. Nothing counts before the search button is pressed. */
export const PlayerFinderFiltersModal = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const goBack = useGoBack();
  const lists = useFilterLists(playerFinderSheet);
  useEffect(() => {
    void dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty());
    return () => void dispatch(discardPlayerFinderTemporaryFilters());
  }, [dispatch]);

  const close = () => goBack();
  const search = () => {
    void dispatch(updatePlayerFinderFilters());
    close();
  };
  return (
    <DynamicBottomSheetList
      mainTitle={write('scout.playerFinder.playerFinder')}
      MainComponent={PlayerFinderFiltersMainComponent}
      lists={LISTS.map((name) => lists[name])}
      foot={
        <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.foot}>
          <FilledButton secondary title={write('buttons.search')} onPress={search} />
        </ThemedView>
      }
      onReset={() => dispatch(resetPlayerFinderFiltersToDefault())}
      onClose={close}
    />
  );
};

/** Besides the phone's own bar. */
const SEARCH_PLAYER_BUTTON_HEIGHT = BUTTON_HEIGHT + SPACING.l + Math.max(0, SPACING.l - layout.bottomInset);
const styles = StyleSheet.create({
  foot: {
    paddingBottom: Math.max(layout.bottomInset, SPACING.l),
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: SPACING.l,
  },
});
