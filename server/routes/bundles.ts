import { Sports } from '@/constants/sports';
import { serve } from '../core/route';
import { bundleDetails, bundleRow } from '../views/bundle';
import { fitsCardFilters, isWithin } from '../world/filters';
import { findListing, listingsOf } from '../world/listings';
import { ListingKinds, priceOf } from '../world/sales';

export default [
  // One card that fits is enough.
  serve('POST', 'POST_ONGOING_BUNDLES_ENDPOINT', '', ({ query, now }) => {
    const filters = {
      scarcities: query.list('scarcity'),
      leagues: query.list('league'),
      competitions: query.list('competitionsEligible'),
    };
    const [from, to] = query.text('price').split(',').map(Number);
    return listingsOf(ListingKinds.Bundle, Sports.VexaloFootball, now)
      .filter((listing) => !to || isWithin(priceOf(listing, now), [from, to]))
      .filter(({ cards }) => cards.some((card) => fitsCardFilters(card, filters, now)))
      .sort((a, b) => a.end - b.end)
      .map((listing) => bundleRow(listing, now));
  }),
  serve('GET', 'GET_BUNDLE_DETAILS_ENDPOINT', ':bundle', ({ params, now }) =>
    bundleDetails(findListing(ListingKinds.Bundle, params.bundle, now), now),
  ),
];
