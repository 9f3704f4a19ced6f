import { Sports } from '@/constants/sports';
import type { FeaturePageProps } from '@/navigation/routeParameters';
import { GAMEWEEK_CENTER_TOP_OFFSET } from '@/theme/gameweekCenterSizes';
import { BaseballFullLineup } from './full/BaseballFullLineup';
import { BasketballFullLineup } from './full/BasketballFullLineup';
import { BaseballLineupSummary, BasketballLineupSummary } from './list/AmericanLineupSummary';
import { LineupsResultsFlatlist } from './list/LineupsResultsFlatlist';
import { useOwnLineupsListProps } from './list/useOwnLineupsListProps';

// The user's lineups in the selected gameweek, shown below the header of the gameweek center.

export const BasketballLineups = ({ gameweekCenterScrollY }: FeaturePageProps['BasketballLineups']) => (
  <LineupsResultsFlatlist
    {...useOwnLineupsListProps(Sports.VexaloBasketball)}
    Tile={BasketballLineupSummary}
    FullLineup={BasketballFullLineup}
    topOffset={GAMEWEEK_CENTER_TOP_OFFSET}
    gameweekCenterScrollY={gameweekCenterScrollY}
  />
);

export const BaseballLineups = ({ gameweekCenterScrollY }: FeaturePageProps['BaseballLineups']) => (
  <LineupsResultsFlatlist
    {...useOwnLineupsListProps(Sports.VexaloBaseball)}
    Tile={BaseballLineupSummary}
    FullLineup={BaseballFullLineup}
    topOffset={GAMEWEEK_CENTER_TOP_OFFSET}
    gameweekCenterScrollY={gameweekCenterScrollY}
  />
);
