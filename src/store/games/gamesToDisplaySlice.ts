import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { GameRow, GameToDisplayRecord, NoGame } from '@/records/games';
import { keepBrought } from '@/store/brings';
import { newBasketballPlayEventReceived, newMlbLiveEventReceived } from '@/store/liveGames/operationTypes';
import {
  getGamesToDisplay,
  getLinedUpPlayersInBaseballGames,
  getLinedUpPlayersInBasketballGames,
  getLinedUpPlayersInGames,
} from '@/utils/gamesList';
import { getGameStanding } from '@/utils/gameStanding';
import { withoutAbsent } from '@/utils/withoutAbsent';
import { fetchGames, pinGame } from './operationTypes';

export const gamesToDisplayAdapter = createEntityAdapter<GameToDisplayRecord, string>({
  selectId: ({ gameId }) => gameId,
});

const JOINS: Partial<Record<Sports, typeof getLinedUpPlayersInGames>> = {
  [Sports.VexaloFootball]: getLinedUpPlayersInGames,
  [Sports.VexaloBasketball]: getLinedUpPlayersInBasketballGames,
  [Sports.VexaloBaseball]: getLinedUpPlayersInBaseballGames,
};

/** Where listed games stand, as it was told elsewhere: a list must not say less than the game that one comes back from. */
const follow = (state: EntityState<GameToDisplayRecord, string>, games: readonly (GameRow | NoGame | undefined)[]) => {
  const changes = games.flatMap((game) => {
    if (!game?.GameId) return [];
    const { LiveDetails: liveDetails } = game;
    return { id: game.GameId, changes: { ...getGameStanding(game), ...withoutAbsent({ liveDetails }) } };
  });
  gamesToDisplayAdapter.updateMany(state, changes);
};

/** The games of every gameweek that the manager has looked at. */
export const gamesToDisplaySlice = createSlice({
  name: 'gamesToDisplay',
  initialState: gamesToDisplayAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(fetchGames.fulfilled, (state, { payload: { games, gameweek, playersMap, sport } }) => {
        const joined = JOINS[sport]?.(games, playersMap) ?? [];
        const shown = getGamesToDisplay(joined, sport, gameweek.id);
        const listed = new Set(shown.map(({ gameId }) => gameId));
        // A game that was moved to another gameweek has left this one.
        const gone = Object.values(state.entities).filter(
          (game) => game.gameweekId === gameweek.id && !listed.has(game.gameId),
        );
        gamesToDisplayAdapter.removeMany(
          state,
          gone.map(({ gameId }) => gameId),
        );
        gamesToDisplayAdapter.setMany(state, shown);
      })
      .addCase(pinGame.fulfilled, (state, { payload: { gameId, pin } }) => {
        gamesToDisplayAdapter.updateOne(state, { id: gameId, changes: { pinned: pin } });
      })
      .addCase(newMlbLiveEventReceived, (state, { payload }) => follow(state, [payload]))
      .addCase(newBasketballPlayEventReceived, (state, { payload: { gameId, gameStatus, play } }) => {
        const liveDetails = state.entities[gameId]?.liveDetails;
        // One that is corrected comes once more, with the score that was.
        if (play.sequence < (liveDetails?.lastPlay?.sequence ?? 0)) return;
        const { homeScore, awayScore, clock, quarter } = play;
        const changes = {
          status: gameStatus,
          homeGoals: homeScore,
          awayGoals: awayScore,
          liveDetails: { ...liveDetails, lastPlay: play, clock, quarter },
        };
        gamesToDisplayAdapter.updateOne(state, { id: gameId, changes: withoutAbsent(changes) });
      });
    keepBrought(listen, 'games', (state, games) =>
      follow(
        state,
        games.map(({ game }) => game),
      ),
    );
    keepBrought(listen, 'basketballGames', follow);
    keepBrought(listen, 'baseballGames', follow);
  },
});
