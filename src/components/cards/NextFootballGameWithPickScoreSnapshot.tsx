import { StyleSheet, View } from 'react-native';
import { PickScore } from '@/components/players/PickScore';
import { TeamImage } from '@/kit/images/TeamImage';
import type { PickScoreGroup } from '@/theme/pickScores';
import { SPACING } from '@/theme/scales';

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
