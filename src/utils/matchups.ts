import { LineupBuilderPlayerPositions } from '@/constants/positions';
import type { GameFullOddsRecord } from '@/records/lineupBuilder';
import type { ResultChances } from './odds';

interface Matchup {
  gameOdds?: ResultChances;
  playerOdds?: GameFullOddsRecord;
  isNextGameHome: boolean;
  /** The slot of the lineup that he would fill. */
  positionSelected?: LineupBuilderPlayerPositions;
}

const { Goalkeeper, Defender, Forward } = LineupBuilderPlayerPositions;
const toChance = (odds?: number) => (odds ? 100 / odds : undefined);

/**
 * What matters most of a player's next game, in per cent: a clean sheet behind, three goals in front, a win for all
 * others. Without the chance of a win there is no other either.
 */
export const getMatchupChance = ({ gameOdds, playerOdds, isNextGameHome, positionSelected }: Matchup) => {
  const chance = (isNextGameHome ? gameOdds?.home : gameOdds?.away) || undefined;
  if (!chance || !playerOdds) return { chance, of: 'win' } as const;
  if (positionSelected === Goalkeeper || positionSelected === Defender) {
    const opponentScores = isNextGameHome ? playerOdds.away_goals500 : playerOdds.home_goals500;
    return { chance: toChance(opponentScores?.away), of: 'cleanSheet' } as const;
  }
  if (positionSelected === Forward) {
    const teamScores = isNextGameHome ? playerOdds.home_goals2500 : playerOdds.away_goals2500;
    return { chance: toChance(teamScores?.home), of: 'threeGoals' } as const;
  }
  return { chance, of: 'win' } as const;
};
