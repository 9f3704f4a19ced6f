import type { BasketballCandidateRecord } from '@/records/lineupBuilder';
import { AllProjectedGames } from './AllProjectedGames';

/** The lower line of a basketball candidate: his next games. */
export const BasketballSecondaryClassicStats = ({ item }: { item: BasketballCandidateRecord }) => (
  <AllProjectedGames projections={item.projections} playerTeam={item.team} cardPower={item.card.Power} />
);
