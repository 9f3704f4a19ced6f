import { StyleSheet, View } from 'react-native';
import { WatchlistsTabs } from '@/constants/watchlists';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { getWatchlistsTabs } from '@/i18n/watchlistOptions';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import {
  setSearchFollowedWatchlist,
  setSearchUserWatchlist,
  setWatchlistsHeaderSectionHeight,
  setWatchlistsTabSelected,
} from '@/store/watchlists/scoutWatchlistsSlice';
import {
  selectFollowedWatchlistsSearchQuery,
  selectUserWatchlistsSearchQuery,
  selectWatchlistsSelectedTab,
} from '@/store/watchlists/tabSelectors';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { CommunityWatchlistsFilters } from './CommunityWatchlistsFilters';

/** Switches between owned, followed and community watchlists, and contains the controls of the selected tab. */
export const WatchlistsHeader = () => {
  const dispatch = useAppDispatch();
  const selectedTab = useAppSelector(selectWatchlistsSelectedTab);
  const t = useT();
  const push = useNavigationPush();
  return (
    <ThemedView
      backgroundColorRef="surface"
      style={styles.header}
      onLayout={({ nativeEvent }) => dispatch(setWatchlistsHeaderSectionHeight(nativeEvent.layout.height))}
    >
      <View style={styles.tabs}>
        <SegmentedButton
          data={getWatchlistsTabs()}
          selectedItem={selectedTab}
          onPressItem={(pressedTab) => dispatch(setWatchlistsTabSelected(pressedTab))}
        />
      </View>
      {selectedTab === WatchlistsTabs.Owned && (
        <>
          <View style={styles.create}>
            <FilledButton
              primary
              icon="Add"
              title={t('watchlists.watchlistPage.createWatchlist')}
              onPress={() => push('CreateWatchlistModal', {})}
            />
          </View>
          <SearchUserWatchlist
            key={selectedTab}
            searchQuerySelector={selectUserWatchlistsSearchQuery}
            setSearchQuery={(text) => dispatch(setSearchUserWatchlist(text))}
          />
        </>
      )}
      {selectedTab === WatchlistsTabs.Followed && (
        <SearchUserWatchlist
          key={selectedTab}
          searchQuerySelector={selectFollowedWatchlistsSearchQuery}
          setSearchQuery={(text) => dispatch(setSearchFollowedWatchlist(text))}
        />
      )}
      {selectedTab === WatchlistsTabs.Community && <CommunityWatchlistsFilters />}
    </ThemedView>
  );
};

interface SearchUserWatchlistProps {
  searchQuerySelector: (state: RootState) => string;
  setSearchQuery: (text: string) => void;
}

/** Search bar that filters the owned or followed watchlists while the user types. */
const SearchUserWatchlist = ({ searchQuerySelector, setSearchQuery }: SearchUserWatchlistProps) => {
  const t = useT();
  return (
    <View style={styles.search}>
      <SearchBar
        placeholder={t('watchlists.searchCommunity')}
        searchInputSelector={searchQuerySelector}
        setSearchInput={setSearchQuery}
        closeSearch={() => setSearchQuery('')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { paddingTop: SPACING.l },
  create: { marginHorizontal: MAIN_CONTAINER_PADDING, marginTop: SPACING.m },
  tabs: { marginHorizontal: MAIN_CONTAINER_PADDING },
  search: { marginHorizontal: MAIN_CONTAINER_PADDING, marginTop: SPACING.m },
});
