import { StyleSheet, View } from 'react-native';
import { Cost } from '@/components/players/Cost';
import { PlayedTimeAverage } from '@/components/players/PlayedTimeAverage';
import { SPACING } from '@/theme/sizes';

interface BasketballCostProps {
  cost: number;
  /** In a game. */
  minutesPlayed: number;
}

/** What a basketball player costs in a lineup, and how long he plays. */
export const BasketballCost = ({ cost, minutesPlayed }: BasketballCostProps) => (
  <View style={styles.box}>
    <Cost cost={cost} />
    <PlayedTimeAverage minutesPlayed={minutesPlayed} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', flex: 1, gap: SPACING.xxs, height: '100%', justifyContent: 'center' },
});
