import { SCORE_SHEET_STATISTICS } from '@/constants/gameStatistics';
import type { FootballScoreSheetRecord, ScoreSheetStats } from '@/records/scoreSheets';
import { getOddsForGame } from '@/utils/odds';
import { availabilityOf } from '../world/availability';
import { recentAverages, type Averages } from '../world/averages';
import { footballState } from '../world/football/clock';
import { chancesOf, oddsOf } from '../world/football/odds';
import { averageAgainst } from '../world/football/opponents';
import { countsOf, sheetOf } from '../world/football/sheet';
import type { OwnPlayer } from '../world/ownPlayers';
import { under23End } from '../world/players';
import { costOf, matchupOf, pickScoreOf } from '../world/prospects';
import { teamIn } from '../world/squads';
import { opponentOf } from '../world/teams';
import type { Game, Player } from '../world/types';
import { isoDay } from './date';
import { footballStats } from './footballStats';
import { gameLite } from './game';
import { lineupOfPlayer } from './lineup';
import { playerLite, playerStatus } from './player';
import { indicatorOf, projectionRecord, radarOf } from './prospects';
import { clubRecord } from './team';

/** What can be expected of a player in a game. */
const expectations = (player: Player, game: Game, now: number): Partial<FootballScoreSheetRecord> => {
  const team = teamIn(player, game);
  const opponent = opponentOf(game, team);
  const result = getOddsForGame(oddsOf(game).result);
  const { cleanSheet, threeScored, threeConceded } = chancesOf(game, team);
  const { five, fifteen, forty } = recentAverages(player, now);
  const matchup = matchupOf(player, game);
  const against = averageAgainst(opponent, player.position, now);
  const share = ({ played, games }: Averages) => (games ? Math.round((100 * played) / games) : 0);
  return {
    cost: costOf(player, now),
    qbScores: {
      avg5: five.total,
      avg15: fifteen.total,
      ...(forty.games && { avg40: forty.total, gamesPlayed40Pct: share(forty) }),
      gamesPlayed5Pct: share(five),
      gamesPlayed15Pct: share(fifteen),
    },
    odds: {
      homeWinProb: result?.home,
      drawProb: result?.draw,
      awayWinProb: result?.away,
      csProb: cleanSheet,
      threeGsProb: threeScored,
      threeGcProb: threeConceded,
    },
    pickscore: {
      score: pickScoreOf(player, game, now),
      oppScore: against,
      matchupScore: indicatorOf(matchup, against),
      radar: radarOf(player, game, now),
    },
    projection: projectionRecord(player, game, now),
  };
};

/** How a player got his score in a game, with the manager's lineups that hold him. */
export const scoreSheet = ({ player, lineups }: OwnPlayer, game: Game, now: number): FootballScoreSheetRecord => {
  const line = footballStats(player, game, now);
  const counts: Record<string, number> = countsOf(sheetOf(game, player, footballState(game, now).moment));
  const groups = Object.entries(SCORE_SHEET_STATISTICS).map(([group, names]) => [
    group,
    Object.entries(names).map(([field, name]) => ({ name, stat: counts[field] ?? 0 })),
  ]);
  const club = clubRecord(player, now);
  const { until } = availabilityOf(player, game.gameweek);
  const eligibleUntil = under23End(player);
  return {
    ...expectations(player, game, now),
    player: {
      ...playerLite(player, now),
      u23EligibilityEnd: eligibleUntil > now ? isoDay(eligibleUntil) : null,
    },
    playerStatus: { ...playerStatus(player, now), until: until ? isoDay(until) : null },
    team: club && {
      teamId: club.TeamId,
      shortName: club.ShortName,
      pictureUrl: club.PictureUrl,
      league: club.League,
    },
    game: gameLite(game, now),
    stats: {
      ...(Object.fromEntries(groups) as Partial<ScoreSheetStats>),
      score: line.NewScore ?? 0,
      decisiveScore: line.Level,
      allAroundScore: line.AllAroundScore,
      minsPlayed: line.mins_played,
      position: line.FullPosition,
      formationPlace: line.FormationPlace,
      onGameSheet: line.OnGameSheet,
      subbedOn: line.SubbedOn,
      subbedOff: line.SubbedOff,
    },
    lineups: lineups.map(({ lineup, card }) => lineupOfPlayer(lineup, card)),
  };
};
