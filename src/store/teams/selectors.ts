import { createSelector } from '@reduxjs/toolkit';
import { PlayingStatus } from '@/constants/playerStatuses';
import { FootballPositions, PlayerPositionsOptions, POSITIONS_ORDER } from '@/constants/positions';
import { DEFAULT_PAST_GAMES_FILTERS, RosterPlayersDisplayed } from '@/constants/teamPage';
import type { ExtendedListOption } from '@/i18n/listItems';
import { toOption } from '@/i18n/toOption';
import { t } from '@/i18n/translate';
import type { TeamRosterEntryRecord } from '@/records/players';
import type { TeamGameRecord, TeamOpponentRecord, UsedPlayerRecord } from '@/records/teamPage';
import type { TeamRecord } from '@/records/teams';
import type { RootState } from '@/store/store';
import { selectLocale } from '@/store/user/selectors';
import { teamPageAdapter } from './teamPageSlice';
import { teamsAdapter } from './teamsSlice';

export const selectTeamById = (state: RootState, teamId: string): TeamRecord | undefined =>
  teamsAdapter.selectById(state.teams, teamId);
export const selectTeamPictureUrl = (state: RootState, teamId: string) =>
  selectTeamById(state, teamId)?.PictureUrl ?? '';

export const { selectById: selectTeamPageById } = teamPageAdapter.getSelectors((state: RootState) => state.teamPage);

const NONE: readonly never[] = [];

export const selectTeamInfo = (state: RootState, teamId: string) => selectTeamPageById(state, teamId)?.teamInfo;
export const selectTeamNextGames = (state: RootState, teamId: string): readonly TeamGameRecord[] =>
  selectTeamInfo(state, teamId)?.nextGames ?? NONE;
export const selectTeamLastGames = (state: RootState, teamId: string): readonly TeamGameRecord[] =>
  selectTeamInfo(state, teamId)?.lastGames ?? NONE;
/** The lines of the usual lineup, from forwards to goalkeeper, as shown on the pitch. */
export const selectTeamUsualLineup = createSelector(
  [selectTeamInfo],
  (info): readonly UsedPlayerRecord[][] => info?.usual_lineup?.toReversed() ?? NONE,
);

// The squad

export const selectTeamRoster = (state: RootState, teamId: string): readonly TeamRosterEntryRecord[] =>
  selectTeamPageById(state, teamId)?.roster ?? NONE;
export const selectTeamRosterPlayersDisplayed = (state: RootState, teamId: string) =>
  selectTeamPageById(state, teamId)?.rosterPlayersDisplayed ?? RosterPlayersDisplayed.Starters;
export const selectTeamRosterPosition = (state: RootState, teamId: string) =>
  selectTeamPageById(state, teamId)?.rosterPosition ?? PlayerPositionsOptions.All;

export const selectTeamRosterPlayers = createSelector(
  [selectTeamRoster, selectTeamRosterPlayersDisplayed, selectTeamRosterPosition],
  (roster, displayedPlayers, position) =>
    roster.filter(
      ({ player }) =>
        (position === PlayerPositionsOptions.All || player.Position === position) &&
        (displayedPlayers === RosterPlayersDisplayed.All || player.PlayingStatus === PlayingStatus.Starter),
    ),
);

const POSITION_HEADING_KEYS = {
  [FootballPositions.Goalkeeper]: 'playerPositions.goalkeeper',
  [FootballPositions.Defender]: 'playerPositions.defender',
  [FootballPositions.Midfielder]: 'playerPositions.midfielder',
  [FootballPositions.Forward]: 'playerPositions.forward',
} as const;

/** The displayed players of the squad, grouped by position and sorted by average score. Strings are headings. */
export const selectTeamRosterData = createSelector([selectTeamRosterPlayers, selectLocale], (players) =>
  POSITIONS_ORDER.flatMap((position): (string | TeamRosterEntryRecord)[] => {
    const group = players
      .filter(({ player }) => player.Position === position)
      .sort((a, b) => (b.qbScoresLite?.avg15 ?? -1) - (a.qbScoresLite?.avg15 ?? -1));
    return group.length ? [t(POSITION_HEADING_KEYS[position], { count: group.length }), ...group] : [];
  }),
);

// Past games

export const selectTeamOpponents = (state: RootState, teamId: string): readonly TeamOpponentRecord[] =>
  selectTeamPageById(state, teamId)?.opponents ?? NONE;
export const selectFormattedTeamOpponents = createSelector(
  [selectTeamOpponents, selectLocale],
  (opponents): ExtendedListOption<string>[] => [
    toOption('all', 'filters.allTeams'),
    ...opponents.map(({ displayName, pictureUrl, teamId }) => ({
      name: displayName,
      value: teamId,
      logoUrl: pictureUrl ?? '',
    })),
  ],
);
export const selectPastGamesFilters = (state: RootState, teamId: string) =>
  selectTeamPageById(state, teamId)?.pastGamesFilters ?? DEFAULT_PAST_GAMES_FILTERS;
export const selectTeamLeaguesFilters = createSelector([selectTeamInfo, selectLocale], (info) => [
  toOption('all', 'leagues.all'),
  ...(info?.comps ?? []).filter(({ value }) => value !== 'all').map(({ name, value }) => ({ name, value })),
]);

const selectSelectedLeagueOption = (state: RootState, teamId: string) => {
  const options = selectTeamLeaguesFilters(state, teamId);
  const { league } = selectPastGamesFilters(state, teamId);
  return options.find(({ value }) => value === league) ?? options[0];
};
export const selectSelectedLeagueForPreviousGames = (state: RootState, teamId: string) =>
  selectSelectedLeagueOption(state, teamId)?.value;
export const selectSelectedLeagueNameForPreviousGames = (state: RootState, teamId: string) =>
  selectSelectedLeagueOption(state, teamId)?.name;
/** Id of the selected opponent, or an empty string if it isn't in the list of opponents. */
export const selectSelectedOpponentForPastGames = (state: RootState, teamId: string) => {
  const { opponentId } = selectPastGamesFilters(state, teamId);
  return selectFormattedTeamOpponents(state, teamId).find(({ value }) => value === opponentId)?.value ?? '';
};

export const selectTeamPastGames = (state: RootState, teamId: string): readonly TeamGameRecord[] =>
  selectTeamPageById(state, teamId)?.pastGames ?? NONE;
export const selectTeamPastGamesOffset = (state: RootState, teamId: string) =>
  selectTeamPageById(state, teamId)?.pastGamesOffset ?? 0;
export const selectTeamPastGamesHasNext = (state: RootState, teamId: string) =>
  selectTeamPageById(state, teamId)?.pastGamesHasNext ?? false;
export const selectTeamPastGamesLoading = (state: RootState, teamId: string) =>
  selectTeamPageById(state, teamId)?.pastGamesLoading ?? false;
export const selectHasPastGamesRequestFailed = (state: RootState, teamId: string) =>
  selectTeamPageById(state, teamId)?.pastGamesFailed ?? false;
/**
 * Whether the past games still have to be fetched, because the page is new or another page of the same team has reset
 * them.
 */
export const selectShouldFetchPastGames = (state: RootState, teamId: string) => {
  const page = selectTeamPageById(state, teamId);
  return !!page && page.pastGamesLoading && !page.requestId;
};
