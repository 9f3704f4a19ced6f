import { useT } from '@/hooks/useT';
import { getEligibleCompetitionsForFilter } from '@/i18n/competitionOptions';
import { getLeaguesForFilterFromStore } from '@/i18n/leagueOptions';
import type { ListItem } from '@/i18n/listItems';
import { getTeamsForFilter } from '@/i18n/teamOptions';
import { getWatchlistsAsBottomSheetItems } from '@/i18n/watchlistOptions';
import type { ListFilters } from '@/store/filters/listFilters';
import { selectNextFootballGameweeksForFilter } from '@/store/gameweeks/calendarSelectors';
import { selectAllFootballSeasonsValues, selectAllFootballSeasonsWithClassic } from '@/store/leagues/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { fetchOwnedAndFollowedWatchlistsIfStoreEmpty } from '@/store/watchlists/listOperations';
import {
  selectFollowedWatchlistsIds,
  selectHasFilterWatchlistsRequestFailed,
  selectWatchlistsForFilters,
  selectOwnedWatchlistsIds,
  selectWatchlistIsLoading,
} from '@/store/watchlists/tabSelectors';
import { getTeams } from '@/utils/teams';
import { useFilterOptionsRequest } from './useFilterOptionsRequest';

/**
 * Returns lists of options for filter bottom sheets. Each bottom sheet uses only the lists for its own filters.
 * Multiple-choice lists include rows that select or clear many options with one tap.
 */
export const useFilterLists = ({ select, change }: ListFilters) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  const leagues = useAppSelector(select.leaguesOfSport);
  const competitions = useAppSelector(select.competitions);
  const seasons = useAppSelector(selectAllFootballSeasonsWithClassic);
  const availableSeasons = useAppSelector(select.availableSeasons);
  const watchlists = useAppSelector(selectWatchlistsForFilters)?.filter((watchlist) => watchlist.sport === sport) ?? [];
  const watchlistGroups = [
    ['owned', useAppSelector(selectOwnedWatchlistsIds), select.hasOwnedWatchlists],
    ['followed', useAppSelector(selectFollowedWatchlistsIds), select.hasFollowedWatchlists],
  ] as const;
  const requestStates = {
    leagues: useFilterOptionsRequest('leagues', leagues),
    competitions: useFilterOptionsRequest('eligibleCompetitions', competitions),
    seasons: useFilterOptionsRequest('seasons', useAppSelector(selectAllFootballSeasonsValues)),
    watchlists: {
      currentData: watchlists,
      isFetching: useAppSelector(selectWatchlistIsLoading),
      isError: useAppSelector(selectHasFilterWatchlistsRequestFailed),
      refetch: () => dispatch(fetchOwnedAndFollowedWatchlistsIfStoreEmpty()),
    },
  };
  return {
    leagues: {
      id: 'leagues',
      title: t('filters.selectLeague'),
      multiChoice: true,
      items: getLeaguesForFilterFromStore(
        leagues?.map(({ name, slug }) => ({ name, value: slug })),
        () => dispatch(change.toggleAll('leagues')),
        select.hasLeagues,
      ),
      selectorFunction: select.selectedValues.leagues,
      onPressItem: (slug: string) => dispatch(change.toggle('leagues', slug)),
      request: requestStates.leagues,
    },
    teams: {
      id: 'teams',
      title: t('filters.selectTeams'),
      multiChoice: true,
      withSearch: true,
      items: () => getTeamsForFilter(getTeams(sport), () => dispatch(change.toggleAll('teams')), select.hasTeams),
      selectorFunction: select.selectedValues.teams,
      onPressItem: (team: string) => dispatch(change.toggle('teams', team)),
    },
    gameweeks: {
      id: 'gameweeks',
      title: t('filters.selectGW'),
      itemsSelector: selectNextFootballGameweeksForFilter,
      selectorFunction: select.gameweek,
      onPressItem: (gameweekFilterValue: string) => dispatch(change.update({ gameweekFilterValue } as object)),
    },
    watchlists: {
      id: 'watchlists',
      title: t('filters.selectWatchlist'),
      multiChoice: true,
      items: watchlistGroups.flatMap(([group, ids, selectIsActivated]): ListItem<string>[] => {
        const items = getWatchlistsAsBottomSheetItems(
          ids.flatMap((id) => watchlists.find((watchlist) => watchlist.id === id) ?? []),
        );
        const onPress = () => dispatch(change.toggleAllWatchlists(group));
        const label = t(`filters.${group}Watchlists`);
        return items.length ? [{ type: 'selectAll', label, onPress, selectIsActivated }, ...items] : [];
      }),
      selectorFunction: select.selectedValues.watchlists,
      onPressItem: (id: string) => dispatch(change.toggle('watchlists', id)),
      request: requestStates.watchlists,
    },
    competitions: {
      id: 'eligibleCompetitions',
      title: t('filters.selectEligibleCompetitions'),
      multiChoice: true,
      items: getEligibleCompetitionsForFilter(
        competitions,
        () => dispatch(change.toggleAll('competitions')),
        select.hasCompetitions,
      ),
      selectorFunction: select.selectedValues.competitions,
      onPressItem: (id: string) => dispatch(change.toggle('competitions', id)),
      request: requestStates.competitions,
    },
    seasons: {
      id: 'seasons',
      title: t('filters.selectSeasons'),
      multiChoice: true,
      items: [
        {
          type: 'selectAll',
          label: t('filters.allSeasons'),
          isSectionTitle: false,
          onPress: () => dispatch(change.toggleAll('seasons')),
          selectIsActivated: select.hasSeasons,
        } as const,
        ...seasons.filter(({ value }) => availableSeasons.includes(value)),
      ],
      selectorFunction: select.selectedValues.seasons,
      onPressItem: (season: string) => dispatch(change.toggle('seasons', season)),
      request: requestStates.seasons,
    },
  };
};
export type FilterListName = keyof ReturnType<typeof useFilterLists>;
