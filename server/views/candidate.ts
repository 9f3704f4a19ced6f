import { AvailabilityStatuses } from '@/constants/playerStatuses';
import type {
  GameProjectionRecord,
  BaseballCandidateRecord,
  BasketballCandidateRecord,
  FootballCandidateRecord,
  PlayerFormRecord,
} from '@/records/lineupBuilder';
import type { SuggestedFootballPlayerRecord } from '@/records/lineupSuggestion';
import { roundTo, sumBy } from '../core/numbers';
import { availabilityOf } from '../world/availability';
import { getWindowAverages, averagesOf, lastGames } from '../world/averages';
import { getCardPower, type Card } from '../world/cards';
import { getAverageScoreAgainst } from '../world/football/opponents';
import { getPlayingProbabilities } from '../world/football/playingProbabilities';
import { gamesOfPlayer } from '../world/games';
import type { Gameweek } from '../world/gameweeks';
import { offerOf } from '../world/listings';
import { clubIdAt } from '../world/players';
import { getPlayerCost, rateMatchup, pickScoreOf, projectionOf } from '../world/prospects';
import { getWorld } from '../world/sports';
import { getTeamIdInGame } from '../world/squads';
import { findTeam, opponentOf } from '../world/teams';
import type { Player } from '../world/types';
import { toCardRecord } from './card';
import { toGameRow } from './game';
import { toPlayerRecord } from './player';
import { getMatchupIndicator, toPickScoreFactors } from './prospects';
import { teamLogo, toTeamRecord } from './team';

const roundToTenth = (value: number) => roundTo(value, 1);
const NO_TEAM = { TeamId: '' };

/**
 * Returns a player's averages over their last `count` games. The averages are -1 if the player played in none of them.
 */
export const getPlayerForm = (player: Player, count: number, now: number): PlayerFormRecord => {
  const { total, decisive, allAround, played, started, games } = averagesOf(player, count, now);
  const scores = lastGames(player, count, now)
    .flatMap((game) => getWorld(game.sport).results(game).of(player)?.total ?? [])
    .sort((a, b) => a - b);
  return {
    average: total,
    median: scores[Math.floor(scores.length / 2)] ?? -1,
    decisiveScoreAverage: decisive,
    allAroundAverage: allAround,
    gamesPlayed: played,
    gamesStarted: started,
    actualGames: games,
  };
};

export const toFootballCandidate = (
  card: Card,
  position: string,
  gameweek: Gameweek,
  now: number,
): FootballCandidateRecord => {
  const { player } = card;
  const [game] = gamesOfPlayer(player, gameweek.number, now);
  const club = clubIdAt(player, gameweek.start);
  const opponent = game && opponentOf(game, getTeamIdInGame(player, game));
  const averageConceded = opponent ? getAverageScoreAgainst(opponent, player.position, now) : -1;
  const [last5Averages, last15Averages] = [averagesOf(player, 5, now), averagesOf(player, 15, now)];
  const playingProbabilities = game && getPlayingProbabilities(player, game, now);
  const { score } = game ? projectionOf(player, game, now) : { score: 0 };
  return {
    card: toCardRecord(card, now),
    player: toPlayerRecord(player, now),
    player_team: club ? toTeamRecord(findTeam(club)) : NO_TEAM,
    opposing_team: opponent ? toTeamRecord(opponent) : NO_TEAM,
    next_game: game ? toGameRow(game, now) : { GameId: '' },
    positions_adjusted: player.places.map((Position) => ({ Position })),
    lineup_position: position,
    cost: getPlayerCost(player, now),
    s15Avg: last15Averages.total,
    mnp: score,
    last_5: last5Averages.total,
    last_15: last15Averages.total,
    last_15_played: last15Averages.played,
    s5Apps: last5Averages.played,
    s15Apps: last15Averages.played,
    matchup_score: game ? getMatchupIndicator(rateMatchup(player, game), averageConceded) : 0,
    opp_score_adjusted: averageConceded,
    pick_score_group: game ? pickScoreOf(player, game, now) : null,
    pick_score_details: game && toPickScoreFactors(player, game, now),
    pick_stats: { pick_pct: roundToTenth(Math.max(0, score - 40)) },
    division_stats: { rate: roundToTenth(Math.max(0, score - 40) / 3) },
    projected_lineup: {
      pct: playingProbabilities ? 100 * playingProbabilities.pick : 0,
      guesses: playingProbabilities ? Math.round(40 * playingProbabilities.pick) + 5 : 0,
      reliabilityLevel: playingProbabilities?.reliability ?? 'low',
      pickPctAdjusted: playingProbabilities?.pick ?? 0,
      missPctAdjusted: playingProbabilities?.miss ?? 0,
      outPctAdjusted: playingProbabilities?.out ?? 0,
    },
    availability_status: availabilityOf(player, gameweek.number).status,
    hasOngoingOffer: !!offerOf(card, now),
    pickedStatus: null,
  };
};

