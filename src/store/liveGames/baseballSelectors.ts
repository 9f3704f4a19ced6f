import { createSelector } from '@reduxjs/toolkit';
import { GAME_LIVE_STATUSES, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { BaseballHalf } from '@/constants/liveEvents';
import { GameTeams } from '@/constants/liveGames';
import type { BaseballPositionsLists, LiveBaseballGameDetailsRecord } from '@/records/baseballGames';
import type { RootState } from '@/store/store';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { getBaseballFieldPlayersIds, getPlayersSummaries } from './baseballLineup';
import { countOuts, formatPlaysToDisplay } from './baseballPlays';
import { getGameResult } from './gameResult';
import { baseballDetailsAdapter, baseballPlaysAdapter, liveBaseballSubstitutionsAdapter } from './liveBaseballSlices';
import { selectLiveBaseballGameById, selectLiveGameSelectedTab } from './selectors';

const selectLiveBaseballGameId = (_: RootState, gameId: string) => gameId;
export const selectLiveBaseballGameDetailsById = (
  state: RootState,
  gameId: string,
): LiveBaseballGameDetailsRecord | undefined =>
  baseballDetailsAdapter.selectById(state.liveBaseballGamesDetails, gameId);
/** The score as players' statistics show it. */
export const selectLiveBaseballGameResultById = createSelector([selectLiveBaseballGameDetailsById], getGameResult);
export const selectBaseballGameIsLive = (state: RootState, gameId: string) => {
  const status = selectLiveBaseballGameDetailsById(state, gameId)?.Status;
  return !!status && GAME_LIVE_STATUSES.includes(status);
};
/** Before it does, nobody has a score. */
export const selectHasBaseballGameStarted = (state: RootState, gameId = '') => {
  const status = selectLiveBaseballGameDetailsById(state, gameId)?.Status;
  return !!status && !NOT_STARTED_GAME_STATUSES.includes(status);
};
export const selectLiveBaseballGameHomeName = (state: RootState, gameId: string) =>
  selectLiveBaseballGameById(state, gameId)?.home?.team?.DisplayName ?? '';
export const selectLiveBaseballGameAwayName = (state: RootState, gameId: string) =>
  selectLiveBaseballGameById(state, gameId)?.away?.team?.DisplayName ?? '';

const NO_PLAYERS: BaseballPositionsLists = {};
export const selectLiveBaseballGameHomePlayers = (state: RootState, gameId: string) =>
  selectLiveBaseballGameById(state, gameId)?.home?.positions ?? NO_PLAYERS;
export const selectLiveBaseballGameAwayPlayers = (state: RootState, gameId: string) =>
  selectLiveBaseballGameById(state, gameId)?.away?.positions ?? NO_PLAYERS;

const selectAllPlayers = createSelector(
  [selectLiveBaseballGameHomePlayers, selectLiveBaseballGameAwayPlayers],
  (...sides) =>
    sides
      .flatMap(({ hitters, hittersBench, pitchers, pitchersBench }) => [hitters, hittersBench, pitchers, pitchersBench])
      .flatMap((players) => players ?? []),
);
/** Of both sides, each player once. */
export const selectPlayersIds = createSelector([selectAllPlayers, selectLiveBaseballGameId], (players, gameId) => [
  ...new Set(players.map(({ player }) => getPlayerStatsByGameId(player.PlayerId, gameId))),
]);
/** Those of them who stand in a lineup of the manager. */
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

// From here on, of the side that is chosen.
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
  getBaseballFieldPlayersIds,
);

const { selectAll: selectAllBaseballSubstitutions } = liveBaseballSubstitutionsAdapter.getSelectors(
  (state: RootState) => state.liveBaseballSubstitutions,
);
const selectBaseballGameSubstitutions = createSelector(
  [selectAllBaseballSubstitutions, selectLiveBaseballGameId],
  (substitutions, gameId) => substitutions.filter((one) => one.gameId === gameId),
);
const selectSummaries = createSelector(
  [
    selectDisplayedPlayers,
    selectLiveBaseballGameId,
    selectIsHome,
    (state: RootState, gameId: string) => selectLiveBaseballGameDetailsById(state, gameId)?.LiveDetails,
    selectBaseballGameSubstitutions,
  ],
  getPlayersSummaries,
);
export const selectHittersIdsByTeam = (state: RootState, gameId: string) => selectSummaries(state, gameId).hitters;
export const selectPitcherIdsByTeam = (state: RootState, gameId: string) => selectSummaries(state, gameId).pitchers;
export const selectBenchIdsByTeam = (state: RootState, gameId: string) => selectSummaries(state, gameId).bench;

const INNINGS = [9, 8, 7, 6, 5, 4, 3, 2, 1];
const { selectAll: selectAllBaseballPlays } = baseballPlaysAdapter.getSelectors(
  (state: RootState) => state.baseballPlays,
);
/** In their order, also where one was heard before those that a fetch has brought. */
const selectBaseballGamePlays = createSelector([selectAllBaseballPlays, selectLiveBaseballGameId], (plays, gameId) =>
  plays.filter((play) => play.gameId === gameId).sort((a, b) => a.event.sequence_number - b.event.sequence_number),
);
export const selectHasBaseballGamePlays = (state: RootState, gameId: string) =>
  selectBaseballGamePlays(state, gameId).length > 0;
/** In the half-inning that is played. */
export const selectBaseballOutsCount = (state: RootState, gameId: string) =>
  countOuts(
    selectBaseballGamePlays(state, gameId),
    selectLiveBaseballGameDetailsById(state, gameId)?.LiveDetails ?? {},
  );
/** Both teams' plays by half-inning, the latest first. Extra innings have no place here. */
export const selectBaseballPlaysEvents = createSelector(
  [
    selectBaseballGamePlays,
    selectLiveBaseballGameDetailsById,
    (_: RootState, __: string, scoringOnly: boolean) => scoringOnly,
  ],
  (plays, details, scoringOnly) =>
    details
      ? INNINGS.flatMap((inning) =>
          [BaseballHalf.B, BaseballHalf.T].map((half) =>
            formatPlaysToDisplay(plays, details, inning, half, scoringOnly),
          ),
        ).filter(({ data }) => data.length > 0)
      : [],
);
