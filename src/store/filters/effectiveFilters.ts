import { createSelector } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import { selectNextFootballGameweeks } from '@/store/gameweeks/calendarSelectors';
import type { RootState } from '@/store/store';
import { selectWatchlistsForFilters } from '@/store/watchlists/tabSelectors';

const FOOTBALL_ONLY = [Sports.VexaloFootball];
const BASKETBALL_ONLY = [Sports.VexaloBasketball];
const BASEBALL_ONLY = [Sports.VexaloBaseball];
/** Maps the name of a filter to the sports for which the filter sheet shows it. */
export type SportsByFilter = Partial<Record<string, readonly Sports[]>>;
/** Filters and score ranges that are shown for certain sports only. All others are shown for every sport. */
const SPORTS_BY_FILTER: SportsByFilter = {
  competitionsEligible: FOOTBALL_ONLY,
  gameweekFilterValue: FOOTBALL_ONLY,
  league: FOOTBALL_ONLY,
  leagues: FOOTBALL_ONLY,
  seasons: FOOTBALL_ONLY,

  // Lists without a separate playing status filter for baseball or for all sports use this one instead.
  footballPlayingStatus: [...FOOTBALL_ONLY, ...BASEBALL_ONLY, Sports.All],
  footballPositions: FOOTBALL_ONLY,
  footballTeams: FOOTBALL_ONLY,
  basketballPlayingStatus: BASKETBALL_ONLY,
  basketballPositions: BASKETBALL_ONLY,
  basketballTeams: BASKETBALL_ONLY,
  baseballPlayingStatus: BASEBALL_ONLY,
  baseballPositions: BASEBALL_ONLY,
  baseballTeams: BASEBALL_ONLY,

  aaRange: FOOTBALL_ONLY,
  all_around_range: FOOTBALL_ONLY,
  daRange: FOOTBALL_ONLY,
  decisive_range: FOOTBALL_ONLY,
  gmsPlayed: [...FOOTBALL_ONLY, ...BASEBALL_ONLY],
  gmsStarted: [...FOOTBALL_ONLY, ...BASEBALL_ONLY],
};
const WATCHLIST_FIELDS = ['watchlists', 'watchlistsIds'];

/** Whether a filter is shown for a sport. Hidden filters aren't applied either. */
export const isFilterShown = (name: string, sport: Sports, overrides?: SportsByFilter) =>
  (overrides?.[name] ?? SPORTS_BY_FILTER[name])?.includes(sport) !== false;

interface EffectiveFiltersOptions<Filters> {
  defaults: Filters;
  selectFilters: (state: RootState) => Filters;
  selectSport: (state: RootState) => Sports;
  /** Overrides `SPORTS_BY_FILTER` for this list. */
  shownFor?: SportsByFilter;
  /** Returns values that override the selected ones, according to rules of this list. */
  getReplacedFilters?: (filters: Filters) => Partial<Filters>;
}

/**
 * Creates a selector for the filters that apply to the selected sport, for use in requests, badges, labels and filter
 * sheets. Filters that aren't shown for the sport have their default value. The user's selection is kept, and applies
 * again when its sport is selected.
 */
export const createEffectiveFiltersSelector = <Filters extends object>({
  defaults,
  selectFilters,
  selectSport,
  shownFor,
  getReplacedFilters,
}: EffectiveFiltersOptions<Filters>) =>
  createSelector(
    [selectFilters, selectSport, selectWatchlistsForFilters, selectNextFootballGameweeks],
    (filters, sport, watchlists, gameweeks): Filters => {
      const isHidden = (name: string, selected: unknown) =>
        !isFilterShown(name, sport, shownFor) ||
        (name === 'ageRange' && !!(filters as { u23Only?: boolean }).u23Only) ||
        (name === 'gameweekFilterValue' &&
          gameweeks.length > 0 &&
          !gameweeks.some(({ GwNumber }) => String(GwNumber) === selected));
      const isWatchlistAvailable = (id: string) =>
        !watchlists || watchlists.some((watchlist) => watchlist.id === id && watchlist.sport === sport);
      const getEffectiveValues = (selected: object, defaultValues: object): object => {
        const entries = Object.entries(selected).map(([name, value]: [string, unknown]) => {
          const defaultValue = (defaultValues as Record<string, unknown>)[name];
          if (isHidden(name, value)) return [name, defaultValue];
          if (WATCHLIST_FIELDS.includes(name)) return [name, (value as string[]).filter(isWatchlistAvailable)];
          return [
            name,
            name.startsWith('scoreFilters') ? getEffectiveValues(value as object, defaultValue as object) : value,
          ];
        });
        return Object.fromEntries(entries) as object;
      };
      return { ...(getEffectiveValues(filters, defaults) as Filters), ...getReplacedFilters?.(filters) };
    },
  );
