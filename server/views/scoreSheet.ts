import { SCORE_SHEET_STAT_NAMES } from '@/constants/gameStatistics';
import type { FootballScoreSheetRecord, ScoreSheetStats } from '@/records/scoreSheets';
import { getOddsForGame } from '@/utils/odds';
import { availabilityOf } from '../world/availability';
import { getRecentAverages, type Averages } from '../world/averages';
import { getFootballGameState } from '../world/football/clock';
import { getResultProbabilities, oddsOf } from '../world/football/odds';
import { getAverageScoreAgainst } from '../world/football/opponents';
import { getStatCounts, getPlayerGameStats } from '../world/football/playerStats';
import type { OwnedPlayer } from '../world/ownedPlayers';
import { getUnder23EndDate } from '../world/players';
import { getPlayerCost, rateMatchup, pickScoreOf } from '../world/prospects';
import { getTeamIdInGame } from '../world/squads';
import { opponentOf } from '../world/teams';
import type { Game, Player } from '../world/types';
import { toIsoDate } from './date';
import { toFootballPlayerStats } from './footballPlayerStats';
import { toGameLite } from './game';
import { toPlayerLineup } from './lineup';
import { toPlayerLite, playerStatus } from './player';
import { getMatchupIndicator, toProjectionRecord, toPickScoreFactors } from './prospects';
import { toClubRecord } from './team';

/** Returns a player's averages, odds and projections for a game. */
const getPreGameFields = (player: Player, game: Game, now: number): Partial<FootballScoreSheetRecord> => {
  const team = getTeamIdInGame(player, game);
  const opponent = opponentOf(game, team);
  const resultProbabilities = getOddsForGame(oddsOf(game).result);
  const { cleanSheet, threeScored, threeConceded } = getResultProbabilities(game, team);
  const { five, fifteen, forty } = getRecentAverages(player, now);
  const matchup = rateMatchup(player, game);
  const averageConceded = getAverageScoreAgainst(opponent, player.position, now);
  const getPlayedPercent = ({ played, games }: Averages) => (games ? Math.round((100 * played) / games) : 0);
  return {
    cost: getPlayerCost(player, now),
    qbScores: {
      avg5: five.total,
      avg15: fifteen.total,
      ...(forty.games && { avg40: forty.total, gamesPlayed40Pct: getPlayedPercent(forty) }),
      gamesPlayed5Pct: getPlayedPercent(five),
      gamesPlayed15Pct: getPlayedPercent(fifteen),
    },
    odds: {
      homeWinProb: resultProbabilities?.home,
      drawProb: resultProbabilities?.draw,
      awayWinProb: resultProbabilities?.away,
      csProb: cleanSheet,
      threeGsProb: threeScored,
      threeGcProb: threeConceded,
    },
    pickscore: {
      score: pickScoreOf(player, game, now),
      oppScore: averageConceded,
      matchupScore: getMatchupIndicator(matchup, averageConceded),
      radar: toPickScoreFactors(player, game, now),
    },
    projection: toProjectionRecord(player, game, now),
  };
};

/** Returns how a player scored in a game, with the manager's lineups that contain the player. */
export const toScoreSheet = ({ player, lineups }: OwnedPlayer, game: Game, now: number): FootballScoreSheetRecord => {
  const footballStats = toFootballPlayerStats(player, game, now);
  const statCounts: Record<string, number> = getStatCounts(
    getPlayerGameStats(game, player, getFootballGameState(game, now).moment),
  );
  const statGroups = Object.entries(SCORE_SHEET_STAT_NAMES).map(([group, names]) => [
    group,
    Object.entries(names).map(([field, name]) => ({ name, stat: statCounts[field] ?? 0 })),
  ]);
  const club = toClubRecord(player, now);
  const { until } = availabilityOf(player, game.gameweek);
  const eligibleUntil = getUnder23EndDate(player);
  return {
    ...getPreGameFields(player, game, now),
    player: {
      ...toPlayerLite(player, now),
      u23EligibilityEnd: eligibleUntil > now ? toIsoDate(eligibleUntil) : null,
    },
    playerStatus: { ...playerStatus(player, now), until: until ? toIsoDate(until) : null },
    team: club && {
      teamId: club.TeamId,
      shortName: club.ShortName,
      pictureUrl: club.PictureUrl,
      league: club.League,
    },
    game: toGameLite(game, now),
    stats: {
      ...(Object.fromEntries(statGroups) as Partial<ScoreSheetStats>),
      score: footballStats.NewScore ?? 0,
      decisiveScore: footballStats.Level,
      allAroundScore: footballStats.AllAroundScore,
      minsPlayed: footballStats.mins_played,
      position: footballStats.FullPosition,
      formationPlace: footballStats.FormationPlace,
      onGameSheet: footballStats.OnGameSheet,
      subbedOn: footballStats.SubbedOn,
      subbedOff: footballStats.SubbedOff,
    },
    lineups: lineups.map(({ lineup, card }) => toPlayerLineup(lineup, card)),
  };
};
