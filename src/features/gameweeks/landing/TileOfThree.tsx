import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body } from '@/kit/text/Body';
import { singleLineCropped } from '@/theme/fonts';
import { WIDTH_WITH_DOUBLE_PADDING, SPACING } from '@/theme/sizes';
import { ItemSkeleton } from './ItemSkeleton';
import { LandingTile, type LandingTileProps } from './LandingTile';
import { TileRule } from './TileRule';

/** Of one of the three. */
export const CELL_WIDTH = (WIDTH_WITH_DOUBLE_PADDING - 2 * SPACING.s) / 3;
export const CELL_HEIGHT = 130;

interface TileOfThreeProps extends LandingTileProps {
  subtitle: string;
  /** Its beginning is enough; else it takes the lines that it needs. */
  isSubtitleCropped?: boolean;
  /** Nothing is there to show yet. */
  isWaiting: boolean;
  /** Each as wide as `CELL_WIDTH`. */
  children: ReactNode;
}

/** A tile that shows the first three of its page side by side. */
export const TileOfThree = ({ subtitle, isSubtitleCropped, isWaiting, children, ...tile }: TileOfThreeProps) => (
  <LandingTile {...tile}>
    <Body
      size="small"
      colorRef="onSurfaceVariant"
      style={styles.subtitle}
      {...(isSubtitleCropped && singleLineCropped)}
    >
      {subtitle}
    </Body>
    <TileRule />
    <View style={styles.cells}>
      {isWaiting ? [0, 1, 2].map((i) => <ItemSkeleton key={i} height={CELL_HEIGHT} width={CELL_WIDTH} />) : children}
    </View>
  </LandingTile>
);

const styles = StyleSheet.create({
  subtitle: { marginTop: SPACING.s },
  cells: { flexDirection: 'row', justifyContent: 'space-between' },
});
