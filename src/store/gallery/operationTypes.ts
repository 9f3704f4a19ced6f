import type {
  GalleryCardRecord,
  GalleryInjuryRecord,
  OnSaleCardRecord,
  RosterPriceRecord,
  TransactionRecord,
} from '@/records/gallery';
import type { PageOfList } from '@/store/lists/description';
import { operationType, type Quiet } from '@/store/operation';

/** Which gallery. */
export interface Asked extends Quiet {
  id: string;
}
type Cards<Card> = { cards: readonly Card[] } & PageOfList;
type Transactions = { transactions: readonly TransactionRecord[] } & PageOfList;

// The first page of a list, its next one, and what is shown of it once more.
export const getGalleryCards = operationType<Cards<GalleryCardRecord>, Asked>('galleryCards/fetchedGalleryCards');
export const loadMoreGalleryCards = operationType<Cards<GalleryCardRecord>, Asked>('galleryCards/loadMore');
export const refetchGalleryCards = operationType<Cards<GalleryCardRecord>, Asked>('galleryCards/refetch');

export const getGalleryRoasterPrice = operationType<Cards<RosterPriceRecord>, Asked>(
  'galleryRoaster/fetchedRoasterPrice',
);
export const loadMoreRoasterPrice = operationType<Cards<RosterPriceRecord>, Asked>('galleryRoaster/loadMore');
export const refetchRoasterPrice = operationType<Cards<RosterPriceRecord>, Asked>('galleryRoaster/refetch');

export const getTransactions = operationType<Transactions, Asked>('gallery/transactionsFetched');
export const loadMoreTransactions = operationType<Transactions, Asked>('gallery/loadMoreTransactions');
export const refetchTransactions = operationType<Transactions, Asked>('gallery/refetchTransactions');

export const getGalleryInjuries = operationType<{ injuries: readonly GalleryInjuryRecord[] }, Asked>(
  'gallery/injuriesFetched',
);
export const refetchGalleryInjuries = operationType<{ injuries: readonly GalleryInjuryRecord[] }, Asked>(
  'gallery/refetchInjuries',
);

/** The address is the manager's on the outside game. */
export type AskedOnSale = Asked & { address: string; refresh?: boolean };
export const getGalleryOnSale = operationType<{ offers: readonly OnSaleCardRecord[] }, AskedOnSale>(
  'gallery/onSaleFetched',
);
