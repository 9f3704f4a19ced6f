import { StyleSheet } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { DivisionChangeRecord } from '@/records/results';
import { SMALL_ICON_WIDTH } from '@/theme/iconSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { getDivisionMove } from '@/utils/divisions';

export interface LineupDivisionChangeProps {
  divisionChange: DivisionChangeRecord | null;
  divisionNumber: string;
  rank?: number;
}

const MOVES = {
  promotion: { icon: 'DoubleArrowUp', colorRef: 'qualityScaleExcellentOnSurfaceContainer', step: -1 },
  relegation: { icon: 'DoubleArrowDown', colorRef: 'qualityScaleTerribleOnSurfaceContainer', step: 1 },
} as const;

/** Says to which division a lineup goes; nothing where it stays. */
export const LineupDivisionChange = ({ divisionChange, divisionNumber, rank }: LineupDivisionChangeProps) => {
  const write = useWrite();
  const move = getDivisionMove(divisionChange, rank);
  if (!move) return null;
  const { icon, colorRef, step } = MOVES[move];
  return (
    <ThemedView backgroundColorRef="transparentInverseSurfaceLow" style={styles.strip}>
      <Icon name={icon} colorRef={colorRef} width={SMALL_ICON_WIDTH} />
      <Label size="small" colorRef={colorRef}>
        {`${write(`gwCenter.lineups.${move}`)} ${Number(divisionNumber) + step}`}
      </Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: SPACING.xxs,
    height: 24,
    justifyContent: 'center',
    width: '100%',
  },
});
