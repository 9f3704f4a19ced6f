import { AvailabilityStatuses } from '@/constants/playerStatuses';
import type {
  GameProjectionRecord,
  BaseballCandidateRecord,
  BasketballCandidateRecord,
  FootballCandidateRecord,
  PlayerScoreRecord,
} from '@/records/lineupBuilder';
import type { SuggestedFootballPlayerRecord } from '@/records/lineupSuggestion';
import { rounded, sumOf } from '../core/numbers';
import { availabilityOf } from '../world/availability';
import { averagesIn, averagesOf, lastGames } from '../world/averages';
import { powerOf, type Card } from '../world/cards';
import { chancesToPlay } from '../world/football/chancesToPlay';
import { averageAgainst } from '../world/football/opponents';
import { gamesOfPlayer } from '../world/games';
import type { Gameweek } from '../world/gameweeks';
import { offerOf } from '../world/listings';
import { clubAt } from '../world/players';
import { costOf, matchupOf, pickScoreOf, projectionOf } from '../world/prospects';
import { worldOf } from '../world/sports';
import { teamIn } from '../world/squads';
import { findTeam, opponentOf } from '../world/teams';
import type { Player } from '../world/types';
import { cardRecord } from './card';
import { gameRow } from './game';
import { playerRecord } from './player';
import { indicatorOf, radarOf } from './prospects';
import { teamLogo, teamRecord } from './team';

const round = (value: number) => rounded(value, 1);
const NO_TEAM = { TeamId: '' };

/** A player's form over a number of games, as the candidates' list details it. */
export const formOf = (player: Player, count: number, now: number): PlayerScoreRecord => {
  const { total, decisive, allAround, played, started, games } = averagesOf(player, count, now);
  const totals = lastGames(player, count, now)
    .flatMap((game) => worldOf(game.sport).results(game).of(player)?.total ?? [])
    .sort((a, b) => a - b);
  return {
    average: total,
    median: totals[Math.floor(totals.length / 2)] ?? -1,
    decisiveScoreAverage: decisive,
    allAroundAverage: allAround,
    gamesPlayed: played,
    gamesStarted: started,
    actualGames: games,
  };
};

export const footballCandidate = (
  card: Card,
  position: string,
  gameweek: Gameweek,
  now: number,
): FootballCandidateRecord => {
  const { player } = card;
  const [game] = gamesOfPlayer(player, gameweek.number, now);
  const club = clubAt(player, gameweek.start);
  const opponent = game && opponentOf(game, teamIn(player, game));
  const scoredAgainst = opponent ? averageAgainst(opponent, player.position, now) : -1;
  const [five, fifteen] = [averagesOf(player, 5, now), averagesOf(player, 15, now)];
  const chances = game && chancesToPlay(player, game, now);
  const { score } = game ? projectionOf(player, game, now) : { score: 0 };
  return {
    card: cardRecord(card, now),
    player: playerRecord(player, now),
    player_team: club ? teamRecord(findTeam(club)) : NO_TEAM,
    opposing_team: opponent ? teamRecord(opponent) : NO_TEAM,
    next_game: game ? gameRow(game, now) : { GameId: '' },
    positions_adjusted: player.places.map((Position) => ({ Position })),
    lineup_position: position,
    cost: costOf(player, now),
    s15Avg: fifteen.total,
    mnp: score,
    last_5: five.total,
    last_15: fifteen.total,
    last_15_played: fifteen.played,
    s5Apps: five.played,
    s15Apps: fifteen.played,
    matchup_score: game ? indicatorOf(matchupOf(player, game), scoredAgainst) : 0,
    opp_score_adjusted: scoredAgainst,
    pick_score_group: game ? pickScoreOf(player, game, now) : null,
    pick_score_details: game && radarOf(player, game, now),
    pick_stats: { pick_pct: round(Math.max(0, score - 40)) },
    division_stats: { rate: round(Math.max(0, score - 40) / 3) },
    projected_lineup: {
      pct: chances ? 100 * chances.pick : 0,
      guesses: chances ? Math.round(40 * chances.pick) + 5 : 0,
      reliabilityLevel: chances?.reliability ?? 'low',
      pickPctAdjusted: chances?.pick ?? 0,
      missPctAdjusted: chances?.miss ?? 0,
      outPctAdjusted: chances?.out ?? 0,
    },
    availability_status: availabilityOf(player, gameweek.number).status,
    hasOngoingOffer: !!offerOf(card, now),
    pickedStatus: null,
  };
};

export const suggestedFootballPlayer = (card: Card, gameweek: Gameweek, now: number): SuggestedFootballPlayerRecord => {
  const candidate = footballCandidate(card, card.player.position, gameweek, now);
  return { ...candidate, score_for_captain: round((candidate.mnp ?? 0) * powerOf(card, now)) };
};

const projections = (player: Player, gameweek: Gameweek, now: number): GameProjectionRecord[] =>
  gamesOfPlayer(player, gameweek.number, now).map((game) => ({
    game: { GameId: game.id, HomeTeamId: game.home },
    homeTeam: teamRecord(findTeam(game.home)),
    awayTeam: teamRecord(findTeam(game.away)),
    projection: projectionOf(player, game, now),
  }));

const americanCandidate = (card: Card, gameweek: Gameweek, now: number) => {
  const club = clubAt(card.player, gameweek.start);
  return {
    card: cardRecord(card, now),
    player: playerRecord(card.player, now),
    team: club ? { TeamId: club, AlternateLogo: teamLogo(findTeam(club)) } : NO_TEAM,
    playerStatus: availabilityOf(card.player, gameweek.number).status ?? AvailabilityStatuses.Unknown,
    projections: projections(card.player, gameweek, now),
    hasOngoingOffer: !!offerOf(card, now),
  };
};

/** An average of -1 is none: there is nothing to compare with. */
const differenceTo = (average: number, expected: number) => (average < 0 ? 0 : round(expected - average));

export const basketballCandidate = (card: Card, gameweek: Gameweek, now: number): BasketballCandidateRecord => {
  const candidate = americanCandidate(card, gameweek, now);
  const { total, minutes } = averagesIn(card.player, 5, now);
  const [best] = [...candidate.projections].sort((a, b) => b.projection.score - a.projection.score);
  const { score = 0, minutes: bestMinutes = 0 } = best?.projection ?? {};
  return {
    ...candidate,
    average: { AverageNoDnp: total, GamesPlayed: minutes },
    nbGames: candidate.projections.length,
    bestProjection: score,
    projectionDiff: differenceTo(total, score),
    projectionRatio: total > 0 ? rounded(score / total, 2) : 0,
    upside: round(score * 1.2),
    downside: round(score * 0.8),
    floor: round(score * 0.5),
    ceiling: round(score * 1.6),
    detailedStats: { stdDev: round(score * 0.22) },
    bestMinutes,
    minutesDiff: differenceTo(minutes, bestMinutes),
    bestGame: best ?? null,
  };
};

export const baseballCandidate = (card: Card, gameweek: Gameweek, now: number): BaseballCandidateRecord => {
  const candidate = americanCandidate(card, gameweek, now);
  return {
    ...candidate,
    average: { AverageNoDnp: averagesOf(card.player, 15, now).total },
    totalProjected: round(sumOf(candidate.projections, ({ projection }) => projection.score)),
  };
};
