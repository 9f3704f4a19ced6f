import { createSlice } from '@reduxjs/toolkit';
import type { FootballGameRecord, GameRow, GameWithTeams, NoGame } from '@/records/games';
import { keepBrought } from '@/store/brings';
import { recordCache } from '@/store/recordCache';
import { withoutAbsent } from '@/utils/withoutAbsent';

export const footballGamesAdapter = recordCache<FootballGameRecord>(({ id }) => id);

type FootballGames = ReturnType<typeof footballGamesAdapter.getInitialState>;

const isGame = (game?: GameRow | NoGame): game is GameRow => !!game?.GameId;

/** Of the game and its teams what is said: other answers may have told more. */
const toRecord = (held: FootballGames, { game, home_code: HomeCode, away_code: AwayCode, ...row }: GameWithTeams) => {
  if (!isGame(game)) return undefined;
  const { home_team, away_team, home_team_shortname, away_team_shortname, home_team_logo, away_team_logo } = row;
  const teams = { home_team, away_team, home_team_shortname, away_team_shortname, home_team_logo, away_team_logo };
  const codes = withoutAbsent({ HomeCode, AwayCode });
  const known = footballGamesAdapter.selectById(held, game.GameId)?.game;
  return { ...withoutAbsent(teams), id: game.GameId, game: { ...known, ...codes, ...withoutAbsent(game) } };
};

/** Every football game that the app has met: where it stands, for whoever shows it. */
export const footballGamesSlice = createSlice({
  name: 'footballGames',
  initialState: footballGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) =>
    keepBrought(listen, 'games', (state, games, moment) => {
      const records = games.map((game) => toRecord(state, game));
      footballGamesAdapter.upsertMany(state, records, moment);
    }),
});
