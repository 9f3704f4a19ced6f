import { createSelector } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import { selectNextFootballGameweeks } from '@/store/gameweeks/calendarSelectors';
import type { RootState } from '@/store/store';
import { selectOfferedWatchlists } from '@/store/watchlists/tabSelectors';

const FOOTBALL = [Sports.VexaloFootball];
const BASKETBALL = [Sports.VexaloBasketball];
const BASEBALL = [Sports.VexaloBaseball];
/** By the name of a filter: the sports for which a sheet shows it. */
export type ShownFor = Partial<Record<string, readonly Sports[]>>;
/** What filter sheets show for some sports alone: filters, and parts of the scores. All else they show for each. */
const SHOWN_FOR: ShownFor = {
  competitionsEligible: FOOTBALL,
  gameweekFilterValue: FOOTBALL,
  league: FOOTBALL,
  leagues: FOOTBALL,
  seasons: FOOTBALL,

  footballPlayingStatus: [...FOOTBALL, ...BASEBALL, Sports.All], // lists that have none for these share it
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
const WATCHLISTS = ['watchlists', 'watchlistsIds'];

/** Sheets ask it before they show a filter, and `selectorInForce` before one holds. */
export const isShownFor = (name: string, sport: Sports, ofList?: ShownFor) =>
  (ofList?.[name] ?? SHOWN_FOR[name])?.includes(sport) !== false;

interface InForceOptions<Own> {
  defaults: Own;
  selectFilters: (state: RootState) => Own;
  selectSport: (state: RootState) => Sports;
  /** Where its sheet differs from others. */
  shownFor?: ShownFor;
  /** What else a sheet doesn't show as it was chosen, by the list's own rules. */
  settle?: (filters: Own) => Partial<Own>;
}

/**
 * The filters that hold for the chosen sport: requests, badges, labels and sheets read these. What a sheet doesn't show
 * narrows nothing. It stays chosen, and holds again with its sport.
 */
export const selectorInForce = <Own extends object>({
  defaults,
  selectFilters,
  selectSport,
  shownFor,
  settle,
}: InForceOptions<Own>) =>
  createSelector(
    [selectFilters, selectSport, selectOfferedWatchlists, selectNextFootballGameweeks],
    (filters, sport, watchlists, gameweeks): Own => {
      const isHidden = (name: string, chosen: unknown) =>
        !isShownFor(name, sport, shownFor) ||
        (name === 'ageRange' && !!(filters as { u23Only?: boolean }).u23Only) ||
        (name === 'gameweekFilterValue' &&
          gameweeks.length > 0 &&
          !gameweeks.some(({ GwNumber }) => String(GwNumber) === chosen));
      const isOffered = (id: string) => !watchlists || watchlists.some((one) => one.id === id && one.sport === sport);
      const hold = (chosen: object, usual: object): object => {
        const held = Object.entries(chosen).map(([name, value]: [string, unknown]) => {
          const ofName = (usual as Record<string, unknown>)[name];
          if (isHidden(name, value)) return [name, ofName];
          if (WATCHLISTS.includes(name)) return [name, (value as string[]).filter(isOffered)];
          return [name, name.startsWith('scoreFilters') ? hold(value as object, ofName as object) : value];
        });
        return Object.fromEntries(held) as object;
      };
      return { ...(hold(filters, defaults) as Own), ...settle?.(filters) };
    },
  );
