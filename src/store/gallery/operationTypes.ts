import { operationType } from '@/store/operation';
import type { GalleryCardRecord, RosterPriceRecord } from './records';

export const getGalleryCards = operationType<{ cards?: GalleryCardRecord[] }, { id: string }>(
  'galleryCards/fetchedGalleryCards',
);

export const getGalleryRoasterPrice = operationType<{ cards?: RosterPriceRecord[] }, { id: string }>(
  'galleryRoaster/fetchedRoasterPrice',
);
