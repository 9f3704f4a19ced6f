import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE } from '@/constants/filters';
import type { DateLocales, Locales } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import { getDisplayableGameweekText } from '@/i18n/gameweekTexts';
import { translate } from '@/i18n/translate';
import type { GameweekRecord, NextGameweekGameRecord } from '@/records/gameweeks';
import type { RootState } from '@/store/store';
import { selectDateLocaleKey, selectLocale } from '@/store/user/selectors';
import { getLocalizedDate, getTimeZoneId } from '@/utils/dates';
import { createCalendarClock, getCurrentGameweek, getMostRecentGameweek } from '@/utils/gameweeks';
import { withFields } from '@/utils/withFields';
import { fullGameweeksAdapter } from './fullGameweeksSlice';

const gameweekSelectors = fullGameweeksAdapter.getSelectors((state: RootState) => state.fullGameweeks);

export const selectAllGameweeks = gameweekSelectors.selectAll;
export const selectFullGameweekById = (state: RootState, id: string): GameweekRecord | undefined =>
  state.fullGameweeks.entities[id];

export const selectGameweeksForSport = createSelector(
  [selectAllGameweeks, (_: RootState, sport: Sports) => sport],
  (gameweeks, sport) => gameweeks.filter((gameweek) => gameweek.sport === sport),
);

export const selectGameweekByNumber = (state: RootState, gameweekNumber: number, sport: Sports) =>
  selectGameweeksForSport(state, sport).find(({ GwNumber }) => GwNumber === gameweekNumber);

// This clock returns the last time a gameweek started or ended. Selectors that use it depend on the current time, but
// return the same object until a gameweek starts or ends, or until the calendar changes. They must be cheap, because
// many components call them on every store update.
const selectCalendarClock = createSelector(
  // Includes the selected gameweek, because its dates may differ from those in the latest calendar.
  [selectAllGameweeks, (state: RootState) => state.gameweekCenter.selectedGameweek],
  (gameweeks, selectedGameweek) => createCalendarClock(selectedGameweek ? [...gameweeks, selectedGameweek] : gameweeks),
);
/** The last time a gameweek started or ended. Used instead of the current time, so that results can be memoized. */
export const selectCalendarTime = (state: RootState) => selectCalendarClock(state)();

const memoizedGetMostRecentGameweek = weakMapMemoize(getMostRecentGameweek<GameweekRecord>);
const getCurrentOrLastGameweek = weakMapMemoize(
  (gameweeks: GameweekRecord[], time: number) =>
    getCurrentGameweek(gameweeks, time) ?? getMostRecentGameweek(gameweeks, time),
);

/** The gameweek in progress, or the most recently ended one if none is in progress. */
export const selectCurrentGameweekForSport = (state: RootState, sport: Sports): GameweekRecord | undefined =>
  getCurrentOrLastGameweek(selectGameweeksForSport(state, sport), selectCalendarTime(state));

/** The gameweek that ended most recently. */
export const selectPreviousGameweekForSport = (state: RootState, sport: Sports): GameweekRecord | undefined =>
  memoizedGetMostRecentGameweek(selectGameweeksForSport(state, sport), selectCalendarTime(state));

const getLaterGameweeks = weakMapMemoize((gameweeks: GameweekRecord[], currentGameweek?: GameweekRecord) =>
  currentGameweek
    ? gameweeks.filter(({ GwNumber }) => GwNumber > currentGameweek.GwNumber).sort((a, b) => a.GwNumber - b.GwNumber)
    : [],
);
export const selectNextFootballGameweeks = (state: RootState): GameweekRecord[] =>
  getLaterGameweeks(
    selectGameweeksForSport(state, Sports.VexaloFootball),
    selectCurrentGameweekForSport(state, Sports.VexaloFootball),
  );
export const selectNextFootballGameweek = (state: RootState): GameweekRecord | undefined =>
  selectNextFootballGameweeks(state)[0];

const getGameweekFilterOptions = weakMapMemoize(
  (gameweeks: GameweekRecord[], dateLocale: DateLocales, locale: Locales, _timeZone: string) => [
    { value: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE, name: translate('filters.noGWFilter', {}, locale) },
    ...gameweeks.map((gameweek) => {
      const { gameweekText, datesText } = getDisplayableGameweekText(getLocalizedDate(dateLocale), gameweek);
      return { value: String(gameweek.GwNumber), name: `${gameweekText} : ${datesText}` };
    }),
  ],
);
/** Options of the gameweek filter. The first option turns the filter off. */
export const selectNextFootballGameweeksForFilter = (state: RootState) =>
  getGameweekFilterOptions(
    selectNextFootballGameweeks(state),
    selectDateLocaleKey(state),
    selectLocale(state),
    getTimeZoneId(),
  );

export const selectCalendarStatus = (state: RootState, sport: Sports) => state.gameweeks.calendars[sport] ?? 'idle';
export const selectIsCalendarLoading = (state: RootState, sport: Sports = Sports.VexaloFootball) =>
  ['idle', 'pending'].includes(selectCalendarStatus(state, sport));

export const selectNextGameweekGames = (state: RootState) => state.gameweeks.nextGameweekGames;
export const selectNextGameweekGamesGameweekNumber = (state: RootState) =>
  state.gameweeks.nextGameweekGamesGameweekNumber;

/** Whether a team plays in the next gameweek. Teams that don't play have a record, too. */
const hasGame = ({ game, nb_of_games, opponent_and_games }: NextGameweekGameRecord) =>
  !!(game?.GameId || nb_of_games || opponent_and_games?.length);
/**
 * Returns the next game of a player's club, or of their national team if the club has none. `null` until the games are
 * loaded, `undefined` if neither team plays.
 */
export const selectNextGameweekGame = (state: RootState, teamId?: string | null, nationalTeamId?: string | null) => {
  const gamesByTeamId = selectNextGameweekGames(state);
  return (
    gamesByTeamId &&
    [gamesByTeamId[teamId ?? ''], gamesByTeamId[nationalTeamId ?? '']].find((nextGame) => nextGame && hasGame(nextGame))
  );
};

/**
 * Team names by logo URL, for screen readers. If a team has several games, the API returns its opponents' logos, but
 * not their names.
 */
export const selectTeamNamesByLogo = createSelector(
  [selectNextGameweekGames],
  (gamesByTeamId) =>
    new Map(
      withFields(Object.values(gamesByTeamId ?? {})).flatMap((game) => [
        [game.home_team_logo, game.home_team],
        [game.away_team_logo, game.away_team],
      ]),
    ),
);
