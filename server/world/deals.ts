import { LowercaseCardStatuses as Kind } from '@/constants/cards';
import { CurrenciesAccepted } from '@/constants/market';
import { ONE_DAY_AS_MS } from '@/constants/time';
import { padded } from '../core/numbers';
import { printId } from './cards';
import { findCard } from './galleries';
import { movesOf, type Move } from './ledger';
import { findPlayer } from './players';
import { ListingKinds, type Listing } from './sales';
import { CARD_SCARCITIES } from './scarcities';

const { Auction, Offer, InstantBuy } = ListingKinds;

/** What a card was bought with: the other kinds of move have no listing. */
const KINDS: Partial<Record<Kind, ListingKinds>> = {
  [Kind.Auction]: Auction,
  [Kind.BundledAuction]: Auction,
  [Kind.InstantBuy]: InstantBuy,
  [Kind.SingleSaleOffer]: Offer,
  [Kind.DirectOffer]: Offer,
  [Kind.Trade]: Offer,
};

/** The listing that a move of the ledger ended. Its id tells the card and the place of the move in its history. */
export const dealOf = (move: Move, now: number): Listing | undefined => {
  const { card, date, from, to, price, inReturn } = move;
  const kind = KINDS[move.kind];
  if (!kind) return undefined;
  const place = movesOf(card, now).findIndex((one) => one.date === date);
  // A trade is one deal, though each of its cards has a move.
  const other = inReturn && inReturn.id < card.id && movesOf(inReturn, now).find((one) => one.inReturn === card);
  if (other) return dealOf(other, now);
  const { player, season, scarcity, serial } = card;
  const parts = [player.id.slice(1), season - 2000, CARD_SCARCITIES.indexOf(scarcity), padded(serial), place];
  return {
    id: `${kind}${parts.join('')}`,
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

export const findDeal = (id: string, now: number): Listing | undefined => {
  const [, player, season, scarcity, serial, place] = /^\d(\d{5})(\d\d)(\d)(\d{4})(\d)$/.exec(id) ?? [];
  const known = CARD_SCARCITIES[Number(scarcity)];
  if (!known) return undefined;
  const print = {
    player: findPlayer(`p${player}`),
    season: 2000 + Number(season),
    scarcity: known,
    serial: Number(serial),
  };
  const move = movesOf(findCard(printId(print)), now)[Number(place)];
  return move && dealOf(move, now);
};
