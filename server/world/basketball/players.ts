import {
  BasketballPlayerMainPositions as Main,
  BasketballPlayerMainPositionsShort as Short,
  BasketballPositionsShort as Position,
} from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { createAmericanPlayers } from '../americanPlayers';
import { BASKETBALL_CLUBS } from '../teamData';

const { PG, SG, SF, PF, C, G, F } = Position;
export const GUARD_POSITIONS: readonly string[] = [PG, SG, G];
export const FORWARD_POSITIONS: readonly string[] = [SF, PF, F];

const guardNames = [Main.Guard, Short.Guard];
const forwardNames = [Main.Forward, Short.Forward];

export const basketballPlayers = () =>
  createAmericanPlayers({
    sport: Sports.VexaloBasketball,
    first: 2001,
    clubs: BASKETBALL_CLUBS,
    squadPositions: [PG, SG, SF, PF, C, PG, SF, SG, PF, C, G, F, Position['G-F']],
    otherPositions: {
      [PG]: guardNames,
      [SG]: guardNames,
      [G]: guardNames,
      [SF]: forwardNames,
      [PF]: forwardNames,
      [F]: forwardNames,
      [C]: [Main.Center],
      [Position['G-F']]: [...guardNames, ...forwardNames],
    },
    getHeightRange: (position) =>
      position === C ? [206, 221] : FORWARD_POSITIONS.includes(position) ? [200, 211] : [183, 200],
  });
