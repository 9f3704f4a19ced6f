import { feature, todo } from '../core/feature';

export default feature('galleryFinance', [
  todo(
    'POST_PRICE_ROASTER_FILTER_CARDS_ENDPOINT',
    'POST_PRICE_ROASTER_FILTER_VALUATION_ENDPOINT',
    'GET_MANAGER_STATS_ENDPOINT',
    'GET_TRANSACTION_WITH_FILTERS_ENDPOINT',
  ),
]);
