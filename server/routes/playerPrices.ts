import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { TransactionTypes } from '@/constants/market';
import type { LiveMarketResponse, LiveMarketTransactionRecord } from '@/records/playerPage';
import type { Fields } from '../core/fields';
import { serve, type HandlerContext } from '../core/route';
import { toCardRecord, powerBreakdown } from '../views/card';
import { toIsoTime } from '../views/date';
import { toPublicManagerProfile } from '../views/manager';
import { toCurrencyValues, toAveragePrice, marketPrice, toPlayerPricesResponse } from '../views/price';
import { priceGraph } from '../views/priceGraph';
import { CARD_SEASONS, toPriceGroup } from '../world/cards';
import { listingsOf } from '../world/listings';
import { findManager } from '../world/managers';
import { findPlayer } from '../world/players';
import { getFloorPrice, getValuation } from '../world/prices';
import { ListingKinds, getCurrentPrice, type Listing } from '../world/sales';
import { CARD_SCARCITIES } from '../world/scarcities';
import { getStandingOffer } from '../world/standingOffers';

/** Reads the scarcity, which may be in upper or lower case, such as "SUPER RARE" and "Super rare". */
const readScarcity = (fields: Fields) => {
  const requestedScarcity = fields.text('scarcity').toUpperCase();
  return CARD_SCARCITIES.find((item) => item === requestedScarcity);
};

const TRANSACTION_TYPE_BY_LISTING_KIND: Record<ListingKinds, TransactionTypes> = {
  [ListingKinds.Auction]: TransactionTypes.Auction,
  [ListingKinds.Offer]: TransactionTypes.Offer,
  [ListingKinds.InstantBuy]: TransactionTypes.InstantBuy,
  [ListingKinds.Bundle]: TransactionTypes.Auction,
};

const toTransactionRecord = (listing: Listing, now: number): LiveMarketTransactionRecord => {
  const { id, kind, cards, end, seller, currencies } = listing;
  const [card] = cards;
  const priceGroup = toPriceGroup(card, now);
  const { eth: price, ...fiat } = toCurrencyValues(getCurrentPrice(listing, now));
  const valuation = getValuation(priceGroup, now);
  return {
    item_id: Number(id),
    item_type: TRANSACTION_TYPE_BY_LISTING_KIND[kind],
    ending_date: toIsoTime(end),
    price,
    ...fiat,
    card: toCardRecord(card, now),
    adjustedPowerAfterBuy: powerBreakdown(card, now),
    real_time_player_average_split: {
      ...toAveragePrice(valuation.eth),
      Split: priceGroup.season,
      ValuationOrigin: valuation.origin,
    },
    best_market_price_split: marketPrice(getFloorPrice(priceGroup, now)),
    sender: seller && toPublicManagerProfile(seller),
    currenciesAccepted: currencies,
  };
};

/** Returns a player's cards for sale, sorted by when their sales end. */
const liveMarket = ({ query, now }: HandlerContext): LiveMarketResponse => {
  const player = findPlayer(query.text('playerId'));
  const scarcity = readScarcity(query);
  if (!scarcity) return { cards: [] }; // the request is for custom series, which have no cards
  const listings = [ListingKinds.Auction, ListingKinds.Offer, ListingKinds.InstantBuy]
    .flatMap((kind) => listingsOf(kind, player.sport, now))
    .filter(({ cards: [card] }) => card.player === player && card.scarcity === scarcity);
  const standingOffers = CARD_SEASONS.flatMap((season) => getStandingOffer({ player, season, scarcity }, now) ?? []);
  // A card can have both a listing and a standing offer, but is only returned once.
  const salesByCard = new Map([...standingOffers, ...listings].map((item) => [item.cards[0].id, item]));
  const sales = [...salesByCard.values()].sort((a, b) => a.end - b.end);
  return { cards: sales.map((item) => toTransactionRecord(item, now)) };
};

const getPriceGraph = ({ body, now }: HandlerContext) => {
  const scarcity = readScarcity(body);
  body.ignore('split_graphs', 'positions'); // graphs are always split, and a player's cards have the same position
  const slug = body.text('vexalo_slug');
  const filters = {
    player: findPlayer(body.text('player_id')),
    currency: body.choice('currency', Currencies) ?? Currencies.eth,
    from: Date.parse(body.text('start_date')),
    to: Date.parse(body.text('end_date')),
    season: body.choice('seasonality_filter', CardSeasonTypes) ?? CardSeasonTypes.All,
    seasons: body.list('seasons').map(Number),
    withExpired: body.flag('expired'),
  };
  // Without a scarcity, the request is for custom series, which have no cards.
  if (!scarcity) return { floor: 0, histories: [], prices: [] };
  return priceGraph({ ...filters, scarcity }, slug ? findManager(slug) : undefined, now);
};

export default [
  serve('GET', 'GET_PLAYER_PRICES_ENDPOINT', '', ({ params, now }) =>
    toPlayerPricesResponse(findPlayer(params.playerId), now),
  ),
  serve('POST', 'POST_PLAYER_PRICE_GRAPH_ENDPOINT', '', getPriceGraph),
  serve('GET', 'GET_LIVE_MARKET_ENDPOINT', '', liveMarket),
];
