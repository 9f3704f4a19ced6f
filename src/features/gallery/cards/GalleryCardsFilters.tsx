import { AgeSelector } from '@/components/filters/AgeSelector';
import { FilterRow } from '@/components/filters/FilterRow';
import { PlayingStatusFilter } from '@/components/filters/PlayingStatusFilter';
import { PositionFilter } from '@/components/filters/PositionFilter';
import { ScarcityFilter } from '@/components/filters/ScarcityFilter';
import { SportSelector } from '@/components/filters/SportSelector';
import { useFilterLists, type FilterListName } from '@/components/filters/useFilterLists';
import { useListRequest } from '@/components/filters/useListRequest';
import { ALL_SEASONS_DEFAULT_VALUE } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { getPositions } from '@/features/gallery/getPositions';
import { useWrite } from '@/hooks/useWrite';
import { getGalleryCardsSortOrders } from '@/i18n/galleryOptions';
import { getBasketPlayingStatusesOptionsList, getFootballPlayingStatusesWithAll } from '@/i18n/playingStatusOptions';
import { getFootballTeamsWithAll } from '@/i18n/teamOptions';
import { DynamicBottomSheetList, type MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import type { ScreenProps } from '@/navigation/routeParameters';
import {
  galleryCardsSheet,
  getPlayingStatusField,
  selectGalleryCardsLength,
  selectGalleryCardsLoading,
} from '@/store/gallery/cards';
import { selectAllFootballSeasonsValues } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectOfferedWatchlists } from '@/store/watchlists/tabSelectors';

/** In the order in which the sheet is given them. */
const LISTS = ['sortOrder', 'competitions', 'leagues', 'teams', 'gameweeks', 'seasons', 'watchlists'] as const;

const MainComponent = ({ id, openList }: MainComponentProps) => {
  const sheet = galleryCardsSheet(id);
  const { select, change } = sheet;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  const isU23Only = useAppSelector(select.u23Only);
  const hasWatchlists = useAppSelector((state) => selectOfferedWatchlists(state)?.some((list) => list.sport === sport));
  const open = (name: (typeof LISTS)[number]) => openList({ listIndex: LISTS.indexOf(name) });
  const row = (name: FilterListName) => <FilterRow list={sheet} name={name} open={open} />;
  return (
    <ScrollViewInDynamicList>
      <SportSelector
        withAll
        selectedItemSelector={select.sport}
        onPress={(pressed) => dispatch(change.update({ sport: pressed }))}
      />
      <SubModalButton
        title={write('filters.sortOrder')}
        subtitleSelector={sheet.selectOrderLabel}
        onPress={() => open('sortOrder')}
      />
      <PositionFilter list={sheet} getPositions={getPositions} />
      <PlayingStatusFilter
        single
        list={sheet}
        field={getPlayingStatusField(sport)}
        getStatuses={
          sport === Sports.VexaloBasketball ? getBasketPlayingStatusesOptionsList : getFootballPlayingStatusesWithAll
        }
      />
      {row('competitions')}
      {row('leagues')}
      {row('teams')}
      {row('gameweeks')}
      {row('seasons')}
      {hasWatchlists && row('watchlists')}
      <ScarcityFilter allScarcities list={sheet} />
      <AgeSelector
        u23OnlySelector={select.u23Only}
        toggleU23Only={() => dispatch(change.update({ u23Only: !isU23Only }))}
      />
    </ScrollViewInDynamicList>
  );
};

/** The filters of the manager's cards, and their order. Each change counts at once. */
export const GalleryCardsFilters = ({ route }: ScreenProps<'GalleryCardsFiltersModal'>) => {
  const { id = '' } = route.params;
  const sheet = galleryCardsSheet(id);
  const { select, change, list } = sheet;
  const dispatch = useAppDispatch();
  const write = useWrite();
  const { competitions, leagues, gameweeks, watchlists } = useFilterLists(sheet);
  const seasons = useAppSelector(selectAllFootballSeasonsValues);
  const seasonsRequest = useListRequest('seasons', seasons);
  return (
    <DynamicBottomSheetList
      mainTitle={write('gallery.filters.cardsFilters')}
      MainComponent={MainComponent}
      id={id}
      lists={[
        {
          id: 'sortOrder',
          title: write('filters.selectSortOrder'),
          items: getGalleryCardsSortOrders(),
          selectorFunction: select.order,
          onPressItem: (order) => dispatch(change.update({ order })),
        },
        competitions,
        leagues,
        {
          id: 'teams',
          title: write('filters.selectTeams'),
          withSearch: true,
          searchPlaceholder: write('filters.searchClub'),
          items: getFootballTeamsWithAll(),
          selectorFunction: select.footballTeams,
          onPressItem: (team: string) => dispatch(change.update({ footballTeams: [team] })),
        },
        gameweeks,
        {
          id: 'seasons',
          title: write('filters.selectSeasons'),
          items: [
            { name: write('filters.allSeasons'), value: ALL_SEASONS_DEFAULT_VALUE },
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
