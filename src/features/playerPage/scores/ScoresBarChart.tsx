import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPlayerStatsSport, selectVX5ScoreDetailedStats } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { WIDTH_WITH_DOUBLE_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

const BAR_AREA_HEIGHT = 64;
/** Leaves room for the count inside the bar. */
const MIN_BAR_HEIGHT = 24;
const EMPTY_BAR_HEIGHT = 2;
const BAR_WIDTH = (WIDTH_WITH_DOUBLE_PADDING - 11 * SPACING.xxxs) / 12;

/**
 * Quality of the scores in each bar, which determines the bar's color. The first bar has none, because it counts the
 * games that the player missed.
 */
const BAR_QUALITIES = {
  [Sports.VexaloFootball]: [
    '',
    'Terrible',
    'Terrible',
    'VeryBad',
    'Bad',
    'AverageBad',
    'AverageGood',
    'Good',
    'Good',
    'VeryGood',
    'VeryGood',
  ],
  [Sports.VexaloBasketball]: [
    '',
    'Terrible',
    'Bad',
    'AverageGood',
    'Good',
    'Good',
    'VeryGood',
    'VeryGood',
    'Excellent',
    'Excellent',
    'Excellent',
  ],
  [Sports.VexaloBaseball]: [
    '',
    'Terrible',
    'Bad',
    'AverageGood',
    'Good',
    'VeryGood',
    'VeryGood',
    'Excellent',
    'Excellent',
    'Excellent',
    'Excellent',
  ],
} as const;
const getBarQuality = (index: number, sport: Sports) =>
  BAR_QUALITIES[sport as keyof typeof BAR_QUALITIES]?.[index] || undefined;

export const getBarColorRef = (index: number, sport: Sports): ColorRef => {
  const quality = getBarQuality(index, sport);
  return quality ? `qualityScale${quality}QualityContainerBrightFixed` : 'surfaceContainerHighest';
};
export const getBarTextColorRef = (index: number, sport: Sports): ColorRef => {
  const quality = getBarQuality(index, sport);
  return quality ? `qualityScale${quality}OnBrightQualityContainer` : 'onSurfaceVariant';
};

const getBarHeight = (count: number, maxValue: number) => {
  if (count <= 0) return EMPTY_BAR_HEIGHT;
  return count === 1 ? MIN_BAR_HEIGHT : Math.max(MIN_BAR_HEIGHT, (count * BAR_AREA_HEIGHT) / maxValue);
};

interface ScoreBarProps {
  data: { label: string; count: number };
  /** The highest count of all bars. */
  maxValue: number;
  index: number;
  sport: Sports;
}

export const ScoreBar = ({ data: { label: rawLabel, count }, maxValue, index, sport }: ScoreBarProps) => {
  const label = rawLabel === '-0' ? '<0' : rawLabel;
  return (
    <View accessible role="img" aria-label={`${label}: ${count}`} style={styles.column}>
      <View style={styles.area}>
        <ThemedView
          backgroundColorRef={getBarColorRef(index, sport)}
          style={[styles.bar, { height: getBarHeight(count, maxValue) }]}
        >
          {count > 0 && (
            <Label size="small" colorRef={getBarTextColorRef(index, sport)}>
              {count}
            </Label>
          )}
        </ThemedView>
      </View>
      <Label size="extraSmall" colorRef="onSurfaceVariant">
        {label}
      </Label>
    </View>
  );
};

/** Bar chart of the number of games in each score range. */
export const ScoresBarChart = ({ routeId }: { routeId: string }) => {
  const t = useT();
  const detailedStats = useAppSelector((state) => selectVX5ScoreDetailedStats(state, routeId));
  const sport = useAppSelector((state) => selectPlayerStatsSport(state, routeId));
  if (!detailedStats?.stats || !detailedStats.score_chart) return null;
  const maxValue = Math.max(1, ...detailedStats.score_chart.map(({ count }) => count));
  return (
    <ThemedView style={styles.card}>
      <Title size="small">{t('playerPage.scoreBreakdown')}</Title>
      <View style={styles.bars}>
        {detailedStats.score_chart.map((bar, index) => (
          <ScoreBar key={bar.label} data={bar} maxValue={maxValue} index={index} sport={sport} />
        ))}
      </View>
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', borderRadius: BORDER_RADIUS.large, gap: SPACING.s, padding: SPACING.m },
  bars: { flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
  column: { alignItems: 'center', gap: SPACING.xs, width: BAR_WIDTH },
  area: { height: BAR_AREA_HEIGHT, justifyContent: 'flex-end', width: '100%' },
  bar: {
    alignItems: 'center',
    borderTopLeftRadius: BORDER_RADIUS.halfCircle,
    borderTopRightRadius: BORDER_RADIUS.halfCircle,
    justifyContent: 'flex-end',
    paddingBottom: SPACING.xxxs,
    width: '100%',
  },
});
