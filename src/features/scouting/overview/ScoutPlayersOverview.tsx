import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { createElement, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScoutPlayersSectionTitle } from '@/components/scouting/ScoutPlayersSectionTitle';
import type { ScoutPageProps } from '@/features/scouting/scoutPage';
import { useFreshPage } from '@/hooks/useFresh';
import { usePage } from '@/hooks/usePage';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { Answer } from '@/kit/lists/Answer';
import { listStyles } from '@/kit/lists/listStyles';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { XSEmptyState } from '@/kit/lists/XSEmptyState';
import { Parts } from '@/kit/SafetyNet';
import { requestOf } from '@/store/answer';
import { updateScoutOverview } from '@/store/scouting/operations';
import {
  selectHasScoutOverviewFailed,
  selectScoutOverviewAnswers,
  selectScoutPlayersPerformers,
  selectScoutPlayersOverviewInitialized,
  selectTrendingPlayersAnswer,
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
  const write = useWrite();
  const watchlists = createElement(usePage('WatchlistsGlimpse'));
  const isInitialized = useAppSelector(selectScoutPlayersOverviewInitialized);
  const hasFailed = useAppSelector(selectHasScoutOverviewFailed);
  const hasTrending = useAppSelector(selectTrendingPlayersGlimpseLength) > 0;
  const trendingAnswer = useAppSelector(selectTrendingPlayersAnswer);
  const hasPerformers = useAppSelector(selectScoutPlayersPerformers).length > 0;
  const answers = useAppSelector(selectScoutOverviewAnswers);
  const page = useRef<ScrollView>(null);
  useScrollToTop(page);
  const update = () => dispatch(updateScoutOverview());
  useFocusEffect(() => void update());
  useFreshPage(update);

  if (!isInitialized)
    return (
      <View style={styles.loading}>
        <SkeletonColumn count={3} height={300} gap={SPACING.l} />
      </View>
    );
  if (hasFailed) return <RequestFailure onRetry={update} />;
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
          <Answer
            to={requestOf(answers.performers, update)}
            isThere={hasPerformers}
            waiting={waiting}
            none={<XSEmptyState text={write('scout.notEnoughData')} />}
          >
            <ScoutPerformersFlatList />
          </Answer>
        </View>
        <View>
          <ScoutPlayersSectionTitle title={capitalize(translate('scout.trendingPlayers'))} />
          <Answer
            to={requestOf(trendingAnswer, update)}
            isThere={hasTrending}
            waiting={waiting}
            none={<XSEmptyState text={write('gallery.overview.noPlayers')} />}
          >
            <TrendingPlayersGlimpseFlatList />
          </Answer>
        </View>
      </Parts>
    </ScrollView>
  );
};

const waiting = <SkeletonColumn count={1} height={300} />;

const styles = StyleSheet.create({
  loading: { paddingTop: SPACING.l },
  content: { gap: SPACING.l },
});
