import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { createElement, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScoutPlayersSectionTitle } from '@/components/scouting/ScoutPlayersSectionTitle';
import type { ScoutPageProps } from '@/features/scouting/scoutPage';
import { usePage } from '@/hooks/usePage';
import { useTranslate } from '@/hooks/useTranslate';
import { listStyles } from '@/kit/lists/listStyles';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { Parts } from '@/kit/SafetyNet';
import { updateScoutOverview } from '@/store/scouting/operations';
import {
  selectIsScoutOverviewEmpty,
  selectScoutPlayersOverviewInitialized,
  selectTrendingPlayersGlimpseLength,
} from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';
import { ScoutPerformersFlatList } from './ScoutPerformersFlatList';
import { TrendingPlayersGlimpseFlatList } from './TrendingPlayersGlimpseFlatList';

/** The first page of the scout screen: a glimpse of watchlists, of the gameweek's best, and of whom others look at. */
export const ScoutPlayersOverview = ({ modifyScrollY }: ScoutPageProps) => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const watchlists = createElement(usePage('WatchlistsGlimpse'));
  const isInitialized = useAppSelector(selectScoutPlayersOverviewInitialized);
  const isEmpty = useAppSelector(selectIsScoutOverviewEmpty);
  const hasTrending = useAppSelector(selectTrendingPlayersGlimpseLength) > 0;
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  const update = () => void dispatch(updateScoutOverview());
  useFocusEffect(update);

  if (!isInitialized)
    return (
      <View style={styles.loading}>
        <SkeletonColumn count={3} height={300} gap={SPACING.l} />
      </View>
    );
  if (isEmpty) return <RequestFailure onRetry={update} />;
  return (
    <ScrollView
      ref={page}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => modifyScrollY?.(nativeEvent.contentOffset.y)}
      contentContainerStyle={[listStyles.listContentContainer, styles.content]}
    >
      <Parts>
        {watchlists}
        <View>
          <ScoutPlayersSectionTitle title={translate('scout.GWPerformers')} />
          <ScoutPerformersFlatList />
        </View>
        {hasTrending && (
          <View>
            <ScoutPlayersSectionTitle title={capitalize(translate('scout.trendingPlayers'))} />
            <TrendingPlayersGlimpseFlatList />
          </View>
        )}
      </Parts>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  loading: { paddingTop: SPACING.l },
  content: { gap: SPACING.l },
});
