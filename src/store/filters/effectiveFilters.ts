import { createSelector } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import { selectNextFootballGameweeks } from '@/store/gameweeks/calendarSelectors';
import type { RootState } from '@/store/store';
import { selectWatchlistsForFilters } from '@/store/watchlists/tabSelectors';

const FOOTBALL = [Sports.VexaloFootball];
const BASKETBALL = [Sports.VexaloBasketball];
const BASEBALL = [Sports.VexaloBaseball];
/** Maps the name of a filter to the sports for which the filter sheet shows it. */
export type SportsByFilter = Partial<Record<string, readonly Sports[]>>;
/** Filters and score ranges that are shown for certain sports only. All others are shown for every sport. */
const SPORTS_BY_FILTER: SportsByFilter = {
  competitionsEligible: FOOTBALL,
  gameweekFilterValue: FOOTBALL,
  league: FOOTBALL,
  leagues: FOOTBALL,
  seasons: FOOTBALL,

  // Lists without a separate playing status filter for baseball or for all sports use this one instead.
  footballPlayingStatus: [...FOOTBALL, ...BASEBALL, Sports.All],
  footballPositions: FOOTBALL,
  footballTeams: FOOTBALL,
  basketballPlayingStatus: BASKETBALL,
  basketballPositions: BASKETBALL,
  basketballTeams: BASKETBALL,
  baseballPlayingStatus: BASEBALL,
  baseballPositions: BASEBALL,
  baseballTeams: BASEBALL,

  aaRange: FOOTBALL,
  all_around_range: FOOTBALL,
  daRange: FOOTBALL,
  decisive_range: FOOTBALL,
  gmsPlayed: [...FOOTBALL, ...BASEBALL],
  gmsStarted: [...FOOTBALL, ...BASEBALL],
};
const WATCHLIST_FIELDS = ['watchlists', 'watchlistsIds'];

/** Whether a filter is shown for a sport. Hidden filters aren't applied either. */
export const isShownFor = (name: string, sport: Sports, overrides?: SportsByFilter) =>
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
        !isShownFor(name, sport, shownFor) ||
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
