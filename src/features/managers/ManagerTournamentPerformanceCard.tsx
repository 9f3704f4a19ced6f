import { StyleSheet, View } from 'react-native';
import { ManagerName } from '@/components/managers/ManagerName';
import { RankAndAvatar } from '@/components/managers/RankAndAvatar';
import type { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { useWithOrdinalSuffix } from '@/hooks/useWithOrdinalSuffix';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballLineup, ManagerInTournamentRecord } from '@/records/results';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';
import { FootballTournamentLineupCards } from './FootballTournamentLineupCards';

interface ManagerTournamentPerformanceCardProps {
  manager: ManagerInTournamentRecord;
  sport: Sports;
}

/** One shape for the lineups of both sports; none where the manager has not taken part. */
const getFigures = ({ lineup }: ManagerInTournamentRecord) => {
  const figures = lineup?.lineup;
  if (!figures) return undefined;
  if ('lineupId' in figures) {
    return figures.lineupId ? { rank: figures.rank, score: figures.score ?? 0, powerLeft: 0 } : undefined;
  }
  const { LineupId, Rank, Score = 0, PowerLeft = 0 } = figures;
  return LineupId ? { rank: Rank, score: Number(Score), powerLeft: Number(PowerLeft) } : undefined;
};

/** How a manager of the watchlist does in one tournament. */
export const ManagerTournamentPerformanceCard = ({ manager: entry, sport }: ManagerTournamentPerformanceCardProps) => {
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  const withOrdinalSuffix = useWithOrdinalSuffix();
  const { manager, rank = 0 } = entry;
  const figures = getFigures(entry);
  if (!manager) return null;
  return (
    <ThemedView backgroundColorRef="surfaceContainer" style={styles.card}>
      <View style={styles.top}>
        <RankAndAvatar rank={rank} pictureUrl={manager.PictureUrl} slug={manager.Slug} nickname={manager.Nickname} />
        <View style={styles.name}>
          <ManagerName name={manager.Nickname} slug={manager.Slug} sport={sport} />
          {!!figures?.rank && <Label colorRef="onSurfaceVariant">{withOrdinalSuffix(figures.rank)}</Label>}
        </View>
        {figures ? (
          <View style={styles.points}>
            <Label size="large">{`${localizeNumber(figures.score, 2)} pts`}</Label>
            {figures.powerLeft > 0 && (
              <Label colorRef="onSurfaceVariant">
                {`${localizeNumber(figures.powerLeft, 2, 2)}x ${translate('gwCenter.lineups.left')}`}
              </Label>
            )}
          </View>
        ) : (
          <Label colorRef="onSurfaceVariant" style={styles.none}>
            {upperFirst(translate('gwCenter.managers.noLineupForTournament'))}
          </Label>
        )}
      </View>
      {figures && entry.lineup && 'LineupId' in entry.lineup.lineup && (
        <FootballTournamentLineupCards lineup={entry.lineup as FootballLineup} />
      )}
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: BORDER_RADIUS.small, paddingHorizontal: SPACING.m },
  top: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, height: 63 },
  name: { alignItems: 'flex-start', flex: 1 },
  points: { alignItems: 'flex-end' },
  none: { textAlign: 'right' },
});
