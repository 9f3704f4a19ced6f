import { StyleSheet, View } from 'react-native';
import { ScoreDifference } from '@/components/players/ScoreDifference';
import { TimeDifference } from '@/components/players/TimeDifference';
import { SPACING } from '@/theme/sizes';

interface BasketballNextGamesDiffsProps {
  avgScore: number;
  projectedScore: number;
  // Average and projected playing time, in minutes.
  avgTime: number;
  projectTime: number;
}

/** How a basketball player's projected score and playing time differ from their averages. */
export const BasketballNextGamesDiffs = ({
  avgScore,
  projectedScore,
  avgTime,
  projectTime,
}: BasketballNextGamesDiffsProps) => (
  <View style={styles.box}>
    <ScoreDifference difference={projectedScore - avgScore} />
    <TimeDifference timeDifference={projectTime - avgTime} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', flex: 0.5, gap: SPACING.s, height: '100%', justifyContent: 'center' },
});
