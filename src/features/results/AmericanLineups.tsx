import { Sports } from '@/constants/sports';
import type { InnerPages } from '@/navigation/routeParameters';
import { GAMEWEEK_CENTER_TOP_OFFSET } from '@/theme/gameweekCenterSizes';
import { BaseballFullLineup } from './full/BaseballFullLineup';
import { BasketballFullLineup } from './full/BasketballFullLineup';
import { BaseballLineupSummary, BasketballLineupSummary } from './list/AmericanLineupSummary';
import { LineupsResultsFlatlist } from './list/LineupsResultsFlatlist';
import { useOwnLineups } from './list/useOwnLineups';

// The manager's lineups of the selected gameweek, under the header of the gameweek center.

export const BasketballLineups = ({ gameweekCenterScrollY }: InnerPages['BasketballLineups']) => (
  <LineupsResultsFlatlist
    {...useOwnLineups(Sports.VexaloBasketball)}
    Tile={BasketballLineupSummary}
    FullLineup={BasketballFullLineup}
    topOffset={GAMEWEEK_CENTER_TOP_OFFSET}
    gameweekCenterScrollY={gameweekCenterScrollY}
  />
);

export const BaseballLineups = ({ gameweekCenterScrollY }: InnerPages['BaseballLineups']) => (
  <LineupsResultsFlatlist
    {...useOwnLineups(Sports.VexaloBaseball)}
    Tile={BaseballLineupSummary}
    FullLineup={BaseballFullLineup}
    topOffset={GAMEWEEK_CENTER_TOP_OFFSET}
    gameweekCenterScrollY={gameweekCenterScrollY}
  />
);
