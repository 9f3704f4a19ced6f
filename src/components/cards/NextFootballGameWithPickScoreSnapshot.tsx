import { StyleSheet, View } from 'react-native';
import { TeamImage } from '@/components/images/TeamImage';
import { PickScore } from '@/components/players/PickScore';
import { SPACING } from '@/theme/scales';
import type { PickScoreGroup } from '@/theme/pickScores';

interface NextFootballGameWithPickScoreSnapshotProps {
  oppositeTeamLogo?: string;
  pickScore?: PickScoreGroup;
  large?: boolean;
}

/** How good a choice a player is for his next game, and whom he plays. */
export const NextFootballGameWithPickScoreSnapshot = ({
  oppositeTeamLogo,
  pickScore,
  large = false,
}: NextFootballGameWithPickScoreSnapshotProps) => (
  <View style={styles.row}>
    <PickScore dataIsDefined pickScore={pickScore} />
    <TeamImage source={oppositeTeamLogo} length={large ? 24 : 20} />
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, justifyContent: 'center' },
});
