import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FOOTBALL_SCORING_MATRIX_2022 } from '@/constants/footballScoring';
import type { FootballInGameStats } from '@/constants/gameStatistics';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballPlayerGameStatsRecord, FootballPlayerStatsByGameRecord } from '@/records/games';
import { singleLine } from '@/theme/fonts';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { isFootballPlayerStatsByGame } from '@/utils/footballStats';
import {
  getStatsCategories,
  getDetailedStatsPoints,
  getInitialCategory,
  getTotalFootballCategoryScore,
  STATS_CATEGORIES,
} from './detailedStats';
import { DETAILED_STATS_LINE_HEIGHT, getPointsColorRef, HeaderStatLine, MainStatLine } from './statLines';

interface DetailedStatsProps {
  stats: FootballPlayerGameStatsRecord;
  position: string;
}

/** Breakdown of a player's score. Renders `null` for players who weren't in the squad or stayed on the bench. */
export const DetailedScoring = ({ playerStats }: { playerStats: FootballPlayerStatsByGameRecord }) => {
  const { position, stats, onBench, wasOnBench } = playerStats;
  if (!isFootballPlayerStatsByGame(playerStats) || onBench || wasOnBench || !stats?.OnGameSheet) return null;
  // The `key` resets the selected category when the position changes, because the categories depend on the position.
  return <DetailedStats key={position} stats={stats} position={position} />;
};

const DetailedStats = ({ stats, position }: DetailedStatsProps) => {
  const translate = useTranslate();
  const t = useT();
  const [category, setCategory] = useState(getInitialCategory(position));
  const categoryStats = STATS_CATEGORIES[category];
  return (
    <View style={styles.block}>
      <SegmentedButton
        data={getStatsCategories(position).map((value) => ({
          value,
          name: t(`playerStatsModal.stats.${value}`),
        }))}
        selectedItem={category}
        onPressItem={setCategory}
      />
      <ThemedView style={styles.table}>
        <MainStatLine
          name={`total ${translate(`playerStatsModal.stats.${category}`)}`}
          value={getTotalFootballCategoryScore(FOOTBALL_SCORING_MATRIX_2022, stats, position, categoryStats)}
        />
        <HeaderStatLine />
        {categoryStats.map((stat) => (
          <DetailedStatLine key={stat} stat={stat} stats={stats} position={position} />
        ))}
      </ThemedView>
    </View>
  );
};

const DetailedStatLine = ({ stat, stats, position }: DetailedStatsProps & { stat: FootballInGameStats }) => {
  const t = useT();
  const localizeNumber = useLocalizeNumber();
  const count = stats[stat] ?? 0;
  const points = getDetailedStatsPoints(stat, position, count, FOOTBALL_SCORING_MATRIX_2022);
  return (
    <ThemedView borderColorRef="outlineVariant" style={styles.line}>
      <Label colorRef="onSurfaceVariant">{localizeNumber(count, 1)}</Label>
      <Body size="small" {...singleLine} style={styles.name}>
        {t(`playerStatsModal.detailedStats.${stat}`, { count })}
      </Body>
      <Label colorRef={getPointsColorRef(points)}>{localizeNumber(points, 1)}</Label>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  block: { gap: SPACING.m },
  table: { borderRadius: BORDER_RADIUS.large, overflow: 'hidden' },
  line: {
    alignItems: 'center',
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: SPACING.s,
    height: DETAILED_STATS_LINE_HEIGHT,
    paddingHorizontal: SPACING.m,
  },
  name: { flex: 1, textAlign: 'center' },
});
