import { FootballFullPosition, FootballPositions } from '@/constants/positions';
import type { PickScoreRadar } from '@/records/lineupBuilder';
import { recentAverages } from '../world/averages';
import { chancesToPlay } from '../world/football/chancesToPlay';
import { chancesOf } from '../world/football/odds';
import { averageAgainst } from '../world/football/opponents';
import { matchupOf } from '../world/prospects';
import { teamIn } from '../world/squads';
import type { Team } from '../world/teams';
import type { Game, Player } from '../world/types';

/** An average score. */
const USUAL = 45;

/** What the community expects. */
export const projectionRecord = (player: Player, game: Game, now: number) => {
  const { pick, miss, out, reliability } = chancesToPlay(player, game, now);
  return {
    pickPctAdjusted: pick,
    missPctAdjusted: miss,
    outPctAdjusted: out,
    guesses: Math.round(40 * pick) + 5,
    reliabilityLevel: reliability,
  };
};

/** From about -20 to 20: how much a club's game promises to players of a position. */
export const indicatorOf = (advantage: number, scoredAgainst: number) =>
  Math.round(15 * advantage + (scoredAgainst - USUAL) / 3);

const positionOf = (place: string) => {
  if (place.endsWith('Fwd')) return FootballPositions.Forward;
  if (place.endsWith('Mid')) return FootballPositions.Midfielder;
  return place.endsWith('Def') ? FootballPositions.Defender : FootballPositions.Goalkeeper;
};
/** What players of each place score against a team, wherever it plays. */
export const opponentScores = (team: Team, now: number) => {
  const places = Object.values(FootballFullPosition);
  const oppScore = Object.fromEntries(
    places.map((place) => [place, { Average: averageAgainst(team, positionOf(place), now) }]),
  );
  return { home: { oppScore }, away: { oppScore } };
};

/** What a grade is made of: above 0 it speaks for the player. */
export const radarOf = (player: Player, game: Game, now: number): PickScoreRadar => {
  const { five, fifteen, forty } = recentAverages(player, now);
  return {
    form: five.total < 0 ? undefined : five.total - fifteen.total,
    scoringHistory: forty.games ? fifteen.total - forty.total : undefined,
    odds: chancesOf(game, teamIn(player, game)).cleanSheet - 30,
    matchup: matchupOf(player, game),
    lineupProjection: projectionRecord(player, game, now).pickPctAdjusted - 0.5,
  };
};
