import type {
  GalleryCardRecord,
  GalleryInjuryRecord,
  OnSaleCardRecord,
  RosterPriceRecord,
  TransactionRecord,
} from '@/records/gallery';
import { createOperationType, type SilentOption } from '@/store/createOperation';
import type { PaginationInfo } from '@/store/lists/description';

/** `id` is the gallery's id. */
export interface GalleryListRequest extends SilentOption {
  id: string;
}
type CardsPage<Card> = { cards: readonly Card[] } & PaginationInfo;
type Transactions = { transactions: readonly TransactionRecord[] } & PaginationInfo;

export const getGalleryCards = createOperationType<CardsPage<GalleryCardRecord>, GalleryListRequest>(
  'galleryCards/fetchedGalleryCards',
);
export const loadMoreGalleryCards = createOperationType<CardsPage<GalleryCardRecord>, GalleryListRequest>(
  'galleryCards/loadMore',
);
export const refetchGalleryCards = createOperationType<CardsPage<GalleryCardRecord>, GalleryListRequest>(
  'galleryCards/refetch',
);

export const getGalleryRoasterPrice = createOperationType<CardsPage<RosterPriceRecord>, GalleryListRequest>(
  'galleryRoaster/fetchedRoasterPrice',
);
export const loadMoreRoasterPrice = createOperationType<CardsPage<RosterPriceRecord>, GalleryListRequest>(
  'galleryRoaster/loadMore',
);
export const refetchRoasterPrice = createOperationType<CardsPage<RosterPriceRecord>, GalleryListRequest>(
  'galleryRoaster/refetch',
);

export const getTransactions = createOperationType<Transactions, GalleryListRequest>('gallery/transactionsFetched');
export const loadMoreTransactions = createOperationType<Transactions, GalleryListRequest>(
  'gallery/loadMoreTransactions',
);
export const refetchTransactions = createOperationType<Transactions, GalleryListRequest>('gallery/refetchTransactions');

export const getGalleryInjuries = createOperationType<{ injuries: readonly GalleryInjuryRecord[] }, GalleryListRequest>(
  'gallery/injuriesFetched',
);
export const refetchGalleryInjuries = createOperationType<
  { injuries: readonly GalleryInjuryRecord[] },
  GalleryListRequest
>('gallery/refetchInjuries');

/** `address` is the manager's Vexalo address. */
export type OnSaleRequest = GalleryListRequest & { address: string; refresh?: boolean };
export const getGalleryOnSale = createOperationType<{ offers: readonly OnSaleCardRecord[] }, OnSaleRequest>(
  'gallery/onSaleFetched',
);
