import { LineupBuilderPlayerPositions } from '@/constants/positions';
import type { GameFullOddsRecord } from '@/records/lineupBuilder';
import type { ResultChances } from './odds';

interface Matchup {
  gameOdds?: ResultChances;
  playerOdds?: GameFullOddsRecord;
  isNextGameHome: boolean;
  /** The position that the player would have in the lineup. */
  positionSelected?: LineupBuilderPlayerPositions;
}

const { Goalkeeper, Defender, Forward } = LineupBuilderPlayerPositions;
const toChance = (odds?: number) => (odds ? 100 / odds : undefined);

/**
 * Returns the chance that matters most in a player's next game, in percent: a clean sheet for goalkeepers and
 * defenders, three goals for forwards, and a win for all others or without `playerOdds`. If the chance of a win is
 * missing, no other chance is returned either.
 */
export const getMatchupChance = ({ gameOdds, playerOdds, isNextGameHome, positionSelected }: Matchup) => {
  const chance = (isNextGameHome ? gameOdds?.home : gameOdds?.away) || undefined;
  if (!chance || !playerOdds) return { chance, of: 'win' } as const;
  if (positionSelected === Goalkeeper || positionSelected === Defender) {
    const opponentGoalOdds = isNextGameHome ? playerOdds.away_goals500 : playerOdds.home_goals500;
    return { chance: toChance(opponentGoalOdds?.away), of: 'cleanSheet' } as const;
  }
  if (positionSelected === Forward) {
    const teamGoalOdds = isNextGameHome ? playerOdds.home_goals2500 : playerOdds.away_goals2500;
    return { chance: toChance(teamGoalOdds?.home), of: 'threeGoals' } as const;
  }
  return { chance, of: 'win' } as const;
};
