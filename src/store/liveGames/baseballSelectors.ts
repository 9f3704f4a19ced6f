import { createSelector } from '@reduxjs/toolkit';
import { GAME_LIVE_STATUSES, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { BaseballHalf } from '@/constants/liveEvents';
import { GameTeams } from '@/constants/liveGames';
import type { BaseballTeamPlayers, LiveBaseballGameDetailsRecord } from '@/records/baseballGames';
import type { RootState } from '@/store/store';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { getBaseballFieldPlayerIds, getPlayerSummaries } from './baseballLineup';
import { countOuts, formatPlaysToDisplay } from './baseballPlays';
import { getGameResult } from './gameResult';
import {
  baseballGameDetailsAdapter,
  baseballPlaysAdapter,
  liveBaseballSubstitutionsAdapter,
} from './liveBaseballSlices';
import { selectLiveBaseballGameById, selectLiveGameSelectedTab } from './selectors';

const selectLiveBaseballGameId = (_: RootState, gameId: string) => gameId;
export const selectLiveBaseballGameDetailsById = (
  state: RootState,
  gameId: string,
): LiveBaseballGameDetailsRecord | undefined =>
  baseballGameDetailsAdapter.selectById(state.liveBaseballGamesDetails, gameId);
/** The score and teams of a game, as shown with player statistics. */
export const selectLiveBaseballGameResultById = createSelector([selectLiveBaseballGameDetailsById], getGameResult);
export const selectBaseballGameIsLive = (state: RootState, gameId: string) => {
  const status = selectLiveBaseballGameDetailsById(state, gameId)?.Status;
  return !!status && GAME_LIVE_STATUSES.includes(status);
};
/** Whether the game has started, so that its players have scores. */
export const selectHasBaseballGameStarted = (state: RootState, gameId = '') => {
  const status = selectLiveBaseballGameDetailsById(state, gameId)?.Status;
  return !!status && !NOT_STARTED_GAME_STATUSES.includes(status);
};
export const selectLiveBaseballGameHomeName = (state: RootState, gameId: string) =>
  selectLiveBaseballGameById(state, gameId)?.home?.team?.DisplayName ?? '';
export const selectLiveBaseballGameAwayName = (state: RootState, gameId: string) =>
  selectLiveBaseballGameById(state, gameId)?.away?.team?.DisplayName ?? '';

const NO_PLAYERS: BaseballTeamPlayers = {};
export const selectLiveBaseballGameHomePlayers = (state: RootState, gameId: string) =>
  selectLiveBaseballGameById(state, gameId)?.home?.positions ?? NO_PLAYERS;
export const selectLiveBaseballGameAwayPlayers = (state: RootState, gameId: string) =>
  selectLiveBaseballGameById(state, gameId)?.away?.positions ?? NO_PLAYERS;

const selectAllPlayers = createSelector(
  [selectLiveBaseballGameHomePlayers, selectLiveBaseballGameAwayPlayers],
  (...playerLists) =>
    playerLists
      .flatMap(({ hitters, hittersBench, pitchers, pitchersBench }) => [hitters, hittersBench, pitchers, pitchersBench])
      .flatMap((players) => players ?? []),
);
/** Ids of both teams' players, without duplicates. */
export const selectPlayersIds = createSelector([selectAllPlayers, selectLiveBaseballGameId], (players, gameId) => [
  ...new Set(players.map(({ player }) => getPlayerStatsByGameId(player.PlayerId, gameId))),
]);
/** Ids of the players who are in one of the user's lineups. */
export const selectPlayersInLineupsIds = createSelector(
  [selectAllPlayers, selectLiveBaseballGameId],
  (players, gameId) => [
    ...new Set(
      players
        .filter(({ manager_details }) => manager_details?.inLineups)
        .map(({ player }) => getPlayerStatsByGameId(player.PlayerId, gameId)),
    ),
  ],
);

// Selectors for the selected team
const selectIsHome = (state: RootState, gameId: string) => selectLiveGameSelectedTab(state, gameId) === GameTeams.home;
export const selectDisplayedPlayers = (state: RootState, gameId: string) =>
  selectIsHome(state, gameId)
    ? selectLiveBaseballGameHomePlayers(state, gameId)
    : selectLiveBaseballGameAwayPlayers(state, gameId);
export const selectDisplayedTeamLogo = (state: RootState, gameId: string) => {
  const details = selectLiveBaseballGameDetailsById(state, gameId);
  return selectIsHome(state, gameId) ? details?.home_team_logo : details?.away_team_logo;
};
export const selectBaseballGameDisplayedPlayersOnFieldIds = createSelector(
  [selectDisplayedPlayers, selectLiveBaseballGameId],
  getBaseballFieldPlayerIds,
);

const { selectAll: selectAllBaseballSubstitutions } = liveBaseballSubstitutionsAdapter.getSelectors(
  (state: RootState) => state.liveBaseballSubstitutions,
);
const selectBaseballGameSubstitutions = createSelector(
  [selectAllBaseballSubstitutions, selectLiveBaseballGameId],
  (substitutions, gameId) => substitutions.filter((substitution) => substitution.gameId === gameId),
);
const selectPlayerSummaries = createSelector(
  [
    selectDisplayedPlayers,
    selectLiveBaseballGameId,
    selectIsHome,
    (state: RootState, gameId: string) => selectLiveBaseballGameDetailsById(state, gameId)?.LiveDetails,
    selectBaseballGameSubstitutions,
  ],
  getPlayerSummaries,
);
// Despite their names, these selectors return rows with details of the selected team's players, not only ids.
export const selectHittersIdsByTeam = (state: RootState, gameId: string) =>
  selectPlayerSummaries(state, gameId).hitters;
export const selectPitcherIdsByTeam = (state: RootState, gameId: string) =>
  selectPlayerSummaries(state, gameId).pitchers;
export const selectBenchIdsByTeam = (state: RootState, gameId: string) => selectPlayerSummaries(state, gameId).bench;

const INNINGS_LATEST_FIRST = [9, 8, 7, 6, 5, 4, 3, 2, 1];
const { selectAll: selectAllBaseballPlays } = baseballPlaysAdapter.getSelectors(
  (state: RootState) => state.baseballPlays,
);
/**
 * A game's plays, oldest first. They have to be sorted because an event can arrive before earlier plays have been
 * fetched.
 */
const selectBaseballGamePlays = createSelector([selectAllBaseballPlays, selectLiveBaseballGameId], (plays, gameId) =>
  plays.filter((play) => play.gameId === gameId).sort((a, b) => a.event.sequence_number - b.event.sequence_number),
);
export const selectHasBaseballGamePlays = (state: RootState, gameId: string) =>
  selectBaseballGamePlays(state, gameId).length > 0;
/** Number of batters who are out in the current half-inning. */
export const selectBaseballOutCount = (state: RootState, gameId: string) =>
  countOuts(
    selectBaseballGamePlays(state, gameId),
    selectLiveBaseballGameDetailsById(state, gameId)?.LiveDetails ?? {},
  );
/** Plays of both teams by half-inning, latest first. Extra innings aren't included. */
export const selectBaseballPlaysEvents = createSelector(
  [
    selectBaseballGamePlays,
    selectLiveBaseballGameDetailsById,
    (_: RootState, __: string, scoringOnly: boolean) => scoringOnly,
  ],
  (plays, details, scoringOnly) =>
    details
      ? INNINGS_LATEST_FIRST.flatMap((inning) =>
          [BaseballHalf.B, BaseballHalf.T].map((half) =>
            formatPlaysToDisplay(plays, details, inning, half, scoringOnly),
          ),
        ).filter(({ data }) => data.length > 0)
      : [],
);
