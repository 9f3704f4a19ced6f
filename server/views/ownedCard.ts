import { CardTagTypes } from '@/constants/cards';
import { Sports } from '@/constants/sports';
import { chanceFor } from '../core/random';
import type { Card } from '../world/cards';
import { lineupsOf } from '../world/chosenLineups';
import { currentGameweek } from '../world/gameweeks';
import type { Manager } from '../world/managers';
import { cardRecord } from './card';

const STATUSES = ['DYN_M10', 'DYN_M5', 'DYN_LAT', 'DYN_5', 'DYN_20'];

/** What the owner has written on a card. Most bear nothing. */
const tagOf = (card: Card) => {
  const chance = chanceFor('tag', card.id);
  if (chance.happens(0.5)) return null;
  if (chance.happens(0.4)) return { tagType: CardTagTypes.NotForSale, status: '' };
  return { tagType: CardTagTypes.Dynamic, status: chance.pick(STATUSES) };
};

/** Cards as their owner sees them. */
export const ownedCards = (cards: Card[], owner: Manager, now: number) => {
  const lineups = lineupsOf(owner, currentGameweek(Sports.VexaloFootball, now), now);
  const used = new Set(lineups.flatMap((lineup) => lineup.cards));
  return cards.map((card) => ({
    card: cardRecord(card, now),
    cardTag: tagOf(card),
    inVX5Use: used.has(card),
    offer: null,
  }));
};
