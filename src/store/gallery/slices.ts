import { emptied } from '@/store/signOut';
import { collectionsPrefSlice } from './collectionsPrefSlice';
import { gallerySlice } from './gallerySlice';
import { gamingSlice } from './gamingSlice';

export const gallery = {
  collectionsPref: emptied(collectionsPrefSlice),
  gallery: emptied(gallerySlice),
  gaming: emptied(gamingSlice),
};
