import { StyleSheet, View } from 'react-native';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { WIDTH_WITH_PADDING } from '@/theme/layout';
import { WATCHLISTS_CARD_HEIGHT, WATCHLISTS_SEPARATOR_HEIGHT } from './watchlistSizes';

export const WatchlistsLoading = () => (
  <View style={styles.column}>
    {Array.from({ length: 6 }, (_, i) => (
      <ContainerSkeleton key={i} width={WIDTH_WITH_PADDING} height={WATCHLISTS_CARD_HEIGHT} />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: WATCHLISTS_SEPARATOR_HEIGHT } });
