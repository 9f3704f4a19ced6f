import { StyleSheet, View } from 'react-native';
import { MATCHDAY_KEYWORD } from '@/constants/gameweeks';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { Label } from '@/kit/text/Label';
import { selectGameweekCenterSelectedGameWeek } from '@/store/gameweeks/gameweekCenterSelectors';
import { useAppSelector } from '@/store/store';
import { fonts, singleLineCropped } from '@/theme/fonts';
import { isVerySmallDevice, SPACING } from '@/theme/sizes';

/**
 * Shows the selected gameweek and its dates, such as "GW 42 3-9 Mar 2025". The names of matchdays are longer, so their
 * dates have a smaller font.
 */
export const GameweekText = () => {
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  const { gameweekText, datesText } = useGetDisplayableGameweekText()(gameweek);
  const isMatchday = !!gameweek?.DisplayName?.includes(MATCHDAY_KEYWORD);
  const labelProps = { colorRef: 'white', size: 'large', ...singleLineCropped } as const;
  return (
    <View style={styles.row}>
      <Label {...labelProps} style={styles.text}>
        {gameweekText}
      </Label>
      <Label {...labelProps} style={[styles.text, isMatchday && styles.smallDates]}>
        {datesText}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.xs },
  text: { flexShrink: 1 },
  smallDates: { fontSize: isVerySmallDevice ? fonts.sizes.xxs : fonts.sizes.xs },
});
