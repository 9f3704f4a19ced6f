import { StyleSheet } from 'react-native';
import {
  DETAILED_STATS_LINE_HEIGHT,
  getPointsColorRef,
  HeaderStatLine,
  MainStatLine,
} from '@/features/games/playerStats/statLines';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BaseballStatsRecord } from '@/records/baseballGames';
import type { BasketballStatsRecord } from '@/records/basketballGames';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import {
  BASEBALL_BATTING_DETAILED_STATS,
  BASEBALL_PITCHING_DETAILED_STATS,
  BASKETBALL_DETAILED_STATS,
  getBaseballScoringLine,
  getBasketballScoringLine,
  getBasketballTotal,
  type ScoringLine,
} from './scoringLines';

interface DetailedStatsProps {
  name: string;
  total: number;
  lines: readonly ScoringLine[];
}
/** Breakdown of a score, one row per stat. */
const DetailedStats = ({ name, total, lines }: DetailedStatsProps) => (
  <ThemedView style={styles.table}>
    <MainStatLine name={name.toUpperCase()} value={total} />
    <HeaderStatLine />
    {lines.map((line) => (
      <DetailedStatLine key={line.name} {...line} />
    ))}
  </ThemedView>
);

const DetailedStatLine = ({ name, count, points }: ScoringLine) => {
  const t = useT();
  const localizeNumber = useLocalizeNumber();
  return (
    <ThemedView borderColorRef="outlineVariant" style={styles.line}>
      <Label colorRef="onSurfaceVariant" style={styles.figure}>
        {localizeNumber(count, 1)}
      </Label>
      <Body size="small" {...singleLine} style={styles.name}>
        {t(name, { count })}
      </Body>
      <Label colorRef={points === 0 ? 'onSurface' : getPointsColorRef(points)} style={[styles.figure, styles.points]}>
        {localizeNumber(points, 1)}
      </Label>
    </ThemedView>
  );
};

export const BasketballDetailedStats = ({ playerStats }: { playerStats: BasketballStatsRecord }) => (
  <DetailedStats
    name="total"
    total={getBasketballTotal(playerStats)}
    lines={BASKETBALL_DETAILED_STATS.map((stat) => getBasketballScoringLine(playerStats, stat))}
  />
);

interface BaseballDetailedStatsProps {
  isPlayerBatting: boolean;
  playerStats: BaseballStatsRecord;
}
export const BaseballDetailedStats = ({ isPlayerBatting, playerStats }: BaseballDetailedStatsProps) => {
  const translate = useTranslate();
  const stats = isPlayerBatting ? BASEBALL_BATTING_DETAILED_STATS : BASEBALL_PITCHING_DETAILED_STATS;
  return (
    <DetailedStats
      name={translate(`playerStatsModal.baseball.${isPlayerBatting ? 'batting' : 'pitching'}`)}
      total={playerStats.Score ?? 0}
      lines={stats.map((stat) => getBaseballScoringLine(playerStats, stat))}
    />
  );
};

const styles = StyleSheet.create({
  table: { borderRadius: BORDER_RADIUS.large, overflow: 'hidden' },
  line: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    height: DETAILED_STATS_LINE_HEIGHT,
    paddingHorizontal: SPACING.m,
  },
  figure: { width: 44 },
  name: { flex: 1, textAlign: 'center' },
  points: { textAlign: 'right' },
});
