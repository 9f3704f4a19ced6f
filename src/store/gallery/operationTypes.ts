import type { GalleryCardRecord, RosterPriceRecord } from '@/records/gallery';
import { operationType } from '@/store/operation';

export const getGalleryCards = operationType<{ cards?: GalleryCardRecord[] }, { id: string }>(
  'galleryCards/fetchedGalleryCards',
);

export const getGalleryRoasterPrice = operationType<{ cards?: RosterPriceRecord[] }, { id: string }>(
  'galleryRoaster/fetchedRoasterPrice',
);
