import { StyleSheet, View } from 'react-native';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { WIDTH_WITH_PADDING } from '@/theme/layout';
import { ItemSkeleton } from './landing/ItemSkeleton';
import { landingPageColumn } from './landingPageColumn';

const TITLE_HEIGHT = 26;
const TILE_HEIGHTS = [122, 330, 100];

/** While the first tiles of a gameweek load. */
export const LandingPageLoadingSkeleton = () => (
  <View style={landingPageColumn}>
    <View style={styles.title}>
      <TextSkeleton height={TITLE_HEIGHT} maxWidth={160} />
      <TextSkeleton height={TITLE_HEIGHT} maxWidth={80} />
    </View>
    {TILE_HEIGHTS.map((height) => (
      <ItemSkeleton key={height} height={height} width={WIDTH_WITH_PADDING} />
    ))}
  </View>
);

const styles = StyleSheet.create({ title: { flexDirection: 'row', justifyContent: 'space-between' } });
