import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPlayerStatsSport, selectVX5ScoreDetailedStats } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { WIDTH_WITH_DOUBLE_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import type { ColorRef } from '@/theme/themeColors';

const BAR_AREA_HEIGHT = 64;
/** A count must fit in. */
const LEAST_HEIGHT = 24;
const EMPTY_HEIGHT = 2;
const BAR_WIDTH = (WIDTH_WITH_DOUBLE_PADDING - 11 * SPACING.xxxs) / 12;

/** How good the scores of each bar are. The first bar is for none, and so is what comes after the last. */
const QUALITIES = {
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
const qualityOf = (index: number, sport: Sports) => QUALITIES[sport as keyof typeof QUALITIES]?.[index] || undefined;

export const getBarColorRef = (index: number, sport: Sports): ColorRef => {
  const quality = qualityOf(index, sport);
  return quality ? `qualityScale${quality}QualityContainerBrightFixed` : 'surfaceContainerHighest';
};
export const getBarTextColorRef = (index: number, sport: Sports): ColorRef => {
  const quality = qualityOf(index, sport);
  return quality ? `qualityScale${quality}OnBrightQualityContainer` : 'onSurfaceVariant';
};

const getHeight = (count: number, maxValue: number) => {
  if (count <= 0) return EMPTY_HEIGHT;
  return count === 1 ? LEAST_HEIGHT : Math.max(LEAST_HEIGHT, (count * BAR_AREA_HEIGHT) / maxValue);
};

interface ScoreBarProps {
  data: { label: string; count: number };
  /** Of all bars. */
  maxValue: number;
  index: number;
  sport: Sports;
}

export const ScoreBar = ({ data: { label: given, count }, maxValue, index, sport }: ScoreBarProps) => {
  const label = given === '-0' ? '<0' : given;
  return (
    <View accessible role="img" aria-label={`${label}: ${count}`} style={styles.column}>
      <View style={styles.area}>
        <ThemedView
          backgroundColorRef={getBarColorRef(index, sport)}
          style={[styles.bar, { height: getHeight(count, maxValue) }]}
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

/** How many games brought a player which scores. */
export const ScoresBarChart = ({ routeId }: { routeId: string }) => {
  const write = useWrite();
  const scores = useAppSelector((state) => selectVX5ScoreDetailedStats(state, routeId));
  const sport = useAppSelector((state) => selectPlayerStatsSport(state, routeId));
  if (!scores?.stats || !scores.score_chart) return null;
  const maxValue = Math.max(1, ...scores.score_chart.map(({ count }) => count));
  return (
    <ThemedView style={styles.card}>
      <Title size="small">{write('playerPage.scoreBreakdown')}</Title>
      <View style={styles.bars}>
        {scores.score_chart.map((band, index) => (
          <ScoreBar key={band.label} data={band} maxValue={maxValue} index={index} sport={sport} />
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
