import { LowercaseCardStatuses as Kind } from '@/constants/cards';
import { CurrenciesAccepted } from '@/constants/market';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { zeroPad } from '../core/numbers';
import { toCardId } from './cards';
import { findCard } from './galleries';
import { movesOf, type CardMove } from './ledger';
import { findPlayer } from './players';
import { ListingKinds, type Listing } from './sales';
import { CARD_SCARCITIES } from './scarcities';

const { Auction, Offer, InstantBuy } = ListingKinds;

/** Maps each kind of move to the kind of listing that leads to it. Other kinds of moves have no listing. */
const LISTING_KIND_BY_MOVE_KIND: Partial<Record<Kind, ListingKinds>> = {
  [Kind.Auction]: Auction,
  [Kind.BundledAuction]: Auction,
  [Kind.InstantBuy]: InstantBuy,
  [Kind.SingleSaleOffer]: Offer,
  [Kind.DirectOffer]: Offer,
  [Kind.Trade]: Offer,
};

/**
 * Returns the listing that led to a move, or `undefined` if there was none. The listing's id contains the card's
 * properties and the index of the move in the card's history.
 */
export const getPastListing = (move: CardMove, now: number): Listing | undefined => {
  const { card, date, from, to, price, inReturn } = move;
  const kind = LISTING_KIND_BY_MOVE_KIND[move.kind];
  if (!kind) return undefined;
  const index = movesOf(card, now).findIndex((cardMove) => cardMove.date === date);
  // Both cards of a trade have a move, but they share one listing, which belongs to the card with the lower id.
  const otherMove =
    inReturn && inReturn.id < card.id && movesOf(inReturn, now).find((cardMove) => cardMove.inReturn === card);
  if (otherMove) return getPastListing(otherMove, now);
  const { player, season, scarcity, serial } = card;
  const idParts = [player.id.slice(1), season - 2000, CARD_SCARCITIES.indexOf(scarcity), zeroPad(serial), index];
  return {
    id: `${kind}${idParts.join('')}`,
    kind,
    sport: player.sport,
    cards: [card],
    seller: from,
    start: date - ONE_DAY_AS_MS,
    end: date,
    currencies: CurrenciesAccepted.Dual,
    buyer: to,
    price,
    isDirect: move.kind === Kind.DirectOffer || move.kind === Kind.Trade,
    inReturn: inReturn && [inReturn],
  };
};

export const findPastListing = (id: string, now: number): Listing | undefined => {
  const [, player, season, scarcity, serial, index] = /^\d(\d{5})(\d\d)(\d)(\d{4})(\d)$/.exec(id) ?? [];
  const cardScarcity = CARD_SCARCITIES[Number(scarcity)];
  if (!cardScarcity) return undefined;
  const identity = {
    player: findPlayer(`p${player}`),
    season: 2000 + Number(season),
    scarcity: cardScarcity,
    serial: Number(serial),
  };
  const move = movesOf(findCard(toCardId(identity)), now)[Number(index)];
  return move && getPastListing(move, now);
};
