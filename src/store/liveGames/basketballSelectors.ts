import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { GAME_LIVE_STATUSES, NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { GameTeams } from '@/constants/liveGames';
import type {
  BasketballPlayRecord,
  BasketballSide,
  LiveBasketballGameDetailsRecord,
  LiveBasketballGameRecord,
} from '@/records/basketballGames';
import { selectBasketballPlayersStatsByGameByIds } from '@/store/games/selectors';
import type { RootState } from '@/store/store';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import {
  getBasketballPlayersOnFieldIds,
  sortBasketballPlayersByScore,
  type PlayersOnCourtIds,
} from './basketballLineup';
import { getGameResult } from './gameResult';
import { basketballDetailsAdapter, basketballPlaysAdapter } from './liveBasketballSlices';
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
  basketballDetailsAdapter.selectById(state.liveBasketballGameDetails, gameId);
export const selectBasketballGameIsLive = (state: RootState, gameId: string) => {
  const status = selectLiveBasketballGameDetailsById(state, gameId)?.Status;
  return !!status && GAME_LIVE_STATUSES.includes(status);
};
/** Before it does, nobody has a score, not even a bad one. */
export const selectHasBasketballGameStarted = (state: RootState, gameId = '') => {
  const status = selectLiveBasketballGameDetailsById(state, gameId)?.Status;
  return !!status && !NOT_STARTED_GAME_STATUSES.includes(status);
};

export const selectBasketballPlayerIsOnField = (state: RootState, gameId: string, playerId?: string) => {
  const { homeDetails, awayDetails } = selectLiveBasketballGameDetailsById(state, gameId)?.LiveDetails ?? {};
  return [homeDetails, awayDetails].some((team) => team?.onCourt?.some((player) => player.playerId === playerId));
};

/** The score as cards of players show it. */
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

const startersOf = (side?: BasketballSide) => side?.players?.starters ?? [];
const playersOf = (side?: BasketballSide) => [...startersOf(side), ...(side?.players?.bench ?? [])];

/** Each play names who is on court, though that seldom changes. */
const hasSamePlayers = (a: PlayersOnCourtIds, b: PlayersOnCourtIds) =>
  shallowEqual(a.guards, b.guards) && shallowEqual(a.forwards, b.forwards) && shallowEqual(a.center, b.center);

/** Of one side: its players' ids, see `getPlayerStatsByGameId`, and who of them is on court and on the bench. */
const selectorsOf = (side: Side) => {
  const selectSide = (state: RootState, gameId: string) => selectLiveBasketballGameById(state, gameId)?.[side];
  const selectStarters = createSelector([selectSide], startersOf);
  const selectPlayers = createSelector([selectSide], playersOf);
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
  /** By their scores as events tell them, so that the order fits what is shown. */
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
} = selectorsOf('home');
export const {
  selectPlayersIds: selectLiveBasketballGameAwayPlayersIds,
  selectOnFieldIds: selectBasketballGameAwayPlayersOnFieldIds,
  selectOnBenchIds: selectBasketballGameAwayPlayersOnBenchIds,
} = selectorsOf('away');

// Of the side that is chosen.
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

/** Who started before everyone else, then whoever played longer. */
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
/** The newest first. */
export const selectLastTenPlays = createSelector([selectAllBasketballGamePlays], (plays) =>
  plays.slice(0, BASKETBALL_PLAYS_DISPLAYED),
);
export const selectBasketballGameLastDrawablePlay = (state: RootState, gameId: string) =>
  selectAllBasketballGamePlays(state, gameId)[0];
