import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { SPACING } from '@/theme/scales';

/** Why a player has no timeline; nothing for one who plays. */
export const PlayerNoMomentum = ({ playerStats }: { playerStats: FootballPlayerStatsByGameRecord }) => {
  const write = useWrite();
  const { scoringTimeLine, stats, outOfGameSheet, wasOut, wasOnBench } = playerStats;
  const isOut = outOfGameSheet || wasOut;
  const cameOn = stats?.Started || stats?.subbedOnAt;
  if (scoringTimeLine?.length || (!isOut && cameOn)) return null;
  const reason = isOut ? 'outOfSquad' : wasOnBench ? 'wasOnBench' : 'bench';
  return (
    <View style={styles.column}>
      <Icon name={isOut ? 'Out' : 'Bench'} colorRef="onSurfaceVariant" />
      <Body size="small" colorRef="onSurfaceVariant" style={styles.text}>
        {write(`playerStatsModal.status.${reason}`)}
      </Body>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.m, paddingHorizontal: SPACING.m },
  text: { textAlign: 'center' },
});
