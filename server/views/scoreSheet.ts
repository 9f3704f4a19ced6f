import { SCORE_SHEET_STATISTICS } from '@/constants/gameStatistics';
import type { FootballScoreSheetRecord, ScoreSheetStats } from '@/records/games';
import { footballState } from '../world/football/clock';
import { countsOf } from '../world/football/sheet';
import { sheetOf } from '../world/football/sheet';
import type { Game } from '../world/types';
import { footballStats } from './footballStats';
import { gameRow, gameTeams } from './game';
import { lineupOfPlayer } from './lineup';
import { playerLite, playerStatus } from './player';
import type { OwnPlayer } from './playersInGame';
import { clubRecord } from './team';

/** How a player got his score in a game, with the manager's lineups that hold him. */
export const scoreSheet = ({ player, lineups }: OwnPlayer, game: Game, now: number): FootballScoreSheetRecord => {
  const row = gameRow(game, now);
  const teams = gameTeams(game);
  const line = footballStats(player, game, now);
  const counts: Record<string, number> = countsOf(sheetOf(game, player, footballState(game, now).moment));
  const groups = Object.entries(SCORE_SHEET_STATISTICS).map(([group, names]) => [
    group,
    Object.entries(names).map(([field, name]) => ({ name, stat: counts[field] ?? 0 })),
  ]);
  const club = clubRecord(player, now);
  return {
    player: playerLite(player, now),
    playerStatus: playerStatus(player, now),
    team: club && { teamId: club.TeamId },
    game: {
      gameId: game.id,
      gameTime: row.GameTime,
      status: row.Status,
      hasLineups: row.HasLineups,
      period: row.Period,
      timeMin: row.TimeMin,
      homeCode: row.HomeCode,
      awayCode: row.AwayCode,
      homeGoals: row.HomeGoals,
      awayGoals: row.AwayGoals,
      homeDisplayName: teams.home_team,
      awayDisplayName: teams.away_team,
      homeShortName: teams.home_team_shortname,
      awayShortName: teams.away_team_shortname,
      homeTeamLogo: teams.home_team_logo,
      awayTeamLogo: teams.away_team_logo,
    },
    stats: {
      ...(Object.fromEntries(groups) as Partial<ScoreSheetStats>),
      score: line.NewScore ?? 0,
      decisiveScore: line.Level,
      allAroundScore: line.AllAroundScore,
      minsPlayed: line.mins_played,
      position: player.places[0],
      formationPlace: line.FormationPlace,
      onGameSheet: line.OnGameSheet,
      subbedOn: line.SubbedOn,
      subbedOff: line.SubbedOff,
    },
    lineups: lineups.map(({ lineup, card }) => lineupOfPlayer(lineup, card)),
  };
};
