import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Rank } from '@/components/managers/Rank';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { singleLineCropped } from '@/theme/fonts';
import { AVATAR_DIAMETER } from '@/theme/playerSizes';
import { MAIN_CONTAINER_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface WinnerBlockProps {
  rank?: number;
  winner: string;
  /** Values shown at the right end of the first line. */
  figures: ReactNode;
  children: ReactNode;
}

/** A manager's rewards, below their rank and name. */
export const WinnerBlock = ({ rank, winner, figures, children }: WinnerBlockProps) => (
  <ThemedView backgroundColorRef="surfaceContainer" style={styles.block}>
    <View style={styles.line}>
      <View style={styles.rank}>{!!rank && <Rank rank={rank} />}</View>
      <Label size="large" style={styles.winner} {...singleLineCropped}>
        {winner}
      </Label>
      <View style={styles.figures}>{figures}</View>
    </View>
    {children}
  </ThemedView>
);

const styles = StyleSheet.create({
  block: {
    borderRadius: BORDER_RADIUS.small,
    gap: SPACING.s,
    marginHorizontal: MAIN_CONTAINER_PADDING,
    padding: SPACING.m,
  },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, minHeight: 24 },
  // As wide as the players' pictures below, so that the names line up.
  rank: { alignItems: 'center', minWidth: AVATAR_DIAMETER },
  winner: { flex: 1 },
  figures: { flexDirection: 'row' },
});
