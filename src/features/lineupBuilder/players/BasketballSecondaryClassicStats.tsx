import type { BasketballCandidateRecord } from '@/records/lineupBuilder';
import { AllProjectedGames } from './AllProjectedGames';

/** Second line of a basketball candidate's row, with the player's next games. */
export const BasketballSecondaryClassicStats = ({ item }: { item: BasketballCandidateRecord }) => (
  <AllProjectedGames projections={item.projections} playerTeam={item.team} cardPower={item.card.Power} />
);
