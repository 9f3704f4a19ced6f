import { StyleSheet, View } from 'react-native';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

export interface LineupResultProps {
  lineupPoints?: number;
  rank?: number;
  rankColorRef: ColorRef;
  separatorColorRef: ColorRef;
  /** Whether the lineup is on the podium. Its points then have the same color as its rank. */
  isPodium?: boolean;
}

/** A lineup's rank and points, such as "4th | 54.25 pts". */
export const LineupResult = ({
  lineupPoints,
  rank,
  rankColorRef,
  separatorColorRef,
  isPodium = false,
}: LineupResultProps) => {
  const localizeNumber = useLocalizeNumber();
  const addOrdinalSuffix = useWithOrdinalSuffix();
  return (
    <View style={styles.row}>
      {rank != null && (
        <>
          <Label size="large" colorRef={rankColorRef}>
            {addOrdinalSuffix(rank)}
          </Label>
          <Divider colorRef={separatorColorRef} height={SPACING.m} style={styles.separator} />
        </>
      )}
      <Label size="large" colorRef={isPodium ? rankColorRef : 'onSurface'}>
        {`${localizeNumber(lineupPoints ?? 0, 2)} pts`}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  separator: { marginHorizontal: SPACING.s },
});
