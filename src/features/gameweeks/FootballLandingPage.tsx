import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GameweekHeader } from '@/components/gameweeks/GameweekHeader';
import { LANDING_PAGE_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { useFrameLater } from '@/hooks/useFrameLater';
import { useGetDisplayableGameweekText } from '@/hooks/useGetDisplayableGameweekText';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { listStyles } from '@/kit/lists/listStyles';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { TextSkeleton } from '@/kit/lists/TextSkeleton';
import { SafetyNet } from '@/kit/SafetyNet';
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
import { askLandingPageAnew } from '@/store/gameweeks/landingPageOperations';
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
import { landingPageColumn } from './landingPageColumn';
import { LANDING_PAGE_TILES } from './landingPageTiles';
import { useLandingPagePrompts } from './useLandingPagePrompts';
import { useLandingPageRefresh } from './useLandingPageRefresh';

/** What the app opens on: the selected football gameweek in tiles, each of which leads to a page of its own. */
export const FootballLandingPage = () => {
  const translate = useTranslate();
  const { pull, isChecked } = useLandingPageRefresh();
  useLandingPagePrompts();
  const hasPage = useAppSelector(selectCurrentGameweekLandingPageHasData);
  const tiles = useAppSelector(selectLandingPageTiles);
  const isLoading = useAppSelector(selectLandingPageIsLoading);
  const isRefreshing = useAppSelector(selectLandingPageIsRefreshing);
  const isCalendarLoading = useAppSelector(selectIsCalendarLoading);
  const hasCalendar = useAppSelector((state) => selectCurrentGameweek(state) !== undefined);
  const isWaiting = hasCalendar ? !hasPage && !isRefreshing && (isLoading || !isChecked) : isCalendarLoading;
  const scroll = useRef<ScrollView>(null);
  useScrollToTop(scroll);
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.page}>
      <NewGameweekCenterHeader />
      <StandardPageInnerContainer>
        {isWaiting ? (
          <LandingPageLoadingSkeleton />
        ) : (
          <ScrollView
            ref={scroll}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[listStyles.pullable, landingPageColumn]}
            refreshControl={
              <RefreshControlCustom
                refreshing={isRefreshing}
                onRefresh={pull}
                refreshThresholdMs={LANDING_PAGE_PULL_TO_REFRESH_COOLDOWN}
                refreshTimestampSelector={selectRefreshTimestamp}
                timestampSelector={selectLandingPageTilesLastUpdated}
              />
            }
          >
            <GameweekTitle />
            {hasPage && tiles.length ? (
              <Tiles kinds={tiles} />
            ) : (
              <SmallEmptyState icon="whistle" text={translate('app.pageFailed')} />
            )}
          </ScrollView>
        )}
      </StandardPageInnerContainer>
    </ThemedView>
  );
};

/** As many as can be in view at first. */
const FIRST_TILES = 3;

/** Those in view are drawn first, and the others a frame later. */
const Tiles = ({ kinds }: { kinds: readonly string[] }) => {
  const isWhole = useFrameLater(true, false);
  const dispatch = useAppDispatch();
  return kinds.slice(0, isWhole ? kinds.length : FIRST_TILES).map((kind) => {
    const Tile = Object.hasOwn(LANDING_PAGE_TILES, kind)
      ? LANDING_PAGE_TILES[kind as keyof typeof LANDING_PAGE_TILES]
      : undefined;
    return (
      Tile && (
        <SafetyNet key={kind} small askAnew={() => dispatch(askLandingPageAnew())}>
          <Tile />
        </SafetyNet>
      )
    );
  });
};

/** Above football's landing page. */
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
      step={(offset) => dispatch(selectGameweekByOffset(offset))}
    />
  );
};

const TITLE_HEIGHT = 26;
const TILE_HEIGHTS = [122, 330, 100];

/** While the first tiles of a gameweek load. */
const LandingPageLoadingSkeleton = () => (
  <View style={landingPageColumn}>
    <View style={styles.title}>
      <TextSkeleton height={TITLE_HEIGHT} maxWidth={160} />
      <TextSkeleton height={TITLE_HEIGHT} maxWidth={80} />
    </View>
    {TILE_HEIGHTS.map((height) => (
      <ItemSkeleton key={height} height={height} width={WIDTH_WITH_PADDING} />
    ))}
  </View>
);

/** "Live gameweek", and its dates. */
const GameweekTitle = () => {
  const getText = useGetDisplayableGameweekText();
  const title = useAppSelector(selectGameweekCenterSelectedGameweekLabelTitle);
  const gameweek = useAppSelector(selectGameweekCenterSelectedGameWeek);
  return (
    gameweek && (
      <View style={styles.row}>
        <Title size="large" role="heading" style={styles.gameweekTitle}>
          {title}
        </Title>
        <Body colorRef="onSurfaceVariant">{getText(gameweek).datesText}</Body>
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
