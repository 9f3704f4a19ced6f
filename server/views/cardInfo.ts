import { CardEditions } from '@/constants/cards';
import type { CardInfoRecord, CardMoveRecord } from '@/records/cards';
import type { Card } from '../world/cards';
import { movesOf, type Move } from '../world/ledger';
import { isoTime } from './date';
import { cardEntry } from './listing';
import { managerEntry } from './manager';
import { amounts } from './price';

const moveRecord = ({ kind, date, price, to }: Move): CardMoveRecord => {
  const { eth, ...fiat } = amounts(price);
  return { move: { type: kind, date: isoTime(date), price: eth, ...fiat }, manager_receiving: managerEntry(to) };
};

/** A card and how it has changed hands, the latest first. */
export const cardInfo = (card: Card, now: number): CardInfoRecord => {
  const { adjustedPowerAfterBuy: powerBreakdown, ...entry } = cardEntry(card, now);
  return {
    info: {
      ...entry,
      powerBreakdown,
      collection_metadata: {
        firstSerialNumber: Number(card.serial === 1),
        shirtMatchingSerialNumber: Number(card.serial === card.player.shirtNumber),
        specialEdition: Number(card.edition !== CardEditions.Classic),
      },
    },
    moves: movesOf(card, now).map(moveRecord).reverse(),
  };
};
