import { StyleSheet, View } from 'react-native';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING } from '@/theme/layout';
import { LIVE_TRANSACTION_CARD_HEIGHT, MARKET_PAGE_SEPARATOR_HEIGHT } from '@/theme/marketSizes';

/** Stands in for cards that are on their way. */
export const TransactionCardsLoading = () => (
  <View style={styles.column}>
    {Array.from({ length: 5 }, (_, index) => (
      <ContainerSkeleton key={index} height={LIVE_TRANSACTION_CARD_HEIGHT} width={WIDTH_WITH_PADDING} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { gap: MARKET_PAGE_SEPARATOR_HEIGHT, paddingHorizontal: MAIN_CONTAINER_PADDING },
});
