import type { Routes } from '@/navigation/route';

export const gallery: Routes = {
  UserGallery: { tabs: ['GalleryNavigator'], screen: () => require('./UserGallery').UserGallery },
};
