import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createElement, useEffect, useRef, useState, type ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, type TextInput } from 'react-native';
import { ScoutPlayersTabs } from '@/constants/scouting';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import { useFeaturePage } from '@/hooks/useFeaturePage';
import { useReloadOnFilterChange } from '@/hooks/useReloadOnFilterChange';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { lastSearchSelectors } from '@/store/scouting/finderFilters';
import { initializePlayerFinderFilters } from '@/store/scouting/finderOperations';
import {
  discardPlayerFinderTemporaryFilters,
  getPlayersForPlayerFinder,
  refetchPlayersForPlayerFinder,
} from '@/store/scouting/foundPlayers';
import { selectPlayerFinderShowFilteredSearchResults, selectScoutPlayersActiveTab } from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectVexaloId } from '@/store/user/selectors';
import { layout } from '@/theme/sizes';
import { PlayerFinder } from './finder/PlayerFinder';
import { ScoutPlayersOverview } from './overview/ScoutPlayersOverview';
import { TrendingPlayers } from './overview/TrendingPlayers';
import { PlayersRankings } from './rankings/PlayersRankings';
import { SCOUT_PLAYERS_HEADER_HEIGHT } from './scoutingSizes';
import type { ScoutPageProps } from './scoutPage';
import { ScoutPlayersHeader } from './ScoutPlayersHeader';

const createScrollTracker = () => {
  let scrollY = 0;
  return {
    isAtTop: () => scrollY <= 0,
    modifyScrollY: (offset: number) => {
      scrollY = offset;
    },
  };
};

/** Main screen of the scout tab. */
export const ScoutPlayersScreen = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const activeTab = useAppSelector(selectScoutPlayersActiveTab);
  const pageByTab: Partial<Record<ScoutPlayersTabs, ComponentType<ScoutPageProps>>> = {
    [ScoutPlayersTabs.overview]: ScoutPlayersOverview,
    [ScoutPlayersTabs.playerFinder]: PlayerFinder,
    [ScoutPlayersTabs.playerRankings]: PlayersRankings,
    [ScoutPlayersTabs.priceAlerts]: useFeaturePage('PriceAlerts'),
    [ScoutPlayersTabs.trendingPlayers]: TrendingPlayers,
    [ScoutPlayersTabs.watchlists]: useFeaturePage('Watchlists'),
  };
  const activePage = pageByTab[activeTab];

  const userId = useAppSelector(selectVexaloId); // the initial filters depend on the profile, which may load later
  useEffect(() => dispatch(initializePlayerFinderFilters()), [dispatch, userId]);
  // Keeps the player finder's results up to date, even while another tab is shown.
  const isShowingFilteredResults = useAppSelector(selectPlayerFinderShowFilteredSearchResults);
  useReloadOnFilterChange(lastSearchSelectors, () => isShowingFilteredResults && dispatch(getPlayersForPlayerFinder()));
  useRefreshWhenStale(() => {
    dispatch(discardPlayerFinderTemporaryFilters()); // unapplied filters may remain while the filter sheet is closing
    return isShowingFilteredResults ? dispatch(refetchPlayersForPlayerFinder()) : undefined;
  });

  // Tapping the scout tab scrolls the page to its top. If the page is already there, the tap focuses the search input.
  const searchInput = useRef<TextInput>(null);
  const [{ isAtTop, modifyScrollY }] = useState(createScrollTracker);
  useEffect(() => modifyScrollY(0), [modifyScrollY, activeTab]);
  useEffect(
    () =>
      navigation.getParent<NavigationProp<ParamListBase>>()?.addListener('tabPress' as never, () => {
        if (navigation.isFocused() && isAtTop()) searchInput.current?.focus();
      }),
    [isAtTop, navigation],
  );

  // Hides the header in landscape, because the rankings table needs the whole screen. The header stays visible in split
  // screen, where the window is at most as wide as a phone in portrait or half a phone in landscape.
  const { width, height } = useWindowDimensions();
  const isFullScreen = width > Math.max(height, layout.width, 500) && activeTab === ScoutPlayersTabs.playerRankings;
  return (
    <MainContainer>
      <CustomStatusbar />
      {!isFullScreen && <ScoutPlayersHeader searchInputRef={searchInput} />}
      <ListContainer style={!isFullScreen && styles.belowHeader}>
        {activePage && createElement(activePage, { modifyScrollY })}
      </ListContainer>
    </MainContainer>
  );
};

// Uses a margin instead of padding. With padding, the content would begin at the same height as the header, and
// Android's screen reader would read the header last.
const styles = StyleSheet.create({ belowHeader: { marginTop: SCOUT_PLAYERS_HEADER_HEIGHT } });
