import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LOCKED_IMAGE_OPACITY } from '@/features/lineupBuilder/lineupSummarySizes';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectCardIsLocked } from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';
import { BORDER_RADIUS } from '@/theme/sizes';

/** Darkens the picture of a locked card. Every new suggestion contains the locked cards. */
export const CardImageShade = ({ cardId, children }: { cardId: string; children: ReactNode }) => {
  const isLocked = useAppSelector((state) => selectCardIsLocked(state, cardId));
  return (
    <View>
      {children}
      {isLocked && <ThemedView backgroundColorRef="black" style={styles.shade} />}
    </View>
  );
};

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, borderRadius: BORDER_RADIUS.small, opacity: LOCKED_IMAGE_OPACITY },
});
