import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LANDING_PAGE_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { useFrameLater } from '@/hooks/useFrameLater';
import { useTranslate } from '@/hooks/useTranslate';
import { RefreshControlCustom } from '@/kit/lists/RefreshControlCustom';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { StandardPageInnerContainer } from '@/kit/lists/StandardPageInnerContainer';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectIsCalendarLoading } from '@/store/gameweeks/calendarSelectors';
import { selectCurrentGameweek } from '@/store/gameweeks/gameweekCenterSelectors';
import {
  selectCurrentGameweekLandingPageHasData,
  selectLandingPageIsLoading,
  selectLandingPageIsRefreshing,
  selectLandingPageTiles,
  selectLandingPageTilesLastUpdated,
} from '@/store/gameweeks/landingPageSelectors';
import { selectRefreshTimestamp } from '@/store/gameweeks/landingPageSelectors';
import { useAppSelector } from '@/store/store';
import { GameweekTitle } from './GameweekTitle';
import { landingPageColumn } from './landingPageColumn';
import { LandingPageLoadingSkeleton } from './LandingPageLoadingSkeleton';
import { LANDING_PAGE_TILES } from './landingPageTiles';
import { NewGameweekCenterHeader } from './NewGameweekCenterHeader';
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
            contentContainerStyle={landingPageColumn}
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
  return kinds.slice(0, isWhole ? kinds.length : FIRST_TILES).map((kind) => {
    const Tile = Object.hasOwn(LANDING_PAGE_TILES, kind)
      ? LANDING_PAGE_TILES[kind as keyof typeof LANDING_PAGE_TILES]
      : undefined;
    return Tile && <Tile key={kind} />;
  });
};

const styles = StyleSheet.create({ page: { flex: 1 } });
