import { skipToken } from '@reduxjs/toolkit/query/react';
import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import {
  CHART_FOOTER_HEIGHT,
  CHART_HEADER_HEIGHT,
  HEIGHT_WITHOUT_CHART,
  LINEUP_CARD_HEIGHT,
} from '@/features/lineupBuilder/lineupHistorySizes';
import { GAMEWEEKS_DISPLAYED_ON_HISTORICAL_PERFORMANCE_CHART as GAMEWEEK_COUNT } from '@/features/lineupBuilder/lineupSummarySizes';
import { SummaryPage, useCarouselLayout } from '@/features/lineupBuilder/summary/SummaryPage';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectPreviousGameweekForSport } from '@/store/gameweeks/calendarSelectors';
import { useGetLineupHistoricalPerformanceQuery } from '@/store/lineupBuilder/lineupSummaryApi';
import { setHistoricalPerformanceGameweekMax } from '@/store/lineupBuilder/lineupSummarySlice';
import { selectCurrentFootballLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectActiveCarouselIndex } from '@/store/lineupBuilder/summarySelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { WIDTH_WITH_DOUBLE_PADDING, WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { HistoricalPerformance } from './HistoricalPerformance';
import { NoPlayers } from './LineupPerformance';

const HISTORY_PAGE_INDEX = 2;
const MIN_CHART_HEIGHT = 190;

/** Returns the number of the last gameweek in the chart. Defaults to the most recently finished gameweek. */
const useLastChartGameweekNumber = () =>
  useAppSelector(
    (state) =>
      state.lineupSummary.historicalPerformanceGameweekMax ||
      selectPreviousGameweekForSport(state, Sports.VexaloFootball)?.GwNumber,
  );

const useHistoricalPerformanceParams = (gwNumberMax?: number) => {
  const lineup = useAppSelector(selectCurrentFootballLineup);
  if (!lineup?.competitionType || !gwNumberMax) return undefined;
  return {
    cardSlugs: lineup.cards.map((lineupCard) => lineupCard?.card.Slug ?? ''),
    captain: lineup.cards.find((lineupCard) => lineupCard?.captain)?.card.Slug ?? '',
    divisionType: lineup.competitionType,
    gwNumberMin: gwNumberMax - GAMEWEEK_COUNT + 1,
    gwNumberMax,
  };
};

const TITLE_SKELETON_HEIGHT = 30;

/** Loading placeholder with the heights of the chart and the lineup below it. */
const HistoricalPerformanceSkeleton = ({ chartHeight }: { chartHeight: number }) => (
  <View style={styles.column}>
    {[CHART_HEADER_HEIGHT + chartHeight + CHART_FOOTER_HEIGHT, LINEUP_CARD_HEIGHT].map((height, index) => (
      <ThemedView key={index} style={[styles.skeleton, { height }]}>
        <ContainerSkeleton width={WIDTH_WITH_DOUBLE_PADDING} height={TITLE_SKELETON_HEIGHT} />
        <ContainerSkeleton
          width={WIDTH_WITH_DOUBLE_PADDING}
          height={height - TITLE_SKELETON_HEIGHT - SPACING.s - 2 * SPACING.m}
        />
      </ThemedView>
    ))}
  </View>
);

/**
 * Shows how the lineup would have performed in past gameweeks. Its data is fetched when the user scrolls to this page.
 */
export const FootballHistoricalPerformance = () => {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(selectActiveCarouselIndex) === HISTORY_PAGE_INDEX;
  const lastGameweekNumber = useLastChartGameweekNumber();
  const queryParams = useHistoricalPerformanceParams(lastGameweekNumber);
  const { data, currentData, isError, isFetching, refetch } = useGetLineupHistoricalPerformanceQuery(
    (isShown && queryParams) || skipToken,
    { refetchOnMountOrArgChange: true },
  );
  const { lineupCardsContainerHeight } = useCarouselLayout();
  const chartHeight = Math.max(MIN_CHART_HEIGHT, lineupCardsContainerHeight - HEIGHT_WITHOUT_CHART);
  const shiftPeriodBy = (gameweekOffset: number) => () => {
    if (lastGameweekNumber) dispatch(setHistoricalPerformanceGameweekMax(lastGameweekNumber + gameweekOffset));
  };
  const renderContent = () => {
    if (!queryParams) return <NoPlayers />;
    if (isError && !currentData) {
      return (
        <ThemedView style={styles.failure}>
          <RequestErrorMessage onRetry={() => isShown && void refetch()} />
        </ThemedView>
      );
    }
    if (!data) return <HistoricalPerformanceSkeleton chartHeight={chartHeight} />;
    return (
      <HistoricalPerformance
        // Remounts the chart when the period changes, so that the newest gameweek is selected again.
        key={data.performance.at(-1)?.gwNumber}
        chartHeight={chartHeight}
        data={data}
        goBack={data.hasOlder && !isFetching ? shiftPeriodBy(-GAMEWEEK_COUNT) : undefined}
        goForward={data.hasNewer && !isFetching ? shiftPeriodBy(GAMEWEEK_COUNT) : undefined}
      />
    );
  };
  return <SummaryPage>{renderContent()}</SummaryPage>;
};

const styles = StyleSheet.create({
  column: { gap: SPACING.s },
  skeleton: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    gap: SPACING.s,
    paddingVertical: SPACING.m,
    width: WIDTH_WITH_PADDING,
  },
  failure: { borderRadius: BORDER_RADIUS.small, width: WIDTH_WITH_PADDING },
});
