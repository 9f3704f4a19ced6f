import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AgeFilter } from '@/components/filters/AgeFilter';
import { BottomSheetScarcitySelector } from '@/components/filters/BottomSheetScarcitySelector';
import { FilterRow } from '@/components/filters/FilterRow';
import { PlayingStatusFilter } from '@/components/filters/PlayingStatusFilter';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { PLAYER_PRICE_FILTERS, PriceFilters } from '@/components/filters/PriceFilters';
import { ScoreAndParticipationSelectors } from '@/components/filters/ScoreAndParticipationSelectors';
import { ScoreFilters } from '@/components/filters/ScoreFilters';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists, type FilterListName } from '@/components/filters/useFilterLists';
import type { TradableUppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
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
  playerFinderFilters,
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
import { getSportFilterFields } from '@/utils/getSportFilterFields';

type OptionsGetter = () => { name: string; value: string }[];
const FILTER_OPTIONS_BY_SPORT: Partial<Record<Sports, { positions: OptionsGetter; playingStatuses: OptionsGetter }>> = {
  [Sports.VexaloFootball]: { positions: getFootballPositions, playingStatuses: getFootballPlayingStatuses },
  [Sports.VexaloBasketball]: { positions: getBasketballPositionsShort, playingStatuses: getBasketballPlayingStatuses },
  [Sports.VexaloBaseball]: { positions: getBaseballPositionsShort, playingStatuses: getBaseballPlayingStatuses },
};
const getPositionOptions = (sport: Sports) => FILTER_OPTIONS_BY_SPORT[sport]?.positions() ?? [];
const FILTER_LIST_NAMES: FilterListName[] = ['leagues', 'teams', 'gameweeks', 'watchlists', 'competitions'];

const PlayerFinderFiltersMainComponent = ({ openList }: MainComponentProps) => {
  const dispatch = useAppDispatch();
  const t = useT();
  const sport = useAppSelector(selectPlayerFinderSport);
  const availabilityStatuses = useAppSelector(selectPlayerFinderAvailabilityStatuses);
  const renderFilterRow = (name: FilterListName) => (
    <FilterRow
      list={playerFinderFilters}
      name={name}
      open={() => openList({ listIndex: FILTER_LIST_NAMES.indexOf(name) })}
    />
  );
  return (
    <ScrollViewInDynamicList showsVerticalScrollIndicator={false} extraFooterHeight={SEARCH_PLAYER_BUTTON_HEIGHT}>
      <SportSelector
        selectedItemSelector={selectPlayerFinderSport}
        onPress={(pressedSport) => dispatch(setPlayerFinderTemporaryFilters({ sport: pressedSport }))}
      />
      <PositionFilter list={playerFinderFilters} getPositions={getPositionOptions} />
      <PlayingStatusFilter
        list={playerFinderFilters}
        field={getSportFilterFields(sport).playingStatus}
        getStatuses={FILTER_OPTIONS_BY_SPORT[sport]?.playingStatuses ?? getFootballPlayingStatuses}
      />
      <BottomSheetEmbeddedList<string>
        multiChoice
        label={t('filters.availabilityStatusTitle')}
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
      {renderFilterRow('competitions')}
      {renderFilterRow('leagues')}
      {renderFilterRow('teams')}
      <AgeFilter list={playerFinderFilters} />
      {renderFilterRow('gameweeks')}
      {renderFilterRow('watchlists')}
      <ScoreFilters list={playerFinderFilters} Selectors={ScoreAndParticipationSelectors} />
      <BottomSheetScarcitySelector
        selectedItemsSelector={selectPlayerFinderScarcity}
        onPressItem={(scarcity) =>
          dispatch(setPlayerFinderTemporaryFilters({ scarcity: scarcity as TradableUppercaseScarcities }))
        }
      />
      <PriceFilters list={playerFinderFilters} prices={PLAYER_PRICE_FILTERS} />
    </ScrollViewInDynamicList>
  );
};

/** Filters of the player finder, which are applied when the user taps the search button. */
export const PlayerFinderFiltersModal = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const goBack = useGoBack();
  const lists = useFilterLists(playerFinderFilters);
  useEffect(() => {
    void dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty());
    return () => void dispatch(discardPlayerFinderTemporaryFilters());
  }, [dispatch]);

  const closeModal = () => goBack();
  const applyFilters = () => {
    void dispatch(updatePlayerFinderFilters());
    closeModal();
  };
  return (
    <DynamicBottomSheetList
      mainTitle={t('scout.playerFinder.playerFinder')}
      MainComponent={PlayerFinderFiltersMainComponent}
      lists={FILTER_LIST_NAMES.map((name) => lists[name])}
      footer={
        <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.footer}>
          <FilledButton secondary title={t('buttons.search')} onPress={applyFilters} />
        </ThemedView>
      }
      onReset={() => dispatch(resetPlayerFinderFiltersToDefault())}
      onClose={closeModal}
    />
  );
};

/** Height of the footer without the safe area at the bottom of the screen. */
const SEARCH_PLAYER_BUTTON_HEIGHT = BUTTON_HEIGHT + SPACING.l + Math.max(0, SPACING.l - layout.bottomInset);
const styles = StyleSheet.create({
  footer: {
    paddingBottom: Math.max(layout.bottomInset, SPACING.l),
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: SPACING.l,
  },
});
