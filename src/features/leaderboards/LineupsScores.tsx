import { StyleSheet, View } from 'react-native';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface LineupsScoresProps {
  /** The lineups whose scores are shown. `null` leaves a gap in the row. */
  lineups: readonly ({ score: number } | null)[];
  /** Index of the highlighted lineup, or -1 for none. */
  indexSelected: number;
}

/** Scores of several lineups, side by side. */
export const LineupsScores = ({ lineups, indexSelected }: LineupsScoresProps) => {
  const localizeNumber = useLocalizeNumber();
  return (
    <View style={styles.row}>
      {lineups.map((lineup, index) =>
        lineup ? (
          <ThemedView
            key={index}
            backgroundColorRef={
              index === indexSelected
                ? 'containersSurfaceTransparentInverseSurfaceFocusActive'
                : 'transparentInverseSurfaceLow'
            }
            style={styles.score}
          >
            <Label size="small">{localizeNumber(lineup.score, 1, 1)}</Label>
          </ThemedView>
        ) : (
          <View key={index} style={styles.score} />
        ),
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: SPACING.s, width: '100%' },
  score: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.halfCircle,
    height: 20,
    justifyContent: 'center',
    width: 37,
  },
});
