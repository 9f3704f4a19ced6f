import { StyleSheet, View } from 'react-native';
import { Label } from '@/kit/text/Label';
import type { RewardCountsByTier } from '@/records/managerStats';

const REWARD_TIERS = [3, 2, 1, 0] as const;

/** Number of cards that the manager has won in each reward tier. */
export const GamingStatsRewardsTiers = ({ rewardsTiers }: { rewardsTiers: RewardCountsByTier }) => (
  <View style={styles.row}>
    {REWARD_TIERS.map((tier) => (
      <View key={tier} collapsable={false} style={styles.tier}>
        <Label size="small" colorRef="onSurfaceVariant">{`Tier ${tier}`}</Label>
        <Label size="small">{rewardsTiers[`tier${tier}`] ?? 0}</Label>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
  tier: { alignItems: 'center', justifyContent: 'space-evenly' },
});
