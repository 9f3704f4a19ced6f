import { TransactionTypes } from '@/constants/market';
import type { TransactionRecord } from '@/records/gallery';

/** Returns the translation key for how a transaction took place, such as by a direct offer. */
export const getSubTypeKey = (kind: TransactionRecord['kind'], isPublicOffer = false) => {
  if (kind !== TransactionTypes.Offer) return `gallery.transactions.subTypes.${kind}` as const;
  return `gallery.transactions.subTypes.${isPublicOffer ? 'publicOffer' : 'directOffer'}` as const;
};
