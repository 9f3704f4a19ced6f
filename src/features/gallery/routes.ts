import { commonHeaderOptions } from '@/kit/commonHeaderOptions';
import type { Routes } from '@/navigation/route';

export const gallery: Routes = {
  UserGallery: { tabs: ['GalleryNavigator'], screen: () => require('./UserGallery').UserGallery },
  GalleryManagement: {
    tabs: ['GalleryNavigator'],
    screen: () => require('./GalleryManagement').GalleryManagement,
    options: { ...commonHeaderOptions, title: '' },
  },
  GalleryCardsFiltersModal: { as: 'sheet', screen: () => require('./cards/GalleryCardsFilters').GalleryCardsFilters },
};
