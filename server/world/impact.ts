import { countByValue, groupBy } from '../core/groups';
import { memoize } from '../core/memory';
import type { Card } from './cards';
import type { Division } from './divisions';
import type { Gameweek } from './gameweeks';
import { leaderboardOf } from './leaderboards';
import { cardScoreOf } from './lineups';
import type { CardScarcity } from './scarcities';
import type { Player } from './types';

export interface Impact {
  player: Player;
  /** Number of the player's cards in lineups, by scarcity. */
  counts: Map<CardScarcity, number>;
  cardsUsed: number;
  score: number;
  /** Total points earned for all lineups, as a percentage of the best player's total. */
  impact: number;
}

const createImpact = (cards: Card[], gameweek: Gameweek, now: number): Impact => {
  const [firstCard] = cards as [Card];
  const counts = countByValue(cards.map(({ scarcity }) => scarcity));
  return {
    player: firstCard.player,
    counts,
    cardsUsed: cards.length,
    score: cardScoreOf(firstCard, gameweek, now),
    impact: 0,
  };
};

/** Returns the players in a division's lineups, highest impact first. */
export const getPlayerImpacts = memoize(
  20,
  (division: Division, gameweek: Gameweek, now: number): Impact[] => {
    const cards = leaderboardOf(division, gameweek, now).flatMap(({ lineup }) => lineup.cards);
    const cardsByPlayer = groupBy(cards.map((card) => [card.player, card]));
    const impacts = [...cardsByPlayer.values()].map((playerCards) => createImpact(playerCards, gameweek, now));
    const maxPoints = Math.max(1, ...impacts.map(({ cardsUsed, score }) => cardsUsed * score));
    return impacts
      .map((impact) => ({ ...impact, impact: Math.round((100 * impact.cardsUsed * impact.score) / maxPoints) }))
      .sort((a, b) => b.impact - a.impact);
  },
  (division, gameweek, now) => `${division.shortId} ${gameweek.number} ${Math.min(now, gameweek.end)}`,
);
