import { createEntityAdapter, createSlice } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type { USPlayerStatsByGameRecord } from '@/records/games';
import { getPlayerStatsByGameId } from '@/utils/footballStats';
import { getLinedUpPlayersInBasketballGames } from '@/utils/gamesList';
import { fetchGames } from './operationTypes';

const adapter = createEntityAdapter<USPlayerStatsByGameRecord>();

/** How the manager's players of one sport did in their games. */
const playersStatsByGame = (name: string, sport: Sports) =>
  createSlice({
    name,
    initialState: adapter.getInitialState(),
    reducers: {},
    extraReducers: (listen) => {
      listen.addCase(fetchGames.fulfilled, (state, { payload: { games, playersMap, sport: fetched } }) => {
        if (fetched !== sport) return;
        const joined = getLinedUpPlayersInBasketballGames(games, playersMap);
        const records = joined.flatMap(({ game, playersInGame }) =>
          playersInGame.map(({ id, player, stats, lineups, off_lineups }) => ({
            id: getPlayerStatsByGameId(id, game.GameId),
            player,
            stats: stats as USPlayerStatsByGameRecord['stats'],
            manager_details: { in_gallery: true, inLineups: !off_lineups, lineups },
          })),
        );
        adapter.upsertMany(state, records);
      });
    },
  });

export const basketballPlayersStatsByGameSlice = playersStatsByGame(
  'basketballPlayersStatsByGame',
  Sports.VexaloBasketball,
);
export const baseballPlayersStatsByGameSlice = playersStatsByGame('baseballPlayersStatsByGame', Sports.VexaloBaseball);
