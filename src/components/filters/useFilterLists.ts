import { useWrite } from '@/hooks/useWrite';
import { getEligibleCompetitionsForFilter } from '@/i18n/competitionOptions';
import { getLeaguesForFilterFromStore } from '@/i18n/leagueOptions';
import type { ListItem } from '@/i18n/listItems';
import { getTeamsForFilter } from '@/i18n/teamOptions';
import { getWatchlistsAsBottomSheetItems } from '@/i18n/watchlistOptions';
import type { GameFilters } from '@/store/filters/gameFilters';
import { selectNextFootballGameweeksForFilter } from '@/store/gameweeks/calendarSelectors';
import { selectAllFootballSeasonsValues, selectAllFootballSeasonsWithClassic } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { fetchOwnedAndFollowedWatchlistsIfStoreEmpty } from '@/store/watchlists/listOperations';
import {
  selectFollowedWatchlistsIds,
  selectHaveUserWatchlistsFailed,
  selectOfferedWatchlists,
  selectOwnedWatchlistsIds,
  selectWatchlistIsLoading,
} from '@/store/watchlists/tabSelectors';
import { getTeams } from '@/utils/teams';
import { useListRequest } from './useListRequest';

/**
 * The lists that filter sheets open: each takes those of its own filters. In those of many choices a first row selects or
 * clears all.
 */
export const useFilterLists = ({ select, change }: GameFilters) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  const leagues = useAppSelector(select.leaguesOfSport);
  const competitions = useAppSelector(select.competitions);
  const seasons = useAppSelector(selectAllFootballSeasonsWithClassic);
  const seasonsOffered = useAppSelector(select.seasonsOffered);
  const watchlists = useAppSelector(selectOfferedWatchlists)?.filter((watchlist) => watchlist.sport === sport) ?? [];
  const groups = [
    ['owned', useAppSelector(selectOwnedWatchlistsIds), select.hasOwnedWatchlists],
    ['followed', useAppSelector(selectFollowedWatchlistsIds), select.hasFollowedWatchlists],
  ] as const;
  const requests = {
    leagues: useListRequest('leagues', leagues),
    competitions: useListRequest('eligibleCompetitions', competitions),
    seasons: useListRequest('seasons', useAppSelector(selectAllFootballSeasonsValues)),
    watchlists: {
      currentData: watchlists,
      isFetching: useAppSelector(selectWatchlistIsLoading),
      isError: useAppSelector(selectHaveUserWatchlistsFailed),
      refetch: () => dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty()),
    },
  };
  return {
    leagues: {
      id: 'leagues',
      title: write('filters.selectLeague'),
      multiChoice: true,
      items: getLeaguesForFilterFromStore(
        leagues?.map(({ name, slug }) => ({ name, value: slug })),
        () => dispatch(change.toggleAll('leagues')),
        select.hasLeagues,
      ),
      selectorFunction: select.chosen.leagues,
      onPressItem: (slug: string) => dispatch(change.toggle('leagues', slug)),
      request: requests.leagues,
    },
    teams: {
      id: 'teams',
      title: write('filters.selectTeams'),
      multiChoice: true,
      withSearch: true,
      items: () => getTeamsForFilter(getTeams(sport), () => dispatch(change.toggleAll('teams')), select.hasTeams),
      selectorFunction: select.chosen.teams,
      onPressItem: (team: string) => dispatch(change.toggle('teams', team)),
    },
    gameweeks: {
      id: 'gameweeks',
      title: write('filters.selectGW'),
      itemsSelector: selectNextFootballGameweeksForFilter,
      selectorFunction: select.gameweek,
      onPressItem: (gameweekFilterValue: string) => dispatch(change.update({ gameweekFilterValue } as object)),
    },
    watchlists: {
      id: 'watchlists',
      title: write('filters.selectWatchlist'),
      multiChoice: true,
      items: groups.flatMap(([group, ids, selectIsActivated]): ListItem<string>[] => {
        const items = getWatchlistsAsBottomSheetItems(
          ids.flatMap((id) => watchlists.find((watchlist) => watchlist.id === id) ?? []),
        );
        const onPress = () => dispatch(change.toggleAllWatchlists(group));
        const label = write(`filters.${group}Watchlists`);
        return items.length ? [{ type: 'selectAll', label, onPress, selectIsActivated }, ...items] : [];
      }),
      selectorFunction: select.chosen.watchlists,
      onPressItem: (id: string) => dispatch(change.toggle('watchlists', id)),
      request: requests.watchlists,
    },
    competitions: {
      id: 'eligibleCompetitions',
      title: write('filters.selectEligibleCompetitions'),
      multiChoice: true,
      items: getEligibleCompetitionsForFilter(
        competitions,
        () => dispatch(change.toggleAll('competitions')),
        select.hasCompetitions,
      ),
      selectorFunction: select.chosen.competitions,
      onPressItem: (id: string) => dispatch(change.toggle('competitions', id)),
      request: requests.competitions,
    },
    seasons: {
      id: 'seasons',
      title: write('filters.selectSeasons'),
      multiChoice: true,
      items: [
        {
          type: 'selectAll',
          label: write('filters.allSeasons'),
          isSectionTitle: false,
          onPress: () => dispatch(change.toggleAll('seasons')),
          selectIsActivated: select.hasSeasons,
        } as const,
        ...seasons.filter(({ value }) => seasonsOffered.includes(value)),
      ],
      selectorFunction: select.chosen.seasons,
      onPressItem: (season: string) => dispatch(change.toggle('seasons', season)),
      request: requests.seasons,
    },
  };
};
export type FilterListName = keyof ReturnType<typeof useFilterLists>;
