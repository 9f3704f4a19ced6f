import type { RefObject } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { ScoutPlayersTabs } from '@/constants/scouting';
import { useT } from '@/hooks/useT';
import { HeaderTabsFlatlist } from '@/kit/lists/HeaderTabsFlatlist';
import { TabItem } from '@/kit/lists/TabItem';
import { headerStyles } from '@/kit/text/headerStyles';
import { setScoutPlayersActiveTab } from '@/store/scouting/scoutPlayersSlice';
import { selectPlayerFinderAutocompleteMode, selectScoutPlayersActiveTab } from '@/store/scouting/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { SCOUT_PLAYERS_HEADER_HEIGHT } from './scoutingSizes';
import { AutocompleteResults } from './search/AutocompleteResults';
import { SearchPlayer } from './search/SearchPlayer';

const SCOUT_TABS = [
  ['scout.overview', ScoutPlayersTabs.overview],
  ['scout.playerRankings', ScoutPlayersTabs.playerRankings],
  ['scout.watchlists', ScoutPlayersTabs.watchlists],
  ['scout.priceAlerts', ScoutPlayersTabs.priceAlerts],
  ['scout.trendingPlayers', ScoutPlayersTabs.trendingPlayers],
  ['scout.advancedSearch', ScoutPlayersTabs.playerFinder],
] as const;

interface ScoutTab {
  name: string;
  value: ScoutPlayersTabs;
}

const ScoutPlayersTab = ({ item: { name, value } }: { item: ScoutTab }) => {
  const dispatch = useAppDispatch();
  const isActive = useAppSelector((state) => selectScoutPlayersActiveTab(state) === value);
  return (
    <TabItem onSecondary label={name} active={isActive} onPress={() => dispatch(setScoutPlayersActiveTab(value))} />
  );
};
const renderScoutPlayersTabs = ({ item }: { item: ScoutTab }) => <ScoutPlayersTab item={item} />;

const ScoutPlayersTabsFlatList = () => {
  const t = useT();
  const activeTab = useAppSelector(selectScoutPlayersActiveTab);
  return (
    <HeaderTabsFlatlist
      data={SCOUT_TABS.map(([key, value]) => ({ name: t(key), value }))}
      renderTabs={renderScoutPlayersTabs}
      scrollToTabIndex={SCOUT_TABS.findIndex(([, value]) => value === activeTab)}
    />
  );
};

/** Search bar and tabs. During a search, the results cover the whole screen. */
export const ScoutPlayersHeader = ({ searchInputRef }: { searchInputRef: RefObject<TextInput | null> }) => {
  const isSearching = useAppSelector(selectPlayerFinderAutocompleteMode);
  return (
    <View style={[headerStyles.headerContainer, styles.header, isSearching && styles.open]}>
      <SearchPlayer searchInputRef={searchInputRef} />
      {isSearching ? <AutocompleteResults /> : <ScoutPlayersTabsFlatList />}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { height: SCOUT_PLAYERS_HEADER_HEIGHT, justifyContent: 'space-between', paddingTop: SPACING.xxs },
  open: { height: '100%' },
});
