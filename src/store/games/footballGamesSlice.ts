import { createEntityAdapter, createSlice, isAnyOf, type EntityState } from '@reduxjs/toolkit';
import { Sports } from '@/constants/sports';
import type {
  FootballGameRecord,
  FootballScoreSheetRecord,
  GameRow,
  LiveFootballGameRecord,
  NoGame,
  TeamsOfGame,
} from '@/records/games';
import { fetchGameweekPerformers, fetchMoreGameweekPerformers } from '@/store/analysis/operationTypes';
import { updateNextGameweekGames } from '@/store/gameweeks/operationTypes';
import { fetchLandingPage } from '@/store/gameweeks/operationTypes';
import { fetchTeamsStats, filterPlayers } from '@/store/lineupBuilder/operationTypes';
import { getFootballLineupsResults } from '@/store/results/operationTypes';
import { withoutAbsent } from '@/utils/withoutAbsent';
import { fetchGames, getFootballGame, getPlayerStats } from './operationTypes';

export const footballGamesAdapter = createEntityAdapter<FootballGameRecord>();

const isGame = (game?: GameRow | NoGame): game is GameRow => !!game?.GameId;

type GameWithTeams = { game?: GameRow | NoGame } & TeamsOfGame;
/** Takes over the game, and of its teams what is said: other answers may have told more. */
const meet = (state: EntityState<FootballGameRecord, string>, games: readonly GameWithTeams[] = []) => {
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

/** Featured games and score sheets have words of their own for the same. */
const fromFeatured = (game: FootballScoreSheetRecord['game']): GameWithTeams => ({
  game: {
    GameId: game.gameId,
    GameTime: game.gameTime,
    Status: game.status,
    HasLineups: game.hasLineups,
    Period: game.period,
    TimeMin: game.timeMin,
    HomeCode: game.homeCode,
    AwayCode: game.awayCode,
    HomeGoals: game.homeGoals,
    AwayGoals: game.awayGoals,
  },
  home_team: game.homeDisplayName,
  away_team: game.awayDisplayName,
  home_team_shortname: game.homeShortName,
  away_team_shortname: game.awayShortName,
  home_team_logo: game.homeTeamLogo,
  away_team_logo: game.awayTeamLogo,
});

const fromLive = (game: LiveFootballGameRecord, HasLineups: boolean): GameWithTeams => ({
  game: {
    GameId: game.gameId,
    GameTime: game.gameTime,
    Status: game.status,
    HasLineups,
    Period: game.period,
    TimeMin: game.minutesPlayed,
    HomeCode: game.homeCode,
    AwayCode: game.awayCode,
    HomeGoals: game.homeGoals,
    AwayGoals: game.awayGoals,
    HomeTeamId: game.homeTeam.TeamId,
    AwayTeamId: game.awayTeam.TeamId,
    CompDisplayName: game.compDisplayName,
    LastUpdate: game.lastFetchTime,
  },
  home_team: game.homeTeam.ClubName,
  away_team: game.awayTeam.ClubName,
  home_team_shortname: game.homeDisplayName,
  away_team_shortname: game.awayDisplayName,
  home_team_logo: game.homeLogo,
  away_team_logo: game.awayLogo,
});

/** Every football game that the app has met, for whoever shows one by its id. */
export const footballGamesSlice = createSlice({
  name: 'footballGames',
  initialState: footballGamesAdapter.getInitialState(),
  reducers: {},
  extraReducers: (listen) => {
    listen
      .addCase(fetchGames.fulfilled, (state, { payload }) => {
        if (payload.sport === Sports.VexaloFootball) meet(state, payload.games);
      })
      .addCase(getFootballGame.fulfilled, (state, { payload }) => {
        meet(state, ['gameData' in payload ? fromLive(payload.gameData, true) : fromLive(payload.preGameData, false)]);
      })
      .addCase(getFootballLineupsResults.fulfilled, (state, { payload }) => {
        meet(state, Object.values(payload.lineups.games ?? {}));
      })
      .addCase(fetchLandingPage.fulfilled, (state, { payload }) => {
        meet(state, payload.games?.featuredGames?.map(fromFeatured));
      })
      .addCase(fetchTeamsStats.fulfilled, (state, { payload }) => {
        meet(state, Object.values(payload.gamesStats?.games ?? {}));
      })
      .addCase(filterPlayers.fulfilled, (state, { payload }) => {
        meet(
          state,
          payload.footballPlayers?.breakdown?.map(({ next_game }) => ({ game: next_game })),
        );
      })
      .addCase(updateNextGameweekGames.fulfilled, (state, { payload }) => {
        meet(state, Object.values(payload.nextGames));
      })
      .addMatcher(
        isAnyOf(fetchGameweekPerformers.fulfilled, fetchMoreGameweekPerformers.fulfilled),
        (state, { payload }) => {
          meet(
            state,
            payload.performers.map(({ home_display_name, away_display_name, ...row }) => ({
              ...row,
              home_team_shortname: home_display_name,
              away_team_shortname: away_display_name,
            })),
          );
        },
      )
      .addMatcher(getPlayerStats.fulfilled, (state, { payload }) => {
        if (payload.game) meet(state, [fromFeatured(payload.game)]);
      });
  },
});
