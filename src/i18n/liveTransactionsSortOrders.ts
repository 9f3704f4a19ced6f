import { OngoingOffersSortOrders } from '@/constants/sortOrders';
import { upperFirst } from '@/utils/upperFirst';
import { translate } from './translate';

const TEXTS = [
  [OngoingOffersSortOrders.createdAtDesc, 'createdAtDesc'],
  [OngoingOffersSortOrders.createdAtAsc, 'createdAtAsc'],
  [OngoingOffersSortOrders.endingAtDesc, 'newlyListed'],
  [OngoingOffersSortOrders.endingAtAsc, 'endingSoon'],
  [OngoingOffersSortOrders.priceAsc, 'priceAsc'],
  [OngoingOffersSortOrders.priceDesc, 'priceDesc'],
] as const;

/** The orders in which a manager can have the live offers. */
export const getLiveTransactionsSortOrders = () =>
  TEXTS.map(([value, text]) => ({ name: upperFirst(translate(`filters.transactionsOrders.${text}`)), value }));
