import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Body } from '@/kit/text/Body';
import type { FootballPlayerStatsByGameRecord } from '@/records/games';
import { SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';

/** Why a player has no timeline; nothing for one who plays. */
export const PlayerNoMomentum = ({ playerStats }: { playerStats: FootballPlayerStatsByGameRecord }) => {
  const translate = useTranslate();
  const { scoringTimeLine, stats, outOfGameSheet, wasOut, wasOnBench } = playerStats;
  const isOut = outOfGameSheet || wasOut;
  const cameOn = stats?.Started || stats?.subbedOnAt;
  if (scoringTimeLine?.length || (!isOut && cameOn)) return null;
  const reason = isOut ? 'outOfSquad' : wasOnBench ? 'wasOnBench' : 'bench';
  return (
    <View style={styles.column}>
      <Icon name={isOut ? 'Out' : 'Bench'} colorRef="onSurfaceVariant" />
      <Body size="small" colorRef="onSurfaceVariant" style={styles.text}>
        {upperFirst(translate(`playerStatsModal.status.${reason}`))}
      </Body>
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: SPACING.m, paddingHorizontal: SPACING.m },
  text: { textAlign: 'center' },
});
