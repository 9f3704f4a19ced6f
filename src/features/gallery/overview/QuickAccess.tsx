import { ScrollView, StyleSheet } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import type { IconName } from '@/theme/icons/iconNames';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

export const QUICK_ACCESS_ITEM_SIZE = 130;

interface QuickAccessTileProps {
  route: 'GamingStatistics' | 'GalleryManagement' | 'MyCollections' | 'GalleryFinancial';
  icon: IconName;
  title: TextKey;
}
const QUICK_ACCESS_TILES: QuickAccessTileProps[] = [
  { route: 'GamingStatistics', icon: 'Equalizer', title: 'gallery.titles.gamingStats' },
  { route: 'GalleryManagement', icon: 'PlayerCards', title: 'gallery.titles.galleryManagement' },
  { route: 'MyCollections', icon: 'Shield', title: 'gallery.titles.myCollections' },
  { route: 'GalleryFinancial', icon: 'SwapHoriz', title: 'gallery.titles.financial' },
];

const QuickAccessTile = ({ id, route, icon, title }: QuickAccessTileProps & { id: string }) => {
  const t = useT();
  const push = useNavigationPush();
  return (
    <ThemedTouchableOpacity role="button" onPress={() => push(route, { id })} style={styles.tile}>
      <Icon name={icon} />
      <Label size="large">{t(title)}</Label>
    </ThemedTouchableOpacity>
  );
};

/** Tiles that link to the sections of the gallery. */
export const QuickAccess = ({ id }: { id: string }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
    {QUICK_ACCESS_TILES.map((tile) => (
      <QuickAccessTile key={tile.route} id={id} {...tile} />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: { gap: SPACING.s, paddingHorizontal: MAIN_CONTAINER_PADDING },
  tile: {
    borderRadius: BORDER_RADIUS.small,
    height: QUICK_ACCESS_ITEM_SIZE,
    justifyContent: 'space-between',
    padding: SPACING.m,
    width: QUICK_ACCESS_ITEM_SIZE,
  },
});
