import { StyleSheet, View } from 'react-native';
import { TotalScoreCircle } from '@/components/players/TotalScoreCircle';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { AmericanPlayerLineupRecord } from '@/records/games';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';

interface LineupsContainerProps {
  lineups: readonly AmericanPlayerLineupRecord[];
  /** The player's score, `undefined` until their game starts. */
  score?: number;
}

/** The user's lineups that include the player, without duplicates. */
export const LineupsContainer = ({ lineups, score }: LineupsContainerProps) => {
  const translate = useTranslate();
  const lineupIds = lineups.map(({ lineup }) => lineup.lineupId);
  const uniqueLineups = lineups.filter(({ lineup }, index) => lineupIds.indexOf(lineup.lineupId) === index);
  return uniqueLineups.length ? (
    <ThemedView style={styles.lineups}>
      <Label role="heading" colorRef="onSurfaceVariant" style={styles.title}>
        {translate('playerStatsModal.alignedIn').toUpperCase()}
      </Label>
      {uniqueLineups.map((playerLineup) => (
        <BaseballLineupInStatsModal key={playerLineup.lineup.lineupId} lineup={playerLineup} score={score} />
      ))}
    </ThemedView>
  ) : null;
};

const BaseballLineupInStatsModal = ({
  lineup: playerLineup,
  score,
}: {
  lineup: AmericanPlayerLineupRecord;
  score?: number;
}) => {
  const localizeNumber = useLocalizeNumber();
  const addOrdinalSuffix = useWithOrdinalSuffix();
  const { lineup, competition, lineup_player } = playerLineup;
  const winsReward = !!lineup.rank && lineup.rank < (competition?.paidRankLimit ?? 0);
  return (
    <View style={styles.lineup}>
      <Title size="small" colorRef={winsReward ? 'success' : 'primary'} {...singleLine} style={styles.rank}>
        {lineup.rank ? addOrdinalSuffix(lineup.rank) : '-'}
      </Title>
      <Divider height={23} />
      <View style={styles.name}>
        <Label {...singleLine}>{competition?.displayName}</Label>
        <Label colorRef="primary">{`${localizeNumber(Number(lineup.score) || 0, 2)} pts`}</Label>
      </View>
      {score !== undefined && (
        <TotalScoreCircle length={32} score={score * (lineup_player?.power ?? 1)} sport={Sports.VexaloBaseball} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  lineups: { borderRadius: BORDER_RADIUS.large, padding: SPACING.m },
  title: { textAlign: 'center' },
  lineup: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m, height: 72 },
  rank: { width: 56 },
  name: { flex: 1, gap: SPACING.xxs },
});
