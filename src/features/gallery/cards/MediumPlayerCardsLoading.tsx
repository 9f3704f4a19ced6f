import { StyleSheet, View } from 'react-native';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { WIDTH_WITH_PADDING } from '@/theme/layout';
import { MEDIUM_PLAYER_CARD_HEIGHT, MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT } from './cardSizes';

/** Stands in for cards that are on their way. */
export const MediumPlayerCardsLoading = () => (
  <View style={styles.column}>
    {Array.from({ length: 4 }, (_, index) => (
      <ContainerSkeleton key={index} height={MEDIUM_PLAYER_CARD_HEIGHT} width={WIDTH_WITH_PADDING} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: MEDIUM_PLAYER_CARD_SEPARATOR_HEIGHT },
});
