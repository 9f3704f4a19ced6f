import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GameweekHeader } from '@/components/gameweeks/GameweekHeader';
import { LANDING_PAGE_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { useFrameDelayedValue } from '@/hooks/useFrameDelayedValue';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { ErrorBoundary } from '@/kit/ErrorBoundary';
import { listStyles } from '@/kit/lists/listStyles';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { Body } from '@/kit/text/Body';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectIsCalendarLoading } from '@/store/gameweeks/calendarSelectors';
import {
  selectCurrentGameweek,
  selectCurrentGameweekNumber,
  selectGameweekCenterSelectedGameWeek,
  selectNextGameweekNumber,
  selectPreviousGameweekNumber,
  selectGameweekCenterSelectedGameweekLabelTitle,
} from '@/store/gameweeks/gameweekCenterSelectors';
import { refetchLandingPage } from '@/store/gameweeks/landingPageOperations';
import {
  selectCurrentGameweekLandingPageHasData,
  selectLandingPageIsLoading,
  selectLandingPageIsRefreshing,
  selectLandingPageTiles,
  selectLandingPageTilesLastUpdated,
  selectRefreshTimestamp,
} from '@/store/gameweeks/landingPageSelectors';
import { selectGameweekByOffset } from '@/store/gameweeks/selection';
import { useAppSelector, useAppDispatch } from '@/store/store';
import { WIDTH_WITH_PADDING, SPACING } from '@/theme/sizes';
import { ItemSkeleton } from './landing/ItemSkeleton';
import { landingPageContentStyle } from './landingPageContentStyle';
import { LANDING_PAGE_TILES } from './landingPageTiles';
import { useLandingPagePrompts } from './useLandingPagePrompts';
import { useLandingPageRefresh } from './useLandingPageRefresh';

/**
 * The app's landing page for football. Its tiles summarize the selected gameweek and link to pages with more details.
 */
export const FootballLandingPage = () => {
  const translate = useTranslate();
  const { onPullToRefresh, hasFetched } = useLandingPageRefresh();
  useLandingPagePrompts();
  const hasData = useAppSelector(selectCurrentGameweekLandingPageHasData);
  const tileKinds = useAppSelector(selectLandingPageTiles);
  const isLoading = useAppSelector(selectLandingPageIsLoading);
  const isRefreshing = useAppSelector(selectLandingPageIsRefreshing);
  const isCalendarLoading = useAppSelector(selectIsCalendarLoading);
  const hasCurrentGameweek = useAppSelector((state) => selectCurrentGameweek(state) !== undefined);
  const shouldShowSkeleton = hasCurrentGameweek
    ? !hasData && !isRefreshing && (isLoading || !hasFetched)
    : isCalendarLoading;
  const scrollRef = useRef<ScrollView>(null);
  useScrollToTop(scrollRef);
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <NewGameweekCenterHeader />
      <StandardPageInnerContainer>
        {shouldShowSkeleton ? (
          <LandingPageLoadingSkeleton />
        ) : (
          <ScrollView
            ref={scrollRef}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[listStyles.pullable, landingPageContentStyle]}
            refreshControl={
              <RefreshControlCustom
                refreshing={isRefreshing}
                onRefresh={onPullToRefresh}
                refreshThresholdMs={LANDING_PAGE_PULL_TO_REFRESH_COOLDOWN}
                refreshTimestampSelector={selectRefreshTimestamp}
                timestampSelector={selectLandingPageTilesLastUpdated}
              />
            }
          >
            <GameweekTitle />
            {hasData && tileKinds.length ? (
              <LandingTiles kinds={tileKinds} />
            ) : (
              <SmallEmptyState icon="whistle" text={translate('app.pageFailed')} />
            )}
          </ScrollView>
        )}
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

/** Number of tiles that may be visible before the user scrolls. */
const INITIAL_TILE_COUNT = 3;

/** Renders the initially visible tiles first, and the others one frame later. */
const LandingTiles = ({ kinds }: { kinds: readonly string[] }) => {
  const shouldRenderAll = useFrameDelayedValue(true, false);
  const dispatch = useAppDispatch();
  return kinds.slice(0, shouldRenderAll ? kinds.length : INITIAL_TILE_COUNT).map((kind) => {
    const Tile = Object.hasOwn(LANDING_PAGE_TILES, kind)
      ? LANDING_PAGE_TILES[kind as keyof typeof LANDING_PAGE_TILES]
      : undefined;
    return (
      Tile && (
        <ErrorBoundary key={kind} small refetch={() => dispatch(refetchLandingPage())}>
          <Tile />
        </ErrorBoundary>
      )
    );
  });
};

/** Header of the football landing page. */
const NewGameweekCenterHeader = () => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  return (
    <GameweekHeader
      selectedGameweekSelector={selectGameweekCenterSelectedGameWeek}
      currentGameweekNumberSelector={selectCurrentGameweekNumber}
      nextGameweekNumberSelector={selectNextGameweekNumber}
      previousGameweekNumberSelector={selectPreviousGameweekNumber}
      openBottomSheet={() => push('GameweekCenterGameweek')}
      onStep={(offset) => dispatch(selectGameweekByOffset(offset))}
    />
  );
};

const TITLE_SKELETON_HEIGHT = 26;
const TILE_SKELETON_HEIGHTS = [122, 330, 100];

const LandingPageLoadingSkeleton = () => (
  <View style={landingPageContentStyle}>
    <View style={styles.title}>
      <TextSkeleton height={TITLE_SKELETON_HEIGHT} maxWidth={160} />
      <TextSkeleton height={TITLE_SKELETON_HEIGHT} maxWidth={80} />
    </View>
    {TILE_SKELETON_HEIGHTS.map((height) => (
      <ItemSkeleton key={height} height={height} width={WIDTH_WITH_PADDING} />
    ))}
  </View>
);

/** Shows a title, such as "Live gameweek", and the gameweek's dates. */
const GameweekTitle = () => {
  const getGameweekTexts = useGetDisplayableGameweekText();
  const title = useAppSelector(selectGameweekCenterSelectedGameweekLabelTitle);
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  return (
    gameweek && (
      <View style={styles.row}>
        <Title size="large" role="heading" style={styles.gameweekTitle}>
          {title}
        </Title>
        <Body colorRef="onSurfaceVariant">{getGameweekTexts(gameweek).datesText}</Body>
      </View>
    )
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  title: { flexDirection: 'row', justifyContent: 'space-between' },
  row: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, justifyContent: 'space-between' },
  gameweekTitle: { flexShrink: 1 },
});
