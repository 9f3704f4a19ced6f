import { OngoingOffersSortOrders } from '@/constants/sortOrders';
import { optionOf } from './optionOf';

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
  TEXTS.map(([value, text]) => optionOf(value, `filters.transactionsOrders.${text}`));
