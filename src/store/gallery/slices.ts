import { clearOnSignOut } from '@/store/signOut';
import { collectionsPrefSlice } from './collectionsPrefSlice';
import { gallerySlice } from './gallerySlice';
import { gamingSlice } from './gamingSlice';

export const gallery = {
  collectionsPref: clearOnSignOut(collectionsPrefSlice),
  gallery: clearOnSignOut(gallerySlice),
  gaming: clearOnSignOut(gamingSlice),
};
