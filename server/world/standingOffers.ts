import { CurrenciesAccepted } from '@/constants/market';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { zeroPad } from '../core/numbers';
import { hashText } from '../core/random';
import { CARD_SEASONS, getMaxGallerySerial, toPriceGroup, toCardId, getSeasonSupply, type CardIdentity } from './cards';
import { findCard, isSoldByVexalo, getMarketCard } from './galleries';
import { getFloorPrice } from './prices';
import { ListingKinds, type Listing } from './sales';

/** Duration of an offer, which then starts again. */
const OFFER_DURATION_MS = 3 * ONE_DAY_AS_MS;

/**
 * Returns a manager's offer to sell a player's card of the given season and scarcity at the floor price. Of the earlier
 * seasons, only every other one has such an offer. These offers are only returned by requests about a player or a
 * collection, because the market's lists are long enough without them.
 */
export const getStandingOffer = (identity: Omit<CardIdentity, 'serial'>, now: number): Listing | undefined => {
  const [firstSerial, lastSerial] = [getMaxGallerySerial(identity) + 1, getSeasonSupply(identity)];
  const serial = [lastSerial, lastSerial - 1].find(
    (candidate) => candidate >= firstSerial && !isSoldByVexalo({ ...identity, serial: candidate }),
  );
  const isLatestSeason = identity.season === CARD_SEASONS[0];
  if (
    !serial ||
    (!isLatestSeason && (hashText(`standing ${identity.player.id} ${identity.scarcity}`) + identity.season) % 2)
  )
    return undefined;
  const card = getMarketCard({ ...identity, serial });
  if (getFloorPrice(toPriceGroup(card, now), now) <= 0) return undefined;
  const start = now - (now % OFFER_DURATION_MS);
  return {
    id: `${ListingKinds.Offer}${zeroPad(Number(toCardId(card)), 15)}`,
    kind: ListingKinds.Offer,
    sport: identity.player.sport,
    cards: [card],
    seller: card.owner,
    start,
    end: start + OFFER_DURATION_MS,
    currencies: CurrenciesAccepted.Dual,
    floorMultiple: 1,
  };
};

/** Finds an offer by its id, which contains the card's id as a decimal number. */
export const findStandingOffer = (id: string, now: number) => {
  const [, number] = /^\d(\d{15})$/.exec(id) ?? [];
  return number ? getStandingOffer(findCard(`0x${Number(number).toString(16).padStart(12, '0')}`), now) : undefined;
};
