import { OngoingOffersSortOrders } from '@/constants/sortOrders';
import { toOption } from './toOption';

const SORT_ORDER_LABEL_KEYS = [
  [OngoingOffersSortOrders.createdAtDesc, 'createdAtDesc'],
  [OngoingOffersSortOrders.createdAtAsc, 'createdAtAsc'],
  [OngoingOffersSortOrders.endingAtDesc, 'newlyListed'],
  [OngoingOffersSortOrders.endingAtAsc, 'endingSoon'],
  [OngoingOffersSortOrders.priceAsc, 'priceAsc'],
  [OngoingOffersSortOrders.priceDesc, 'priceDesc'],
] as const;

export const getLiveTransactionsSortOrders = () =>
  SORT_ORDER_LABEL_KEYS.map(([value, labelKey]) => toOption(value, `filters.transactionsOrders.${labelKey}`));
