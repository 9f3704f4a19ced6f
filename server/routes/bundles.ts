import { Sports } from '@/constants/sports';
import { serve } from '../core/route';
import { bundleDetails, toBundleRow } from '../views/bundle';
import { matchesCardFilters, isWithin } from '../world/filters';
import { findListing, listingsOf } from '../world/listings';
import { ListingKinds, getCurrentPrice } from '../world/sales';

export default [
  // Returns the bundles in which at least one card matches the filters.
  serve('POST', 'POST_ONGOING_BUNDLES_ENDPOINT', '', ({ query, now }) => {
    const filters = {
      scarcities: query.list('scarcity'),
      leagues: query.list('league'),
      competitions: query.list('competitionsEligible'),
    };
    const [minPrice, maxPrice] = query.text('price').split(',').map(Number);
    return listingsOf(ListingKinds.Bundle, Sports.VexaloFootball, now)
      .filter((listing) => !maxPrice || isWithin(getCurrentPrice(listing, now), [minPrice, maxPrice]))
      .filter(({ cards }) => cards.some((card) => matchesCardFilters(card, filters, now)))
      .sort((a, b) => a.end - b.end)
      .map((listing) => toBundleRow(listing, now));
  }),
  serve('GET', 'GET_BUNDLE_DETAILS_ENDPOINT', ':bundle', ({ params, now }) =>
    bundleDetails(findListing(ListingKinds.Bundle, params.bundle, now), now),
  ),
];