export const toSuggestedFootballPlayer = (
  card: Card,
  gameweek: Gameweek,
  now: number,
): SuggestedFootballPlayerRecord => {
  const candidate = toFootballCandidate(card, card.player.position, gameweek, now);
  return { ...candidate, score_for_captain: roundToTenth((candidate.mnp ?? 0) * getCardPower(card, now)) };
};

const getGameProjections = (player: Player, gameweek: Gameweek, now: number): GameProjectionRecord[] =>
  gamesOfPlayer(player, gameweek.number, now).map((game) => ({
    game: { GameId: game.id, HomeTeamId: game.home },
    homeTeam: toTeamRecord(findTeam(game.home)),
    awayTeam: toTeamRecord(findTeam(game.away)),
    projection: projectionOf(player, game, now),
  }));

const toAmericanCandidate = (card: Card, gameweek: Gameweek, now: number) => {
  const club = clubIdAt(card.player, gameweek.start);
  return {
    card: toCardRecord(card, now),
    player: toPlayerRecord(card.player, now),
    team: club ? { TeamId: club, AlternateLogo: teamLogo(findTeam(club)) } : NO_TEAM,
    playerStatus: availabilityOf(card.player, gameweek.number).status ?? AvailabilityStatuses.Unknown,
    projections: getGameProjections(card.player, gameweek, now),
    hasOngoingOffer: !!offerOf(card, now),
  };
};

/** Returns the difference between a projection and the player's average, or 0 if there is no average. */
const getDifferenceFromAverage = (average: number, projected: number) =>
  average < 0 ? 0 : roundToTenth(projected - average);

export const toBasketballCandidate = (card: Card, gameweek: Gameweek, now: number): BasketballCandidateRecord => {
  const candidate = toAmericanCandidate(card, gameweek, now);
  const { total, minutes } = getWindowAverages(card.player, 5, now);
  const [bestGame] = [...candidate.projections].sort((a, b) => b.projection.score - a.projection.score);
  const { score = 0, minutes: bestMinutes = 0 } = bestGame?.projection ?? {};
  return {
    ...candidate,
    average: { AverageNoDnp: total, GamesPlayed: minutes },
    nbGames: candidate.projections.length,
    bestProjection: score,
    projectionDiff: getDifferenceFromAverage(total, score),
    projectionRatio: total > 0 ? roundTo(score / total, 2) : 0,
    upside: roundToTenth(score * 1.2),
    downside: roundToTenth(score * 0.8),
    floor: roundToTenth(score * 0.5),
    ceiling: roundToTenth(score * 1.6),
    detailedStats: { stdDev: roundToTenth(score * 0.22) },
    bestMinutes,
    minutesDiff: getDifferenceFromAverage(minutes, bestMinutes),
    bestGame: bestGame ?? null,
  };
};

export const toBaseballCandidate = (card: Card, gameweek: Gameweek, now: number): BaseballCandidateRecord => {
  const candidate = toAmericanCandidate(card, gameweek, now);
  return {
    ...candidate,
    average: { AverageNoDnp: averagesOf(card.player, 15, now).total },
    totalProjected: roundToTenth(sumBy(candidate.projections, ({ projection }) => projection.score)),
  };
};
