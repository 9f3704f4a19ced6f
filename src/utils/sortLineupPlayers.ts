import { POSITIONS_ORDER } from '@/constants/positions';
import type { FootballLineupCard } from '@/records/results';

const ORDER: readonly string[] = POSITIONS_ORDER;
const placeOf = ({ card }: FootballLineupCard) => {
  const place = ORDER.indexOf(card?.Position);
  return place < 0 ? ORDER.length : place;
};

/** From the goalkeeper to the forwards. */
export const sortLineupPlayers = (cards: readonly FootballLineupCard[]): FootballLineupCard[] =>
  [...cards].sort((a, b) => placeOf(a) - placeOf(b));
