import { emptied } from '@/store/signOut';
import { collectionsPrefSlice } from './collectionsPrefSlice';
import { gallerySlice } from './gallerySlice';

export const gallery = { collectionsPref: emptied(collectionsPrefSlice), gallery: emptied(gallerySlice) };
