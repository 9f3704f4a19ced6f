import type { ScreenProps } from '@/navigation/routeParameters';
import { GalleryTabs, type GalleryTab } from './GalleryTabs';

const FINANCIAL_TABS: GalleryTab[] = [
  {
    title: 'gallery.tabs.managerStats',
    screen: () => require('./managerStats/GalleryManagerStats').GalleryManagerStats,
  },
  {
    title: 'gallery.tabs.transaction',
    screen: () => require('./transactions/GalleryTransaction').GalleryTransaction,
  },
];

/** Tabs with a manager's financial stats and transactions. */
export const GalleryFinancial = ({ route }: ScreenProps<'GalleryFinancial'>) => (
  <GalleryTabs id={route.params.id} title="gallery.titles.financial" tabs={FINANCIAL_TABS} />
);
