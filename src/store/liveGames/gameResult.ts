import type { GameRow } from '@/records/games';

interface GameWithLogos extends GameRow {
  home_team_logo?: string;
  away_team_logo?: string;
}

/** Summarizes a basketball or baseball game: its score, teams and status. */
export const getGameResult = (game?: GameWithLogos) =>
  game && {
    gameResult: {
      homeGoals: game.HomeScore ?? 0,
      awayGoals: game.AwayScore ?? 0,
      homeLogo: game.home_team_logo,
      awayLogo: game.away_team_logo,
      gameId: game.GameId,
      gameTime: game.GameTime,
    },
    homeCode: game.HomeCode,
    awayCode: game.AwayCode,
    hasLineups: game.HasLineups,
    status: game.Status,
  };
export type AmericanGameResult = NonNullable<ReturnType<typeof getGameResult>>;
