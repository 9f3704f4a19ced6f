import { TransactionTypes } from '@/constants/market';
import type { TransactionRecord } from '@/records/gallery';

/** Returns the translation key for the way a transaction took place, such as "direct offer". */
export const getTransactionSubTypeKey = (kind: TransactionRecord['kind'], isPublicOffer = false) => {
  if (kind !== TransactionTypes.Offer) return `gallery.transactions.subTypes.${kind}` as const;
  return `gallery.transactions.subTypes.${isPublicOffer ? 'publicOffer' : 'directOffer'}` as const;
};
