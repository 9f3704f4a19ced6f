import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import { PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE } from '@/constants/filters';
import type { DateLocales, Locales } from '@/constants/locales';
import { Sports } from '@/constants/sports';
import { getDisplayableGameweekText } from '@/i18n/gameweekTexts';
import { translate } from '@/i18n/translate';
import type { GameweekRecord, NextGameweekGameRecord } from '@/records/gameweeks';
import type { RootState } from '@/store/store';
import { selectDateLocaleKey, selectLocale } from '@/store/user/selectors';
import { getLocalizedDate, getTimeZone } from '@/utils/dates';
import { entriesWith } from '@/utils/entriesWith';
import { getCalendarClock, getCurrentGameweek, getMostRecentGameweek } from '@/utils/gameweeks';
import { fullGameweeksAdapter } from './fullGameweeksSlice';

const records = fullGameweeksAdapter.getSelectors((state: RootState) => state.fullGameweeks);

export const selectAllGameweeks = records.selectAll;
export const selectFullGameweekById = (state: RootState, id: string): GameweekRecord | undefined =>
  state.fullGameweeks.entities[id];

export const selectGameweeksForSport = createSelector(
  [selectAllGameweeks, (_: RootState, sport: Sports) => sport],
  (gameweeks, sport) => gameweeks.filter((gameweek) => gameweek.sport === sport),
);

export const selectGameweekByNumber = (state: RootState, gameweekNumber: number, sport: Sports) =>
  selectGameweeksForSport(state, sport).find(({ GwNumber }) => GwNumber === gameweekNumber);

// The selectors below also depend on the time. They give the same object until a gameweek starts or ends, or their
// data change, and cost no more than a look at the clock: a hundred modules read them at every change of the store.
const selectClock = createSelector(
  // The selected gameweek may have other dates than the calendar has by now.
  [selectAllGameweeks, (state: RootState) => state.gameweekCenter.selectedGameweek],
  (gameweeks, selected) => getCalendarClock(selected ? [...gameweeks, selected] : gameweeks),
);
/** Now, as far as gameweeks are concerned. */
export const selectCalendarTime = (state: RootState) => selectClock(state)();

const getMostRecent = weakMapMemoize(getMostRecentGameweek<GameweekRecord>);
const getCurrentOrLast = weakMapMemoize(
  (gameweeks: GameweekRecord[], time: number) =>
    getCurrentGameweek(gameweeks, time) ?? getMostRecentGameweek(gameweeks, time),
);

/** The gameweek in progress. Between two gameweeks, the one that ended last stays the current one. */
export const selectCurrentGameweekForSport = (state: RootState, sport: Sports): GameweekRecord | undefined =>
  getCurrentOrLast(selectGameweeksForSport(state, sport), selectCalendarTime(state));

/** The gameweek that ended last. */
export const selectPreviousGameweekForSport = (state: RootState, sport: Sports): GameweekRecord | undefined =>
  getMostRecent(selectGameweeksForSport(state, sport), selectCalendarTime(state));

const getLater = weakMapMemoize((gameweeks: GameweekRecord[], current?: GameweekRecord) =>
  current
    ? gameweeks.filter(({ GwNumber }) => GwNumber > current.GwNumber).sort((a, b) => a.GwNumber - b.GwNumber)
    : [],
);
export const selectNextFootballGameweeks = (state: RootState): GameweekRecord[] =>
  getLater(
    selectGameweeksForSport(state, Sports.VexaloFootball),
    selectCurrentGameweekForSport(state, Sports.VexaloFootball),
  );
export const selectNextFootballGameweek = (state: RootState): GameweekRecord | undefined =>
  selectNextFootballGameweeks(state)[0];

const getFilterOptions = weakMapMemoize(
  (gameweeks: GameweekRecord[], dateLocale: DateLocales, locale: Locales, _timeZone: string) => [
    { value: PLAYS_IN_NEXT_GAMEWEEK_DEFAULT_VALUE, name: translate('filters.noGWFilter', {}, locale) },
    ...gameweeks.map((gameweek) => {
      const { gameweekText, datesText } = getDisplayableGameweekText(getLocalizedDate(dateLocale), gameweek);
      return { value: String(gameweek.GwNumber), name: `${gameweekText} : ${datesText}` };
    }),
  ],
);
/** What players' filters offer: no gameweek, or one of the coming ones. */
export const selectNextFootballGameweeksForFilter = (state: RootState) =>
  getFilterOptions(selectNextFootballGameweeks(state), selectDateLocaleKey(state), selectLocale(state), getTimeZone());

export const selectCalendarAnswer = (state: RootState, sport: Sports) => state.gameweeks.calendars[sport] ?? 'none';
export const selectIsCalendarLoading = (state: RootState, sport: Sports = Sports.VexaloFootball) =>
  ['none', 'awaited'].includes(selectCalendarAnswer(state, sport));

export const selectNextGameweekGames = (state: RootState) => state.gameweeks.nextGameweekGames;
export const selectNextGameweekGamesGameweekNumber = (state: RootState) =>
  state.gameweeks.nextGameweekGamesGameweekNumber;

/** A team that plays nothing has a record all the same. */
const playsNext = ({ game, nb_of_games, opponent_and_games }: NextGameweekGameRecord) =>
  !!(game?.GameId || nb_of_games || opponent_and_games?.length);
/** What a player's club plays next, else his national team. Null only until the games are known. */
export const selectNextGameweekGame = (state: RootState, teamId?: string | null, nationalTeamId?: string | null) => {
  const games = selectNextGameweekGames(state);
  return games && [games[teamId ?? ''], games[nationalTeamId ?? '']].find((next) => next && playsNext(next));
};

/** For screen readers: where a team plays several games, the API sends its opponents as logos alone. */
export const selectTeamNamesByLogo = createSelector(
  [selectNextGameweekGames],
  (games) =>
    new Map(
      entriesWith(Object.values(games ?? {})).flatMap((game) => [
        [game.home_team_logo, game.home_team],
        [game.away_team_logo, game.away_team],
      ]),
    ),
);
