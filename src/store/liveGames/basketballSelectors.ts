import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { GAME_LIVE_STATUSES, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { GameTeams } from '@/constants/liveGames';
import type {
  BasketballPlayRecord,
  BasketballGameTeam,
  LiveBasketballGameDetailsRecord,
  LiveBasketballGameRecord,
} from '@/records/basketballGames';
import { selectBasketballPlayersStatsByGameByIds } from '@/store/games/selectors';
import type { RootState } from '@/store/store';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import {
  getBasketballPlayersOnFieldIds,
  sortBasketballPlayersByScore,
  type OnCourtPlayerIds,
} from './basketballLineup';
import { getGameResult } from './gameResult';
import { basketballGameDetailsAdapter, basketballPlaysAdapter } from './liveBasketballSlices';
import {
  selectLiveBasketballGameById,
  selectLiveGameSelectedBoxScoreTeam,
  selectLiveGameSelectedTab,
} from './selectors';

type Side = 'home' | 'away';

const selectLiveBasketballGameId = (_: RootState, gameId: string) => gameId;
export const selectLiveBasketballGameDetailsById = (
  state: RootState,
  gameId: string,
): LiveBasketballGameDetailsRecord | undefined =>
  basketballGameDetailsAdapter.selectById(state.liveBasketballGameDetails, gameId);
export const selectBasketballGameIsLive = (state: RootState, gameId: string) => {
  const status = selectLiveBasketballGameDetailsById(state, gameId)?.Status;
  return !!status && GAME_LIVE_STATUSES.includes(status);
};
/** Whether the game has started, so that its players have scores. */
export const selectHasBasketballGameStarted = (state: RootState, gameId = '') => {
  const status = selectLiveBasketballGameDetailsById(state, gameId)?.Status;
  return !!status && !NOT_STARTED_GAME_STATUSES.includes(status);
};

export const selectBasketballPlayerIsOnField = (state: RootState, gameId: string, playerId?: string) => {
  const { homeDetails, awayDetails } = selectLiveBasketballGameDetailsById(state, gameId)?.LiveDetails ?? {};
  return [homeDetails, awayDetails].some((team) => team?.onCourt?.some((player) => player.playerId === playerId));
};

/** The score and teams of a game, as shown with player statistics. */
export const selectLiveBasketballGameResultById = createSelector([selectLiveBasketballGameDetailsById], getGameResult);

export const selectLiveBasketballGameTeam = (state: RootState, gameId: string, side: Side) =>
  selectLiveBasketballGameById(state, gameId)?.[side]?.team;
export const selectLiveBasketballGameHomeName = (state: RootState, gameId: string) =>
  selectLiveBasketballGameTeam(state, gameId, 'home')?.DisplayName ?? '';
export const selectLiveBasketballGameAwayName = (state: RootState, gameId: string) =>
  selectLiveBasketballGameTeam(state, gameId, 'away')?.DisplayName ?? '';
export const selectBasketballGameTeamPictureUrl = (state: RootState, gameId: string, teamId?: string) => {
  const { home, away }: Partial<LiveBasketballGameRecord> = selectLiveBasketballGameById(state, gameId) ?? {};
  return (home?.team?.TeamId === teamId ? home?.team : away?.team)?.PictureUrl ?? '';
};

const getStarters = (side?: BasketballGameTeam) => side?.players?.starters ?? [];
const getPlayers = (side?: BasketballGameTeam) => [...getStarters(side), ...(side?.players?.bench ?? [])];

/**
 * Whether the players on the court are unchanged. This avoids a re-render after every play, because each play contains
 * them although they rarely change.
 */
const hasSamePlayers = (a: OnCourtPlayerIds, b: OnCourtPlayerIds) =>
  shallowEqual(a.guards, b.guards) && shallowEqual(a.forwards, b.forwards) && shallowEqual(a.center, b.center);

/**
 * Creates selectors for the ids of a team's players: all of them, those on the court and those on the bench. See
 * `getPlayerStatsByGameId` for the ids.
 */
const createTeamSelectors = (side: Side) => {
  const selectTeam = (state: RootState, gameId: string) => selectLiveBasketballGameById(state, gameId)?.[side];
  const selectStarters = createSelector([selectTeam], getStarters);
  const selectPlayers = createSelector([selectTeam], getPlayers);
  const selectPlayersIds = createSelector([selectPlayers, selectLiveBasketballGameId], (players, gameId) =>
    players.map(({ player }) => getPlayerStatsByGameId(player.PlayerId, gameId)),
  );
  const selectOnCourt = createSelector(
    [(state: RootState, gameId: string) => selectLiveBasketballGameDetailsById(state, gameId)?.LiveDetails],
    (details) => details?.[`${side}Details`]?.onCourt ?? [],
  );
  const selectOnFieldIds = createSelector(
    [selectPlayers, selectLiveBasketballGameId, selectBasketballGameIsLive, selectOnCourt, selectStarters],
    getBasketballPlayersOnFieldIds,
    { memoizeOptions: { resultEqualityCheck: hasSamePlayers } },
  );
  /** Ids of the players on the bench, sorted by live scores so that the order matches the displayed values. */
  const selectOnBenchIds = createSelector(
    [
      (state: RootState, gameId: string) =>
        selectBasketballPlayersStatsByGameByIds(state, selectPlayersIds(state, gameId)),
      selectOnFieldIds,
    ],
    (players, { guards, forwards, center }) => {
      const onField = new Set([...guards, ...forwards, ...center]);
      return [...players]
        .sort(sortBasketballPlayersByScore)
        .map(({ id }) => id)
        .filter((id) => !onField.has(id));
    },
    { memoizeOptions: { resultEqualityCheck: shallowEqual } },
  );
  return { selectPlayersIds, selectOnFieldIds, selectOnBenchIds };
};

export const {
  selectPlayersIds: selectLiveBasketballGameHomePlayersIds,
  selectOnFieldIds: selectBasketballGameHomePlayersOnFieldIds,
  selectOnBenchIds: selectBasketballGameHomePlayersOnBenchIds,
} = createTeamSelectors('home');
export const {
  selectPlayersIds: selectLiveBasketballGameAwayPlayersIds,
  selectOnFieldIds: selectBasketballGameAwayPlayersOnFieldIds,
  selectOnBenchIds: selectBasketballGameAwayPlayersOnBenchIds,
} = createTeamSelectors('away');

// Selectors for the selected team
export const selectBasketballGameDisplayedPlayersOnFieldIds = (state: RootState, gameId: string) =>
  selectLiveGameSelectedTab(state, gameId) === GameTeams.home
    ? selectBasketballGameHomePlayersOnFieldIds(state, gameId)
    : selectBasketballGameAwayPlayersOnFieldIds(state, gameId);
export const selectBasketballGameDisplayedPlayersOnBenchIds = (state: RootState, gameId: string) =>
  selectLiveGameSelectedTab(state, gameId) === GameTeams.home
    ? selectBasketballGameHomePlayersOnBenchIds(state, gameId)
    : selectBasketballGameAwayPlayersOnBenchIds(state, gameId);
export const selectBasketballGameBoxScorePlayersIds = (state: RootState, gameId: string) =>
  selectLiveGameSelectedBoxScoreTeam(state, gameId) === GameTeams.home
    ? selectLiveBasketballGameHomePlayersIds(state, gameId)
    : selectLiveBasketballGameAwayPlayersIds(state, gameId);

/** Sorts player ids for the box score: starters first, then by minutes played. */
export const selectBasketballGameBoxScoreSortedPlayersIds = createSelector(
  [selectBasketballPlayersStatsByGameByIds],
  (records) =>
    [...records]
      .sort(
        ({ stats: a }, { stats: b }) =>
          Number(b?.started ?? false) - Number(a?.started ?? false) || (b?.minutes ?? 0) - (a?.minutes ?? 0),
      )
      .map(({ id }) => id),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

const BASKETBALL_PLAYS_DISPLAYED = 10;
const sortBasketballPlaysByNumber = (a: BasketballPlayRecord, b: BasketballPlayRecord) => b.sequence - a.sequence;
const { selectAll: selectAllBasketballPlays } = basketballPlaysAdapter.getSelectors(
  (state: RootState) => state.basketballPlays,
);
const selectAllBasketballGamePlays = createSelector(
  [selectAllBasketballPlays, selectLiveBasketballGameId],
  (plays, gameId) => plays.filter((play) => play.gameId === gameId).sort(sortBasketballPlaysByNumber),
);
/** Latest play first. */
export const selectLastTenPlays = createSelector([selectAllBasketballGamePlays], (plays) =>
  plays.slice(0, BASKETBALL_PLAYS_DISPLAYED),
);
/** The latest play, of any type. */
export const selectBasketballGameLastDrawablePlay = (state: RootState, gameId: string) =>
  selectAllBasketballGamePlays(state, gameId)[0];
