import { skipToken } from '@reduxjs/toolkit/query/react';
import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import {
  CHART_FOOTER_HEIGHT,
  CHART_HEADER_HEIGHT,
  HEIGHT_WITHOUT_CHART,
  LINEUP_CARD_HEIGHT,
} from '@/features/lineupBuilder/lineupHistorySizes';
import { GAMEWEEKS_DISPLAYED_ON_HISTORICAL_PERFORMANCE_CHART as LENGTH } from '@/features/lineupBuilder/lineupSummarySizes';
import { SummaryPage, useCarouselLayout } from '@/features/lineupBuilder/summary/SummaryPage';
import { ContainerSkeleton } from '@/kit/lists/ContainerSkeleton';
import { RequestFailure } from '@/kit/lists/RequestFailure';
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

/** Its place in the carousel. */
const PAGE = 2;
const LOWEST_CHART = 190;

/** The last gameweek that the chart shows: the one that ended last, until the manager goes back. */
const useLastGameweek = () =>
  useAppSelector(
    (state) =>
      state.lineupSummary.historicalPerformanceGameweekMax ||
      selectPreviousGameweekForSport(state, Sports.VexaloFootball)?.GwNumber,
  );

const useQuestion = (gwNumberMax?: number) => {
  const lineup = useAppSelector(selectCurrentFootballLineup);
  if (!lineup?.competitionType || !gwNumberMax) return undefined;
  return {
    cardSlugs: lineup.cards.map((entry) => entry?.card.Slug ?? ''),
    captain: lineup.cards.find((entry) => entry?.captain)?.card.Slug ?? '',
    divisionType: lineup.competitionType,
    gwNumberMin: gwNumberMax - LENGTH + 1,
    gwNumberMax,
  };
};

const TITLE_HEIGHT = 30;

/** As tall as the chart and the lineup will be. */
const HistoricalPerformanceSkeleton = ({ chartHeight }: { chartHeight: number }) => (
  <View style={styles.column}>
    {[CHART_HEADER_HEIGHT + chartHeight + CHART_FOOTER_HEIGHT, LINEUP_CARD_HEIGHT].map((height, place) => (
      <ThemedView key={place} style={[styles.skeleton, { height }]}>
        <ContainerSkeleton width={WIDTH_WITH_DOUBLE_PADDING} height={TITLE_HEIGHT} />
        <ContainerSkeleton
          width={WIDTH_WITH_DOUBLE_PADDING}
          height={height - TITLE_HEIGHT - SPACING.s - 2 * SPACING.m}
        />
      </ThemedView>
    ))}
  </View>
);

/** How the lineup would have done in past gameweeks. The server works it out when the manager comes here. */
export const FootballHistoricalPerformance = () => {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(selectActiveCarouselIndex) === PAGE;
  const last = useLastGameweek();
  const question = useQuestion(last);
  const { data, isError, isFetching, refetch } = useGetLineupHistoricalPerformanceQuery(
    (isShown && question) || skipToken,
    { refetchOnMountOrArgChange: true },
  );
  const { lineupCardsContainerHeight } = useCarouselLayout();
  const chartHeight = Math.max(LOWEST_CHART, lineupCardsContainerHeight - HEIGHT_WITHOUT_CHART);
  const move = (gameweeks: number) => () => {
    if (last) dispatch(setHistoricalPerformanceGameweekMax(last + gameweeks));
  };
  const content = () => {
    if (!question) return <NoPlayers />;
    if (isError) {
      return (
        <ThemedView style={styles.failure}>
          <RequestFailure onRetry={() => isShown && void refetch()} />
        </ThemedView>
      );
    }
    if (!data) return <HistoricalPerformanceSkeleton chartHeight={chartHeight} />;
    return (
      <HistoricalPerformance
        // Other gameweeks begin with their newest one.
        key={data.performance.at(-1)?.gwNumber}
        chartHeight={chartHeight}
        data={data}
        goBack={data.hasOlder && !isFetching ? move(-LENGTH) : undefined}
        goOn={data.hasNewer && !isFetching ? move(LENGTH) : undefined}
      />
    );
  };
  return <SummaryPage>{content()}</SummaryPage>;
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
