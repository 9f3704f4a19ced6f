import { CurrenciesAccepted } from '@/constants/market';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { padded } from '../core/numbers';
import { hashOf } from '../core/random';
import { CARD_SEASONS, lastInGalleries, lotOf, printId, supplyOfSeason, type Print } from './cards';
import { findCard, isNew, marketCard } from './galleries';
import { floorOf } from './prices';
import { ListingKinds, type Listing } from './sales';

/** It goes on for so long, and then begins anew. */
const LENGTH = 3 * ONE_DAY_AS_MS;

/**
 * The offer at the floor price that somebody has open for a player's cards of a season and scarcity; there is none for
 * every other one of the earlier seasons. The market's lists are full without them: one finds them by the player.
 */
export const standingOffer = (lot: Omit<Print, 'serial'>, now: number): Listing | undefined => {
  const [first, last] = [lastInGalleries(lot) + 1, supplyOfSeason(lot)];
  const serial = [last, last - 1].find((one) => one >= first && !isNew({ ...lot, serial: one }));
  const isLatest = lot.season === CARD_SEASONS[0];
  if (!serial || (!isLatest && (hashOf(`standing ${lot.player.id} ${lot.scarcity}`) + lot.season) % 2))
    return undefined;
  const card = marketCard({ ...lot, serial });
  if (floorOf(lotOf(card, now), now) <= 0) return undefined;
  const start = now - (now % LENGTH);
  return {
    id: `${ListingKinds.Offer}${padded(Number(printId(card)), 15)}`,
    kind: ListingKinds.Offer,
    sport: lot.player.sport,
    cards: [card],
    seller: card.owner,
    start,
    end: start + LENGTH,
    currencies: CurrenciesAccepted.Dual,
    floors: 1,
  };
};

/** By its id, which is the card's as a number. */
export const findStandingOffer = (id: string, now: number) => {
  const [, number] = /^\d(\d{15})$/.exec(id) ?? [];
  return number ? standingOffer(findCard(`0x${Number(number).toString(16).padStart(12, '0')}`), now) : undefined;
};
