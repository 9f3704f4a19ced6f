import { CardSeasonTypes } from '@/constants/cards';
import { Currencies } from '@/constants/currencies';
import { TransactionTypes } from '@/constants/market';
import type { LiveMarketAnswer, LiveMarketTransactionRecord } from '@/records/playerPage';
import type { Fields } from '../core/fields';
import { serve, type Call } from '../core/route';
import { cardRecord, powerBreakdown } from '../views/card';
import { isoTime } from '../views/date';
import { managerEntry } from '../views/manager';
import { amounts, averagePrice, marketPrice, priceTables } from '../views/price';
import { priceGraph } from '../views/priceGraph';
import { CARD_SEASONS, lotOf } from '../world/cards';
import { listingsOf } from '../world/listings';
import { findManager } from '../world/managers';
import { findPlayer } from '../world/players';
import { floorOf, valuationOf } from '../world/prices';
import { ListingKinds, priceOf, type Listing } from '../world/sales';
import { CARD_SCARCITIES } from '../world/scarcities';
import { standingOffer } from '../world/standingOffers';

/** In any case: "SUPER RARE" and "Super rare". */
const scarcityOf = (fields: Fields) => {
  const asked = fields.text('scarcity').toUpperCase();
  return CARD_SCARCITIES.find((one) => one === asked);
};

const TYPES: Record<ListingKinds, TransactionTypes> = {
  [ListingKinds.Auction]: TransactionTypes.Auction,
  [ListingKinds.Offer]: TransactionTypes.Offer,
  [ListingKinds.InstantBuy]: TransactionTypes.InstantBuy,
  [ListingKinds.Bundle]: TransactionTypes.Auction,
};

const saleRecord = (listing: Listing, now: number): LiveMarketTransactionRecord => {
  const { id, kind, cards, end, seller, currencies } = listing;
  const [card] = cards;
  const lot = lotOf(card, now);
  const { eth: price, ...fiat } = amounts(priceOf(listing, now));
  const valuation = valuationOf(lot, now);
  return {
    item_id: Number(id),
    item_type: TYPES[kind],
    ending_date: isoTime(end),
    price,
    ...fiat,
    card: cardRecord(card, now),
    adjustedPowerAfterBuy: powerBreakdown(card, now),
    real_time_player_average_split: {
      ...averagePrice(valuation.eth),
      Split: lot.season,
      ValuationOrigin: valuation.origin,
    },
    best_market_price_split: marketPrice(floorOf(lot, now)),
    sender: seller && managerEntry(seller),
    currenciesAccepted: currencies,
  };
};

/** What is for sale of one player, what ends soonest first. */
const liveMarket = ({ query, now }: Call): LiveMarketAnswer => {
  const player = findPlayer(query.text('playerId'));
  const scarcity = scarcityOf(query);
  if (!scarcity) return { cards: [] }; // there are no cards of custom series
  const listed = [ListingKinds.Auction, ListingKinds.Offer, ListingKinds.InstantBuy]
    .flatMap((kind) => listingsOf(kind, player.sport, now))
    .filter(({ cards: [card] }) => card.player === player && card.scarcity === scarcity);
  const standing = CARD_SEASONS.flatMap((season) => standingOffer({ player, season, scarcity }, now) ?? []);
  // No card is twice in it.
  const byCard = new Map([...standing, ...listed].map((one) => [one.cards[0].id, one]));
  const sales = [...byCard.values()].sort((a, b) => a.end - b.end);
  return { cards: sales.map((one) => saleRecord(one, now)) };
};

const graph = ({ body, now }: Call) => {
  const scarcity = scarcityOf(body);
  body.ignore('split_graphs', 'positions'); // a player's cards are all of one position here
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
  // There are no cards of custom series.
  if (!scarcity) return { floor: 0, histories: [], prices: [] };
  return priceGraph({ ...filters, scarcity }, slug ? findManager(slug) : undefined, now);
};

export default [
  serve('GET', 'GET_PLAYER_PRICES_ENDPOINT', '', ({ params, now }) => priceTables(findPlayer(params.playerId), now)),
  serve('POST', 'POST_PLAYER_PRICE_GRAPH_ENDPOINT', '', graph),
  serve('GET', 'GET_LIVE_MARKET_ENDPOINT', '', liveMarket),
];
