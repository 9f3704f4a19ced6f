import { createSlice } from '@reduxjs/toolkit';
import type { FootballGameRecord, GameRow, GameWithTeams, NoGame } from '@/records/games';
import { createRecordCacheAdapter } from '@/store/recordCache';
import { collectRecords } from '@/store/sharedRecords';
import { omitUndefined } from '@/utils/omitUndefined';

export const footballGamesAdapter = createRecordCacheAdapter<FootballGameRecord>(({ id }) => id);

type FootballGamesState = ReturnType<typeof footballGamesAdapter.getInitialState>;

const isGame = (game?: GameRow | NoGame): game is GameRow => !!game?.GameId;

/** Converts a received game to a record. Missing fields are omitted, so that values from other responses are kept. */
const toGameRecord = (
  cache: FootballGamesState,
  { game, home_code: HomeCode, away_code: AwayCode, ...row }: GameWithTeams,
) => {
  if (!isGame(game)) return undefined;
  const { home_team, away_team, home_team_shortname, away_team_shortname, home_team_logo, away_team_logo } = row;
  const teams = { home_team, away_team, home_team_shortname, away_team_shortname, home_team_logo, away_team_logo };
  const codes = omitUndefined({ HomeCode, AwayCode });
  const cachedGame = footballGamesAdapter.selectById(cache, game.GameId)?.game;
  return { ...omitUndefined(teams), id: game.GameId, game: { ...cachedGame, ...codes, ...omitUndefined(game) } };
};

/** Football games received so far, with their latest score and status. */
export const footballGamesSlice = createSlice({
  name: 'footballGames',
  initialState: footballGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (builder) =>
    collectRecords(builder, 'games', (state, games, sequence) => {
      const records = games.map((game) => toGameRecord(state, game));
      footballGamesAdapter.upsertMany(state, records, sequence);
    }),
});
