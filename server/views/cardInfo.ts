import { CardEditions } from '@/constants/cards';
import type { CardInfoRecord, CardMoveRecord } from '@/records/cards';
import type { Card } from '../world/cards';
import { movesOf, type CardMove } from '../world/ledger';
import { toIsoTime } from './date';
import { toCardEntry } from './listing';
import { toPublicManagerProfile } from './manager';
import { toCurrencyValues } from './price';

const toMoveRecord = ({ kind, date, price, to }: CardMove): CardMoveRecord => {
  const { eth, ...fiat } = toCurrencyValues(price);
  return {
    move: { type: kind, date: toIsoTime(date), price: eth, ...fiat },
    manager_receiving: toPublicManagerProfile(to),
  };
};

/** Returns a card with its ownership history, latest owner first. */
export const cardInfo = (card: Card, now: number): CardInfoRecord => {
  const { adjustedPowerAfterBuy: powerBreakdown, ...cardFields } = toCardEntry(card, now);
  return {
    info: {
      ...cardFields,
      powerBreakdown,
      collection_metadata: {
        firstSerialNumber: Number(card.serial === 1),
        shirtMatchingSerialNumber: Number(card.serial === card.player.shirtNumber),
        specialEdition: Number(card.edition !== CardEditions.Classic),
      },
    },
    moves: movesOf(card, now).map(toMoveRecord).reverse(),
  };
};
