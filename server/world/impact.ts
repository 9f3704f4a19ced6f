import { remembered } from '../core/memory';
import type { Card } from './cards';
import type { Division } from './divisions';
import type { Gameweek } from './gameweeks';
import { leaderboardOf } from './leaderboards';
import { cardScoreOf } from './lineups';
import type { CardScarcity } from './scarcities';
import type { Player } from './types';

export interface Impact {
  player: Player;
  /** How many cards of him were entered. */
  counts: Map<CardScarcity, number>;
  cardsUsed: number;
  score: number;
  /** From 0 to 100: what he brought to all lineups, against the one who brought most. */
  impact: number;
}

const makeImpact = (cards: Card[], gameweek: Gameweek, now: number): Impact => {
  const [first] = cards as [Card];
  const counts = new Map<CardScarcity, number>();
  for (const { scarcity } of cards) counts.set(scarcity, (counts.get(scarcity) ?? 0) + 1);
  return { player: first.player, counts, cardsUsed: cards.length, score: cardScoreOf(first, gameweek, now), impact: 0 };
};

/** The players of a division's lineups, those with most impact first. */
export const impactsIn = remembered(
  20,
  (division: Division, gameweek: Gameweek, now: number): Impact[] => {
    const cards = leaderboardOf(division, gameweek, now).flatMap(({ lineup }) => lineup.cards);
    const byPlayer = new Map<Player, Card[]>();
    for (const card of cards) byPlayer.set(card.player, [...(byPlayer.get(card.player) ?? []), card]);
    const all = [...byPlayer.values()].map((own) => makeImpact(own, gameweek, now));
    const most = Math.max(1, ...all.map(({ cardsUsed, score }) => cardsUsed * score));
    return all
      .map((one) => ({ ...one, impact: Math.round((100 * one.cardsUsed * one.score) / most) }))
      .sort((a, b) => b.impact - a.impact);
  },
  (division, gameweek, now) => `${division.shortId} ${gameweek.number} ${Math.min(now, gameweek.end)}`,
);
