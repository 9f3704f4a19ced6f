import type { ScreenProps } from '@/navigation/routeParameters';
import { GalleryTabs, type GalleryTab } from './GalleryTabs';

// The names of their titles are crossed.
const TABS: GalleryTab[] = [
  { title: 'gallery.tabs.stats', screen: () => require('./gamingUtility/GalleryGamingUtility').GalleryGamingUtility },
  { title: 'gallery.tabs.utility', screen: () => require('./gamingStats/GalleryGamingStats').GalleryGamingStats },
];

/** What the manager's lineups have won, and how much each of his cards has served him. */
export const GamingStatistics = ({ route }: ScreenProps<'GamingStatistics'>) => (
  <GalleryTabs id={route.params.id} title="gallery.titles.gamingStats" tabs={TABS} initial="gallery.tabs.utility" />
);
