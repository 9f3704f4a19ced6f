import type { ScreenProps } from '@/navigation/routeParameters';
import { GalleryTabs, type GalleryTab } from './GalleryTabs';

// The keys of the titles are misleading: `stats` is translated as "Cards utility", and `utility` as "Rewards".
const GAMING_TABS: GalleryTab[] = [
  { title: 'gallery.tabs.stats', screen: () => require('./gamingUtility/GalleryGamingUtility').GalleryGamingUtility },
  { title: 'gallery.tabs.utility', screen: () => require('./gamingStats/GalleryGamingStats').GalleryGamingStats },
];

/** Tabs with the rewards of a manager's lineups, and with the utility of each card. */
export const GamingStatistics = ({ route }: ScreenProps<'GamingStatistics'>) => (
  <GalleryTabs
    id={route.params.id}
    title="gallery.titles.gamingStats"
    tabs={GAMING_TABS}
    initial="gallery.tabs.utility"
  />
);
