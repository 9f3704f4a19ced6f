import { commonHeaderOptions } from '@/kit/commonHeaderOptions';
import type { Routes } from '@/navigation/route';

export const gallery: Routes = {
  UserGallery: { tabs: ['GalleryNavigator'], screen: () => require('./UserGallery').UserGallery },
  GalleryManagement: {
    tabs: ['GalleryNavigator'],
    screen: () => require('./GalleryManagement').GalleryManagement,
    options: { ...commonHeaderOptions, title: '' },
  },
  MyCollections: {
    tabs: ['GalleryNavigator'],
    screen: () => require('./collections/MyCollections').MyCollections,
  },
  CollectionPage: {
    tabs: ['GalleryNavigator'],
    screen: () => require('./collections/CollectionPage').CollectionPage,
  },
  CollectionsFilters: { as: 'sheet', screen: () => require('./collections/CollectionsFilters').CollectionsFilters },
  CollectionsSortOrder: {
    as: 'sheet',
    screen: () => require('./collections/CollectionOrders').CollectionsSortOrderModal,
  },
  CollectionCardsSortOrder: {
    as: 'sheet',
    screen: () => require('./collections/CollectionOrders').CollectionCardsSortOrder,
  },
  CollectionCardsPositionsFilter: {
    as: 'sheet',
    screen: () => require('./collections/CollectionOrders').CollectionCardsPositionsFilter,
  },
  GalleryCardsFiltersModal: { as: 'sheet', screen: () => require('./cards/GalleryCardsFilters').GalleryCardsFilters },
};
