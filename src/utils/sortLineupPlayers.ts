import { POSITIONS_ORDER } from '@/constants/positions';
import type { FootballLineupCard } from '@/records/results';

const SORTED_POSITIONS: readonly string[] = POSITIONS_ORDER;
const getPositionRank = ({ card }: FootballLineupCard) => {
  const index = SORTED_POSITIONS.indexOf(card?.Position);
  return index < 0 ? SORTED_POSITIONS.length : index;
};

/** Sorts cards by position, from goalkeeper to forward. */
export const sortLineupPlayers = (cards: readonly FootballLineupCard[]): FootballLineupCard[] =>
  [...cards].sort((a, b) => getPositionRank(a) - getPositionRank(b));
