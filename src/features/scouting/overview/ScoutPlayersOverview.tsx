import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { createElement, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScoutPlayersSectionTitle } from '@/components/scouting/ScoutPlayersSectionTitle';
import type { ScoutPageProps } from '@/features/scouting/scoutPage';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useFeaturePage } from '@/hooks/useFeaturePage';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { ErrorBoundaries } from '@/kit/ErrorBoundary';
import { listStyles } from '@/kit/lists/listStyles';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { RequestResult } from '@/kit/lists/RequestResult';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { toRequestState } from '@/store/requestStatus';
import { updateScoutOverview } from '@/store/scouting/operations';
import {
  selectHasScoutOverviewFailed,
  selectScoutOverviewStatuses,
  selectScoutPlayersPerformers,
  selectScoutPlayersOverviewInitialized,
  selectTrendingPlayersStatus,
  selectTrendingPlayersGlimpseLength,
} from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';
import { ScoutPerformersFlatList } from './ScoutPerformersFlatList';
import { TrendingPlayersGlimpseFlatList } from './TrendingPlayersGlimpseFlatList';

/** First tab of the scout screen, with a preview of watchlists, the gameweek's best players and trending players. */
export const ScoutPlayersOverview = ({ modifyScrollY }: ScoutPageProps) => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const t = useT();
  const watchlistsPreview = createElement(useFeaturePage('WatchlistsGlimpse'));
  const isInitialized = useAppSelector(selectScoutPlayersOverviewInitialized);
  const hasFailed = useAppSelector(selectHasScoutOverviewFailed);
  const hasTrendingPlayers = useAppSelector(selectTrendingPlayersGlimpseLength) > 0;
  const trendingStatus = useAppSelector(selectTrendingPlayersStatus);
  const hasPerformers = useAppSelector(selectScoutPlayersPerformers).length > 0;
  const requestStatuses = useAppSelector(selectScoutOverviewStatuses);
  const scrollViewRef = useRef<ScrollView>(null);
  useScrollToTop(scrollViewRef);
  const updateOverview = () => dispatch(updateScoutOverview());
  useFocusEffect(() => void updateOverview());
  useRefreshWhenStale(updateOverview);

  if (!isInitialized)
    return (
      <View style={styles.loading}>
        <SkeletonColumn count={3} height={300} gap={SPACING.l} />
      </View>
    );
  if (hasFailed) return <RequestErrorMessage onRetry={updateOverview} />;
  return (
    <ScrollView
      ref={scrollViewRef}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => modifyScrollY?.(nativeEvent.contentOffset.y)}
      contentContainerStyle={[listStyles.listContentContainer, styles.content]}
    >
      <ErrorBoundaries>
        {watchlistsPreview}
        <View>
          <ScoutPlayersSectionTitle title={translate('scout.GWPerformers')} />
          <RequestResult
            request={toRequestState(requestStatuses.performers, updateOverview)}
            hasData={hasPerformers}
            loading={sectionSkeleton}
            empty={<XSEmptyState text={t('scout.notEnoughData')} />}
          >
            <ScoutPerformersFlatList />
          </RequestResult>
        </View>
        <View>
          <ScoutPlayersSectionTitle title={capitalize(translate('scout.trendingPlayers'))} />
          <RequestResult
            request={toRequestState(trendingStatus, updateOverview)}
            hasData={hasTrendingPlayers}
            loading={sectionSkeleton}
            empty={<XSEmptyState text={t('gallery.overview.noPlayers')} />}
          >
            <TrendingPlayersGlimpseFlatList />
          </RequestResult>
        </View>
      </ErrorBoundaries>
    </ScrollView>
  );
};

const sectionSkeleton = <SkeletonColumn count={1} height={300} />;

const styles = StyleSheet.create({
  loading: { paddingTop: SPACING.l },
  content: { gap: SPACING.l },
});
