import {
  BasketballPlayerMainPositions as Main,
  BasketballPlayerMainPositionsShort as Short,
  BasketballPositionsShort as Position,
} from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { makeAmericans } from '../americans';
import { BASKETBALL_CLUBS } from '../clubs';

const { PG, SG, SF, PF, C, G, F } = Position;
export const GUARDS: readonly string[] = [PG, SG, G];
export const FORWARDS: readonly string[] = [SF, PF, F];

const guard = [Main.Guard, Short.Guard];
const forward = [Main.Forward, Short.Forward];

export const basketballPlayers = () =>
  makeAmericans({
    sport: Sports.VexaloBasketball,
    first: 2001,
    clubs: BASKETBALL_CLUBS,
    squad: [PG, SG, SF, PF, C, PG, SF, SG, PF, C, G, F, Position['G-F']],
    otherPositions: {
      [PG]: guard,
      [SG]: guard,
      [G]: guard,
      [SF]: forward,
      [PF]: forward,
      [F]: forward,
      [C]: [Main.Center],
      [Position['G-F']]: [...guard, ...forward],
    },
    heightsOf: (position) => (position === C ? [206, 221] : FORWARDS.includes(position) ? [200, 211] : [183, 200]),
  });
