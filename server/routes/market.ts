import type { AuctionsAnswer, OffersAnswer } from '@/records/market';
import type { Fields } from '../core/fields';
import { serve, type Call } from '../core/route';
import { sorted } from '../core/sorted';
import { filterPresets, removePreset, savePreset } from '../saved/filterPresets';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { isWatchedIn } from '../saved/watchlists';
import { auctionRow, offerRow, teamsOf } from '../views/listing';
import { lotOf } from '../world/cards';
import { fitsCardFilters, isWithin, scoreFilter, type CardFilters } from '../world/filters';
import { sportOf } from '../world/gameweeks';
import { listingsOf } from '../world/listings';
import { floorOf, valuationOf } from '../world/prices';
import { ListingKinds, priceOf, type Listing } from '../world/sales';

/** The filters that auctions and offers have in common; some bear another name with offers. */
const cardFilters = (body: Fields): CardFilters => ({
  positions: body.list('position'),
  leagues: body.list('league'),
  teams: body.list('teams'),
  competitions: body.list('competitionsEligible'),
  playingStatuses: body.list('playing_status'),
  ages: body.range(body.has('age_range') ? 'age_range' : 'age'),
  under23: body.flag('u23'),
  gameweek: body.number('gw'),
  scores: {
    5: scoreFilter(body.record('last_5')),
    15: scoreFilter(body.record('last_15')),
    40: scoreFilter(body.record('last_40')),
  },
  scarcities: body.list('scarcity'),
  seasons: body.list('seasons'),
  floor: body.range('best_market_price'),
  valuation: body.range('average_price'),
});

/** What is for sale and passes the filters of a request. */
const found = (kind: ListingKinds, call: Call): Listing[] => {
  const { body, now } = call;
  body.ignore('position_by_sports', 'playing_status_by_sports', 'withNextBid', 'withNotifications');
  const isWatched = isWatchedIn(call, body.list('watchlists'));
  const filters = cardFilters(body);
  const [prices, underAverage, underFloor, atFloor] = [
    body.range('current_price'),
    body.flag('under_avg'),
    body.flag('under_mp'),
    body.flag('bmp'),
  ];
  return listingsOf(kind, sportOf(body.text('sport')), now).filter((listing) => {
    const [card] = listing.cards;
    const lot = lotOf(card, now);
    const price = priceOf(listing, now);
    return (
      isWithin(price, prices) &&
      isWatched(card.player.id) &&
      (!underAverage || price < valuationOf(lot, now).eth) &&
      (!underFloor || price < floorOf(lot, now)) &&
      (!atFloor || price === floorOf(lot, now)) &&
      fitsCardFilters(card, filters, now)
    );
  });
};

/** One of the account's price alerts names the player. */
const hasAlerts = ({ cards: [card] }: Listing, call: Call) => hasPriceAlerts(call, card.player.id);
const playersOf = (listings: Listing[]) => listings.map(({ cards: [card] }) => card.player);

export default [
  serve('POST', 'POST_FILTERED_AUCTIONS_ENDPOINT', '', (call): AuctionsAnswer => {
    const { query, now, page } = call;
    query.ignore('withNextBid', 'withNotifications');
    const auctions = page(
      sorted(found(ListingKinds.Auction, call), 'end,asc', { end: ({ end }) => end }, ({ id }) => id),
    );
    return {
      auctions: auctions.map((one) => ({ ...auctionRow(one, now), notification_enabled: hasAlerts(one, call) })),
      teams: teamsOf(playersOf(auctions), now),
    };
  }),
  serve('POST', 'POST_FILTERED_OFFERS_ENDPOINT', '', (call): OffersAnswer => {
    const { query, now, page } = call;
    const orders = {
      createdAt: ({ start }: Listing) => start,
      endingAt: ({ end }: Listing) => end,
      price: (listing: Listing) => priceOf(listing, now),
    };
    const offers = page(sorted(found(ListingKinds.Offer, call), query.text('sort'), orders, ({ id }) => id));
    return {
      offers: offers.map((one) => ({ ...offerRow(one, now), has_player_alerts: hasAlerts(one, call) })),
      teams: teamsOf(playersOf(offers), now),
    };
  }),

  serve('GET', 'GET_FILTERS_PRESETS_LIST_ENDPOINT', '', filterPresets),
  serve('POST', 'POST_ADD_FILTERS_PRESET_ENDPOINT', '', (call) => {
    savePreset(call);
    return { success: true };
  }),
  serve('POST', 'POST_REMOVE_FILTERS_PRESET_ENDPOINT', '', (call) => {
    removePreset(call, call.body.text('name'));
    return { success: true };
  }),
];
