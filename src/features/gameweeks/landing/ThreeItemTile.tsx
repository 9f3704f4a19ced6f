import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { RequestResult, type RequestState } from '@/kit/lists/RequestResult';
import { Body } from '@/kit/text/Body';
import { singleLineCropped } from '@/theme/fonts';
import { WIDTH_WITH_DOUBLE_PADDING, SPACING } from '@/theme/sizes';
import { ItemSkeleton } from './ItemSkeleton';
import { LandingTile, type LandingTileProps } from './LandingTile';
import { TileDivider } from './TileDivider';

/** Width at which three cells fit side by side. */
export const CELL_WIDTH = (WIDTH_WITH_DOUBLE_PADDING - 2 * SPACING.s) / 3;
export const CELL_HEIGHT = 130;
/** Height of a two-line subtitle. */
const SUBTITLE_HEIGHT = 30;

interface ThreeItemTileProps extends Omit<LandingTileProps, 'children'> {
  /** `undefined` while parts of the text are missing. If the request is pending, a skeleton is shown instead. */
  subtitle?: string;
  /** Crops the subtitle to a single line. */
  isSubtitleCropped?: boolean;
  request: RequestState<unknown>;
  /** Elements that are `CELL_WIDTH` wide. */
  cells: readonly ReactElement[];
  /** Replaces the whole tile if the request has succeeded without any results. */
  emptyState: ReactElement;
}

/** Landing page tile that previews the linked page with up to three items side by side. */
export const ThreeItemTile = ({
  subtitle,
  isSubtitleCropped,
  request,
  cells,
  emptyState,
  ...tileProps
}: ThreeItemTileProps) => {
  if (!cells.length && !request.isFetching && !request.isError) return emptyState;
  return (
    <LandingTile {...tileProps}>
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
        request.isFetching && (
          <View style={styles.subtitle}>
            <ItemSkeleton height={SUBTITLE_HEIGHT} width={WIDTH_WITH_DOUBLE_PADDING} />
          </View>
        )
      )}
      <TileDivider />
      <View style={styles.cells}>
        <RequestResult small request={request} hasData={cells.length > 0} loading={cellSkeletons}>
          {cells}
        </RequestResult>
      </View>
    </LandingTile>
  );
};

const cellSkeletons = [0, 1, 2].map((index) => <ItemSkeleton key={index} height={CELL_HEIGHT} width={CELL_WIDTH} />);

const styles = StyleSheet.create({
  subtitle: { marginTop: SPACING.s },
  cells: { flexDirection: 'row', justifyContent: 'space-between' },
});
