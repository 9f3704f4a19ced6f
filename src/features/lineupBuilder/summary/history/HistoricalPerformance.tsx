import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { CHART_FOOTER_HEIGHT, CHART_HEADER_HEIGHT } from '@/features/lineupBuilder/lineupHistorySizes';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPercentOrDash } from '@/i18n/displayValues';
import { IconButton } from '@/kit/buttons/IconButton';
import { isVerticalDrag } from '@/kit/lists/drags';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedTouchableOpacity } from '@/kit/themed/ThemedTouchableOpacity';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { HistoricalPerformanceEntryRecord, LineupHistoricalPerformanceRecord } from '@/records/lineupHistory';
import { MAIN_CONTAINER_PADDING, WIDTH_WITH_PADDING, BORDER_RADIUS, HIT_SLOP_PLUS_TEN, SPACING } from '@/theme/sizes';
import { countRewards, countThresholds } from '@/utils/lineupHistory';
import { HistoricalPerformanceChart } from './HistoricalPerformanceChart';
import { LineupPerformance, NoPlayers } from './LineupPerformance';

interface ChartHeaderProps {
  /**
   * `goBack` shows older gameweeks, and `goForward` newer ones. Each is `undefined` if there are no such gameweeks, or
   * while gameweeks are loading.
   */
  goBack?: () => void;
  goForward?: () => void;
}

const ChartHeader = ({ goBack, goForward }: ChartHeaderProps) => {
  const t = useT();
  const push = useNavigationPush();
  return (
    <ThemedView backgroundColorRef="transparent" borderColorRef="surfaceContainerHigh" style={styles.header}>
      <View style={styles.group}>
        <Label size="large" colorRef="primary">
          {t('lineupBuilder.summary.historicalPerformance')}
        </Label>
        <IconButton small neutral icon="Info" onPress={() => push('LineupHistoryLegend')} />
      </View>
      <View style={styles.group}>
        <IconButton neutral icon="ArrowBack" label={t('app.previousPeriod')} disabled={!goBack} onPress={goBack} />
        <Divider colorRef="surfaceContainerHigh" height={SPACING.l} style={styles.rule} />
        <IconButton neutral icon="ArrowForward" label={t('app.nextPeriod')} disabled={!goForward} onPress={goForward} />
      </View>
    </ThemedView>
  );
};

const CountWithPercentage = ({ text, count, total }: { text: string; count: number; total: number }) => (
  <Label size="small" colorRef="onSurfaceVariant">
    {text.toUpperCase()}
    <Label size="small">
      {` ${count}/${total} (${displayPercentOrDash(String(Math.round((count * 100) / total)))})`}
    </Label>
  </Label>
);

interface ChartFooterProps {
  performance: readonly HistoricalPerformanceEntryRecord[];
  selected: HistoricalPerformanceEntryRecord;
}

const ChartFooter = ({ performance, selected }: ChartFooterProps) => {
  const translate = useTranslate();
  const t = useT();
  const push = useNavigationPush();
  const { length: gameweekCount } = performance;
  const hasThreshold = performance.some(({ bountyThreshold }) => !!bountyThreshold && bountyThreshold > 0);
  return (
    <View style={styles.footer}>
      {hasThreshold && (
        <CountWithPercentage
          text={translate('lineupBuilder.summary.threshold')}
          count={countThresholds(performance)}
          total={gameweekCount}
        />
      )}
      <CountWithPercentage
        text={translate('lineupBuilder.summary.rewards')}
        count={countRewards(performance)}
        total={gameweekCount}
      />
      <ThemedTouchableOpacity
        role="button"
        hitSlop={HIT_SLOP_PLUS_TEN}
        backgroundColorRef="transparent"
        onPress={() =>
          push('LineupHistoryTierDetails', { gameweekSelected: selected.gwNumber, lineupPerformance: selected })
        }
      >
        <Label colorRef="primary">{t('lineupBuilder.summary.tierDetails')}</Label>
      </ThemedTouchableOpacity>
    </View>
  );
};

interface HistoricalPerformanceProps extends ChartHeaderProps {
  chartHeight: number;
  data: LineupHistoricalPerformanceRecord;
}

/** Chart of past gameweeks, with the details of the selected one. The newest is selected by default. */
export const HistoricalPerformance = ({
  chartHeight,
  data: { performance },
  ...headerProps
}: HistoricalPerformanceProps) => {
  const [gameweekSelected, setGameweekSelected] = useState<number>();
  const selectedPerformance = performance.find(({ gwNumber }) => gwNumber === gameweekSelected) ?? performance.at(-1);
  return (
    <ScrollView bounces={false} onMoveShouldSetResponderCapture={isVerticalDrag} showsVerticalScrollIndicator={false}>
      <View style={styles.column}>
        <ThemedView style={styles.chart}>
          <ChartHeader {...headerProps} />
          {selectedPerformance && (
            <>
              <HistoricalPerformanceChart
                chartHeight={chartHeight}
                performance={performance}
                gameweekSelected={selectedPerformance.gwNumber}
                setGameweekSelected={setGameweekSelected}
              />
              <ChartFooter performance={performance} selected={selectedPerformance} />
            </>
          )}
        </ThemedView>
        {selectedPerformance ? <LineupPerformance performance={selectedPerformance} /> : <NoPlayers />}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  column: { gap: SPACING.s, width: WIDTH_WITH_PADDING },
  chart: { borderRadius: BORDER_RADIUS.small, overflow: 'hidden' },
  header: {
    alignItems: 'center',
    borderBottomWidth: 1,
    flexDirection: 'row',
    height: CHART_HEADER_HEIGHT,
    justifyContent: 'space-between',
    paddingLeft: MAIN_CONTAINER_PADDING,
    paddingRight: SPACING.s,
  },
  group: { alignItems: 'center', flexDirection: 'row' },
  rule: { marginHorizontal: SPACING.xxxs },
  footer: {
    alignItems: 'center',
    flexDirection: 'row',
    height: CHART_FOOTER_HEIGHT,
    justifyContent: 'space-evenly',
  },
});
