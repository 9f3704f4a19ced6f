import type { AuctionsResponse, OffersResponse } from '@/records/market';
import { applySortOrder } from '../core/applySortOrder';
import type { Fields } from '../core/fields';
import { serve, type HandlerContext } from '../core/route';
import { listPresets, removePreset, savePreset } from '../saved/filterPresets';
import { hasPriceAlerts } from '../saved/priceAlerts';
import { createWatchlistFilter } from '../saved/watchlists';
import { toAuctionRow, toOfferRow, getClubLogos } from '../views/listing';
import { toPriceGroup } from '../world/cards';
import { matchesCardFilters, isWithin, toScoreFilter, type CardFilters } from '../world/filters';
import { parseSport } from '../world/gameweeks';
import { listingsOf } from '../world/listings';
import { getFloorPrice, getValuation } from '../world/prices';
import { ListingKinds, getCurrentPrice, type Listing } from '../world/sales';

/** Reads the filters that auctions and offers have in common. The app uses two different names for the age filter. */
const readCardFilters = (body: Fields): CardFilters => ({
  positions: body.list('position'),
  leagues: body.list('league'),
  teams: body.list('teams'),
  competitions: body.list('competitionsEligible'),
  playingStatuses: body.list('playing_status'),
  ages: body.range(body.has('age_range') ? 'age_range' : 'age'),
  under23: body.flag('u23'),
  gameweek: body.number('gw'),
  scores: {
    5: toScoreFilter(body.record('last_5')),
    15: toScoreFilter(body.record('last_15')),
    40: toScoreFilter(body.record('last_40')),
  },
  scarcities: body.list('scarcity'),
  seasons: body.list('seasons'),
  floor: body.range('best_market_price'),
  valuation: body.range('average_price'),
});

/** Returns the listings that match the filters of a request. */
const findListings = (kind: ListingKinds, context: HandlerContext): Listing[] => {
  const { body, now } = context;
  body.ignore('position_by_sports', 'playing_status_by_sports', 'withNextBid', 'withNotifications');
  const isWatched = createWatchlistFilter(context, body.list('watchlists'));
  const filters = readCardFilters(body);
  const [priceRange, underAverage, underFloor, atFloor] = [
    body.range('current_price'),
    body.flag('under_avg'),
    body.flag('under_mp'),
    body.flag('bmp'),
  ];
  return listingsOf(kind, parseSport(body.text('sport')), now).filter((listing) => {
    const [card] = listing.cards;
    const priceGroup = toPriceGroup(card, now);
    const price = getCurrentPrice(listing, now);
    return (
      isWithin(price, priceRange) &&
      isWatched(card.player.id) &&
      (!underAverage || price < getValuation(priceGroup, now).eth) &&
      (!underFloor || price < getFloorPrice(priceGroup, now)) &&
      (!atFloor || price === getFloorPrice(priceGroup, now)) &&
      matchesCardFilters(card, filters, now)
    );
  });
};

/** Whether the account has a price alert for the card's player. */
const hasAlerts = ({ cards: [card] }: Listing, context: HandlerContext) => hasPriceAlerts(context, card.player.id);
const getListedPlayers = (listings: Listing[]) => listings.map(({ cards: [card] }) => card.player);

export default [
  serve('POST', 'POST_FILTERED_AUCTIONS_ENDPOINT', '', (context): AuctionsResponse => {
    const { query, now, page } = context;
    query.ignore('withNextBid', 'withNotifications');
    const auctions = page(
      applySortOrder(findListings(ListingKinds.Auction, context), 'end,asc', { end: ({ end }) => end }, ({ id }) => id),
    );
    return {
      auctions: auctions.map((listing) => ({
        ...toAuctionRow(listing, now),
        notification_enabled: hasAlerts(listing, context),
      })),
      teams: getClubLogos(getListedPlayers(auctions), now),
    };
  }),
  serve('POST', 'POST_FILTERED_OFFERS_ENDPOINT', '', (context): OffersResponse => {
    const { query, now, page } = context;
    const sortValueGetters = {
      createdAt: ({ start }: Listing) => start,
      endingAt: ({ end }: Listing) => end,
      price: (listing: Listing) => getCurrentPrice(listing, now),
    };
    const offers = page(
      applySortOrder(findListings(ListingKinds.Offer, context), query.text('sort'), sortValueGetters, ({ id }) => id),
    );
    return {
      offers: offers.map((listing) => ({
        ...toOfferRow(listing, now),
        has_player_alerts: hasAlerts(listing, context),
      })),
      teams: getClubLogos(getListedPlayers(offers), now),
    };
  }),

  serve('GET', 'GET_FILTERS_PRESETS_LIST_ENDPOINT', '', listPresets),
  serve('POST', 'POST_ADD_FILTERS_PRESET_ENDPOINT', '', (context) => {
    savePreset(context);
    return { success: true };
  }),
  serve('POST', 'POST_REMOVE_FILTERS_PRESET_ENDPOINT', '', (context) => {
    removePreset(context, context.body.text('name'));
    return { success: true };
  }),
];
