import { Sports } from '@/constants/sports';
import type { EmbeddedPages } from '@/navigation/routeParameters';
import { GAMEWEEK_CENTER_TOP_OFFSET } from '@/theme/gameweekCenterSizes';
import { BaseballFullLineup } from './full/BaseballFullLineup';
import { BasketballFullLineup } from './full/BasketballFullLineup';
import { BaseballLineupSummary, BasketballLineupSummary } from './list/AmericanLineupSummary';
import { LineupsResultsFlatlist } from './list/LineupsResultsFlatlist';
import { useOwnLineups } from './list/useOwnLineups';

// The user's lineups in the selected gameweek, shown below the header of the gameweek center.

export const BasketballLineups = ({ gameweekCenterScrollY }: EmbeddedPages['BasketballLineups']) => (
  <LineupsResultsFlatlist
    {...useOwnLineups(Sports.VexaloBasketball)}
    Tile={BasketballLineupSummary}
    FullLineup={BasketballFullLineup}
    topOffset={GAMEWEEK_CENTER_TOP_OFFSET}
    gameweekCenterScrollY={gameweekCenterScrollY}
  />
);

export const BaseballLineups = ({ gameweekCenterScrollY }: EmbeddedPages['BaseballLineups']) => (
  <LineupsResultsFlatlist
    {...useOwnLineups(Sports.VexaloBaseball)}
    Tile={BaseballLineupSummary}
    FullLineup={BaseballFullLineup}
    topOffset={GAMEWEEK_CENTER_TOP_OFFSET}
    gameweekCenterScrollY={gameweekCenterScrollY}
  />
);
