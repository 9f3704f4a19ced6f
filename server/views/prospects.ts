import { FootballFullPosition, FootballPositions } from '@/constants/positions';
import type { PickScoreFactors } from '@/records/lineupBuilder';
import { getRecentAverages } from '../world/averages';
import { getResultProbabilities } from '../world/football/odds';
import { getAverageScoreAgainst } from '../world/football/opponents';
import { getPlayingProbabilities } from '../world/football/playingProbabilities';
import { rateMatchup } from '../world/prospects';
import { getTeamIdInGame } from '../world/squads';
import type { Team } from '../world/teams';
import type { Game, Player } from '../world/types';

const AVERAGE_SCORE = 45;

/** Returns the community's estimate of how likely a player is to start, sit on the bench or be out. */
export const toProjectionRecord = (player: Player, game: Game, now: number) => {
  const { pick, miss, out, reliability } = getPlayingProbabilities(player, game, now);
  return {
    pickPctAdjusted: pick,
    missPctAdjusted: miss,
    outPctAdjusted: out,
    guesses: Math.round(40 * pick) + 5,
    reliabilityLevel: reliability,
  };
};

/** Returns how favorable a game is for a position, from about -20 to 20. */
export const getMatchupIndicator = (advantage: number, averageConceded: number) =>
  Math.round(15 * advantage + (averageConceded - AVERAGE_SCORE) / 3);

const toMainPosition = (place: string) => {
  if (place.endsWith('Fwd')) return FootballPositions.Forward;
  if (place.endsWith('Mid')) return FootballPositions.Midfielder;
  return place.endsWith('Def') ? FootballPositions.Defender : FootballPositions.Goalkeeper;
};
/** Returns the average scores against a team, keyed by full position. They are the same for home and away games. */
export const getOpponentScores = (team: Team, now: number) => {
  const places = Object.values(FootballFullPosition);
  const oppScore = Object.fromEntries(
    places.map((place) => [place, { Average: getAverageScoreAgainst(team, toMainPosition(place), now) }]),
  );
  return { home: { oppScore }, away: { oppScore } };
};

/** Returns the factors of a player's pick score. Positive values count in the player's favor. */
export const toPickScoreFactors = (player: Player, game: Game, now: number): PickScoreFactors => {
  const { five, fifteen, forty } = getRecentAverages(player, now);
  return {
    form: five.total < 0 ? undefined : five.total - fifteen.total,
    scoringHistory: forty.games ? fifteen.total - forty.total : undefined,
    odds: getResultProbabilities(game, getTeamIdInGame(player, game)).cleanSheet - 30,
    matchup: rateMatchup(player, game),
    lineupProjection: toProjectionRecord(player, game, now).pickPctAdjusted - 0.5,
  };
};
