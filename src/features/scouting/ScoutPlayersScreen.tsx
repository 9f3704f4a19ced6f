import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { createElement, useEffect, useRef, useState, type ComponentType } from 'react';
import { StyleSheet, useWindowDimensions, type TextInput } from 'react-native';
import { ScoutPlayersTabs } from '@/constants/scouting';
import { useFiltersInForce } from '@/hooks/useFiltersInForce';
import { useFreshPage } from '@/hooks/useFresh';
import { usePage } from '@/hooks/usePage';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import { ListContainer } from '@/kit/lists/ListContainer';
import { MainContainer } from '@/kit/lists/MainContainer';
import { searchedFilters } from '@/store/scouting/finderFilters';
import { initializePlayerFinderFilters } from '@/store/scouting/finderOperations';
import {
  discardPlayerFinderTemporaryFilters,
  getPlayersForPlayerFinder,
  refetchPlayersForPlayerFinder,
} from '@/store/scouting/foundPlayers';
import { selectPlayerFinderShowFilteredSearchResults, selectScoutPlayersActiveTab } from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { layout } from '@/theme/sizes';
import { PlayerFinder } from './finder/PlayerFinder';
import { ScoutPlayersOverview } from './overview/ScoutPlayersOverview';
import { TrendingPlayers } from './overview/TrendingPlayers';
import { PlayersRankings } from './rankings/PlayersRankings';
import { SCOUT_PLAYERS_HEADER_HEIGHT } from './scoutingSizes';
import type { ScoutPageProps } from './scoutPage';
import { ScoutPlayersHeader } from './ScoutPlayersHeader';

const followScroll = () => {
  let scrollY = 0;
  return {
    isAtTop: () => scrollY <= 0,
    modifyScrollY: (offset: number) => {
      scrollY = offset;
    },
  };
};

/** The home of the scout tab. */
export const ScoutPlayersScreen = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const tab = useAppSelector(selectScoutPlayersActiveTab);
  const pages: Partial<Record<ScoutPlayersTabs, ComponentType<ScoutPageProps>>> = {
    [ScoutPlayersTabs.overview]: ScoutPlayersOverview,
    [ScoutPlayersTabs.playerFinder]: PlayerFinder,
    [ScoutPlayersTabs.playerRankings]: PlayersRankings,
    [ScoutPlayersTabs.priceAlerts]: usePage('PriceAlerts'),
    [ScoutPlayersTabs.trendingPlayers]: TrendingPlayers,
    [ScoutPlayersTabs.watchlists]: usePage('Watchlists'),
  };
  const page = pages[tab];

  useEffect(() => dispatch(initializePlayerFinderFilters()), [dispatch]);
  // What the player finder has found outlives its page.
  const hasFound = useAppSelector(selectPlayerFinderShowFilteredSearchResults);
  useFiltersInForce(searchedFilters, () => hasFound && dispatch(getPlayersForPlayerFinder()));
  useFreshPage(() => {
    dispatch(discardPlayerFinderTemporaryFilters()); // a sheet that closes has them for a moment more
    return hasFound ? dispatch(refetchPlayersForPlayerFinder()) : undefined;
  });

  // A press on the tab's button takes a page to its top; once it is there, one means to search.
  const searchInput = useRef<TextInput>(null);
  const [{ isAtTop, modifyScrollY }] = useState(followScroll);
  useEffect(() => modifyScrollY(0), [modifyScrollY, tab]);
  useEffect(
    () =>
      navigation.getParent<NavigationProp<ParamListBase>>()?.addListener('tabPress' as never, () => {
        if (navigation.isFocused() && isAtTop()) searchInput.current?.focus();
      }),
    [isAtTop, navigation],
  );

  // The table needs the width of a phone that lies on its side, and all of its height. A divided screen is no wider than one
  // that stands, or than half of one that lies.
  const { width, height } = useWindowDimensions();
  const isWhole = width > Math.max(height, layout.width, 500) && tab === ScoutPlayersTabs.playerRankings;
  return (
    <MainContainer>
      <CustomStatusbar />
      {!isWhole && <ScoutPlayersHeader searchInputRef={searchInput} />}
      <ListContainer style={!isWhole && styles.belowHeader}>
        {page && createElement(page, { modifyScrollY })}
      </ListContainer>
    </MainContainer>
  );
};

// With padding both would begin at the same height, and Android's screen reader would come to the header last.
const styles = StyleSheet.create({ belowHeader: { marginTop: SCOUT_PLAYERS_HEADER_HEIGHT } });
