import type { ScreenProps } from '@/navigation/routeParameters';
import { GalleryTabs, type GalleryTab } from './GalleryTabs';

const MANAGEMENT_TABS: GalleryTab[] = [
  { title: 'gallery.tabs.cards', screen: () => require('./cards/GalleryCards').GalleryCards },
  {
    title: 'gallery.tabs.roasterPrice',
    screen: () => require('./rosterPrice/GalleryRoasterPrice').GalleryRoasterPrice,
  },
  { title: 'gallery.tabs.onSale', screen: () => require('./onSale/GalleryOnSale').GalleryOnSale },
  { title: 'gallery.tabs.injuries', screen: () => require('./injuries/GalleryInjuries').GalleryInjuries },
];

/** Tabs with a manager's cards, their prices, the cards on sale, and the unavailable players. */
export const GalleryManagement = ({ route }: ScreenProps<'GalleryManagement'>) => (
  <GalleryTabs id={route.params.id} title="gallery.titles.galleryManagement" tabs={MANAGEMENT_TABS} />
);
