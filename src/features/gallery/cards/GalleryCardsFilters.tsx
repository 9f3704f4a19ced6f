import { AgeSelector } from '@/components/filters/AgeSelector';
import { FilterRow } from '@/components/filters/FilterRow';
import { PlayingStatusFilter } from '@/components/filters/PlayingStatusFilter';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists, type FilterListName } from '@/components/filters/useFilterLists';
import { useFilterOptionsRequest } from '@/components/filters/useFilterOptionsRequest';
import { ALL_SEASONS_DEFAULT_VALUE } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { getPositionOptions } from '@/features/gallery/getPositionOptions';
import { useT } from '@/hooks/useT';
import { getGalleryCardsSortOrders } from '@/i18n/galleryOptions';
import { getBasketPlayingStatusesOptionsList, getFootballPlayingStatusesWithAll } from '@/i18n/playingStatusOptions';
import { getFootballTeamsWithAll } from '@/i18n/teamOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  getGalleryCardsFilterSheet,
  getPlayingStatusField,
  selectGalleryCardsLength,
  selectGalleryCardsLoading,
} from '@/store/gallery/cards';
import { selectAllFootballSeasonsValues } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectWatchlistsForFilters } from '@/store/watchlists/tabSelectors';

/** Ids of the bottom sheet's lists. Must have the same order as `lists`, because they are opened by index. */
const FILTER_LIST_NAMES = [
  'sortOrder',
  'competitions',
  'leagues',
  'teams',
  'gameweeks',
  'seasons',
  'watchlists',
] as const;

const MainComponent = ({ id, openList }: MainComponentProps) => {
  const filterSheet = getGalleryCardsFilterSheet(id);
  const { select, change } = filterSheet;
  const t = useT();
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  const isU23Only = useAppSelector(select.u23Only);
  // The row is also shown until the watchlists are loaded, so that its list can report a failure.
  const hasWatchlists = useAppSelector(
    (state) => selectWatchlistsForFilters(state)?.some((list) => list.sport === sport) ?? sport !== Sports.All,
  );
  const openFilterList = (name: (typeof FILTER_LIST_NAMES)[number]) =>
    openList({ listIndex: FILTER_LIST_NAMES.indexOf(name) });
  const renderFilterRow = (name: FilterListName) => <FilterRow list={filterSheet} name={name} open={openFilterList} />;
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        withAll
        selectedItemSelector={select.sport}
        onPress={(selectedSport) => dispatch(change.update({ sport: selectedSport }))}
      />
      <SubModalButton
        title={t('filters.sortOrder')}
        subtitleSelector={filterSheet.selectOrderLabel}
        onPress={() => openFilterList('sortOrder')}
      />
      <PositionFilter list={filterSheet} getPositions={getPositionOptions} />
      <PlayingStatusFilter
        singleChoice
        list={filterSheet}
        field={getPlayingStatusField(sport)}
        getStatuses={
          sport === Sports.VexaloBasketball ? getBasketPlayingStatusesOptionsList : getFootballPlayingStatusesWithAll
        }
      />
      {renderFilterRow('competitions')}
      {renderFilterRow('leagues')}
      {renderFilterRow('teams')}
      {renderFilterRow('gameweeks')}
      {renderFilterRow('seasons')}
      {hasWatchlists && renderFilterRow('watchlists')}
      <ScarcityFilter allScarcities list={filterSheet} />
      <AgeSelector
        u23OnlySelector={select.u23Only}
        toggleU23Only={() => dispatch(change.update({ u23Only: !isU23Only }))}
      />
    </ScrollViewInDynamicList>
  );
};

/** Filters and sort order for a manager's cards. Changes take effect immediately. */
export const GalleryCardsFilters = ({ route }: ScreenProps<'GalleryCardsFiltersModal'>) => {
  const { id = '' } = route.params;
  const filterSheet = getGalleryCardsFilterSheet(id);
  const { select, change, list } = filterSheet;
  const dispatch = useAppDispatch();
  const t = useT();
  const { competitions, leagues, gameweeks, watchlists } = useFilterLists(filterSheet);
  const seasons = useAppSelector(selectAllFootballSeasonsValues);
  const seasonsRequest = useFilterOptionsRequest('seasons', seasons);
  return (
    <DynamicBottomSheetList
      mainTitle={t('gallery.filters.cardsFilters')}
      MainComponent={MainComponent}
      id={id}
      lists={[
        {
          id: 'sortOrder',
          title: t('filters.selectSortOrder'),
          items: getGalleryCardsSortOrders(),
          selectorFunction: select.order,
          onPressItem: (order) => dispatch(change.update({ order })),
        },
        competitions,
        leagues,
        {
          id: 'teams',
          title: t('filters.selectTeams'),
          withSearch: true,
          searchPlaceholder: t('filters.searchClub'),
          items: getFootballTeamsWithAll(),
          selectorFunction: select.footballTeams,
          onPressItem: (team: string) => dispatch(change.update({ footballTeams: [team] })),
        },
        gameweeks,
        {
          id: 'seasons',
          title: t('filters.selectSeasons'),
          items: [
            { name: t('filters.allSeasons'), value: ALL_SEASONS_DEFAULT_VALUE },
            ...seasons.map((value) => ({ name: value, value })),
          ],
          selectorFunction: select.seasons,
          onPressItem: (season: string) => dispatch(change.update({ seasons: [season] })),
          request: seasonsRequest,
        },
        watchlists,
      ]}
      resultsSelector={(state) => selectGalleryCardsLength(state, id)}
      resultsLoadingSelector={(state) => selectGalleryCardsLoading(state, id)}
      onReset={() => dispatch(list.reset())}
    />
  );
};
