import { createSlice } from '@reduxjs/toolkit';
import type { FootballGameRecord, GameRow, GameWithTeams, NoGame } from '@/records/games';
import { keepBrought } from '@/store/brings';
import { recordCache } from '@/store/recordCache';
import { withoutAbsent } from '@/utils/withoutAbsent';

export const footballGamesAdapter = recordCache<FootballGameRecord>(({ id }) => id);

const isGame = (game?: GameRow | NoGame): game is GameRow => !!game?.GameId;

/** The game, and of its teams what is said: other answers may have told more. */
const toRecord = ({ game, home_code: HomeCode, away_code: AwayCode, ...row }: GameWithTeams) => {
  if (!isGame(game)) return undefined;
  const { home_team, away_team, home_team_shortname, away_team_shortname, home_team_logo, away_team_logo } = row;
  const teams = { home_team, away_team, home_team_shortname, away_team_shortname, home_team_logo, away_team_logo };
  return { ...withoutAbsent(teams), id: game.GameId, game: { HomeCode, AwayCode, ...game } };
};

/** Every football game that the app has met: where it stands, for whoever shows it. */
export const footballGamesSlice = createSlice({
  name: 'footballGames',
  initialState: footballGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) =>
    keepBrought(listen, 'games', (state, games, moment) =>
      footballGamesAdapter.upsertMany(state, games.map(toRecord), moment),
    ),
});
