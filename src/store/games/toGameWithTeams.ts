import type { GameWithTeams } from '@/records/games';
import type { FootballScoreSheetRecord } from '@/records/scoreSheets';

/** Converts a game from the landing page or a score sheet, which use other field names. */
export const toGameWithTeams = (game: FootballScoreSheetRecord['game']): GameWithTeams => ({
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
