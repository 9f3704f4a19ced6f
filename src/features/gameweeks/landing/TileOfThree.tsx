import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Answer, type Asked } from '@/kit/lists/Answer';
import { Body } from '@/kit/text/Body';
import { singleLineCropped } from '@/theme/fonts';
import { WIDTH_WITH_DOUBLE_PADDING, SPACING } from '@/theme/sizes';
import { ItemSkeleton } from './ItemSkeleton';
import { LandingTile, type LandingTileProps } from './LandingTile';
import { TileRule } from './TileRule';

/** Of one of the three. */
export const CELL_WIDTH = (WIDTH_WITH_DOUBLE_PADDING - 2 * SPACING.s) / 3;
export const CELL_HEIGHT = 130;
/** Of two lines. */
const SUBTITLE_HEIGHT = 30;

interface TileOfThreeProps extends Omit<LandingTileProps, 'children'> {
  /** None while it cannot be written in full: until the answer has come, its lines are kept free. */
  subtitle?: string;
  /** Its beginning is enough; else it takes the lines that it needs. */
  isSubtitleCropped?: boolean;
  to: Asked<unknown>;
  /** Each as wide as `CELL_WIDTH`. */
  cells: readonly ReactElement[];
  /** In place of the whole tile when there are none. */
  none: ReactElement;
}

/** A tile that shows the first three of its page side by side. */
export const TileOfThree = ({ subtitle, isSubtitleCropped, to, cells, none, ...tile }: TileOfThreeProps) => {
  if (!cells.length && !to.isFetching && !to.isError) return none;
  return (
    <LandingTile {...tile}>
      {subtitle ? (
        <Body
          size="small"
          colorRef="onSurfaceVariant"
          style={styles.subtitle}
          {...(isSubtitleCropped && singleLineCropped)}
        >
          {subtitle}
        </Body>
      ) : (
        to.isFetching && (
          <View style={styles.subtitle}>
            <ItemSkeleton height={SUBTITLE_HEIGHT} width={WIDTH_WITH_DOUBLE_PADDING} />
          </View>
        )
      )}
      <TileRule />
      <View style={styles.cells}>
        <Answer small to={to} isThere={cells.length > 0} waiting={waiting}>
          {cells}
        </Answer>
      </View>
    </LandingTile>
  );
};

const waiting = [0, 1, 2].map((i) => <ItemSkeleton key={i} height={CELL_HEIGHT} width={CELL_WIDTH} />);

const styles = StyleSheet.create({
  subtitle: { marginTop: SPACING.s },
  cells: { flexDirection: 'row', justifyContent: 'space-between' },
});
