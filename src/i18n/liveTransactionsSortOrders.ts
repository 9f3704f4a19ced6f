import { OngoingOffersSortOrders } from '@/constants/sortOrders';
import { toOption } from './toOption';

const LABEL_KEYS = [
  [OngoingOffersSortOrders.createdAtDesc, 'createdAtDesc'],
  [OngoingOffersSortOrders.createdAtAsc, 'createdAtAsc'],
  [OngoingOffersSortOrders.endingAtDesc, 'newlyListed'],
  [OngoingOffersSortOrders.endingAtAsc, 'endingSoon'],
  [OngoingOffersSortOrders.priceAsc, 'priceAsc'],
  [OngoingOffersSortOrders.priceDesc, 'priceDesc'],
] as const;

export const getLiveTransactionsSortOrders = () =>
  LABEL_KEYS.map(([value, labelKey]) => toOption(value, `filters.transactionsOrders.${labelKey}`));
