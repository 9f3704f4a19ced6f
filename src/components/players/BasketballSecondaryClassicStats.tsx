import { AllProjectedGames } from '@/components/games/AllProjectedGames';
import type { LineupBuilderNbaPlayerRecord } from '@/records/lineupBuilder';

/** The lower line of a basketball candidate: his next games. */
export const BasketballSecondaryClassicStats = ({ item }: { item: LineupBuilderNbaPlayerRecord }) => (
  <AllProjectedGames projections={item.projections} playerTeam={item.team} cardPower={item.card.Power} />
);
