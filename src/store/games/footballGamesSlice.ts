import { createEntityAdapter, createSlice, type EntityState } from '@reduxjs/toolkit';
import type { FootballGameRecord, GameRow, GameWithTeams, NoGame } from '@/records/games';
import { keepBrought } from '@/store/brings';
import { withoutAbsent } from '@/utils/withoutAbsent';

export const footballGamesAdapter = createEntityAdapter<FootballGameRecord>();

const isGame = (game?: GameRow | NoGame): game is GameRow => !!game?.GameId;

/** Takes over the game, and of its teams what is said: other answers may have told more. */
const meet = (state: EntityState<FootballGameRecord, string>, games: readonly GameWithTeams[]) => {
  for (const { game, home_code: HomeCode, away_code: AwayCode, ...row } of games) {
    if (!isGame(game)) continue;
    const { home_team, away_team, home_team_shortname, away_team_shortname, home_team_logo, away_team_logo } = row;
    const teams = { home_team, away_team, home_team_shortname, away_team_shortname, home_team_logo, away_team_logo };
    footballGamesAdapter.upsertOne(state, {
      ...withoutAbsent(teams),
      id: game.GameId,
      game: { HomeCode, AwayCode, ...game },
    });
  }
};

/** Every football game that the app has met, for whoever shows one by its id. */
export const footballGamesSlice = createSlice({
  name: 'footballGames',
  initialState: footballGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => keepBrought(listen, 'games', meet),
});
