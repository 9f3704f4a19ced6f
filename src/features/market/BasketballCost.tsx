import { StyleSheet, View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { PlayedTimeAverage } from '@/components/players/PlayedTimeAverage';
import { SPACING } from '@/theme/sizes';

interface BasketballCostProps {
  cost: number;
  /** Average minutes per game. */
  minutesPlayed: number;
}

/** A basketball player's cost in a lineup and average playing time. */
export const BasketballCost = ({ cost, minutesPlayed }: BasketballCostProps) => (
  <View style={styles.box}>
    <Cost cost={cost} />
    <PlayedTimeAverage minutesPlayed={minutesPlayed} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', flex: 1, gap: SPACING.xxs, height: '100%', justifyContent: 'center' },
});
