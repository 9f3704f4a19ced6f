import { StyleSheet, View } from 'react-native';
import { WatchlistsTabs } from '@/constants/watchlists';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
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

/** Switches between the manager's own, his followed and the community's lists, and holds what belongs to each view. */
export const WatchlistsHeader = () => {
  const dispatch = useAppDispatch();
  const tab = useAppSelector(selectWatchlistsSelectedTab);
  const write = useWrite();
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
          selectedItem={tab}
          onPressItem={(pressed) => dispatch(setWatchlistsTabSelected(pressed))}
        />
      </View>
      {tab === WatchlistsTabs.Owned && (
        <>
          <View style={styles.create}>
            <FilledButton
              primary
              icon="Add"
              title={write('watchlists.watchlistPage.createWatchlist')}
              onPress={() => push('CreateWatchlistModal', {})}
            />
          </View>
          <SearchUserWatchlist
            key={tab}
            searchQuerySelector={selectUserWatchlistsSearchQuery}
            setSearchQuery={(text) => dispatch(setSearchUserWatchlist(text))}
          />
        </>
      )}
      {tab === WatchlistsTabs.Followed && (
        <SearchUserWatchlist
          key={tab}
          searchQuerySelector={selectFollowedWatchlistsSearchQuery}
          setSearchQuery={(text) => dispatch(setSearchFollowedWatchlist(text))}
        />
      )}
      {tab === WatchlistsTabs.Community && <CommunityWatchlistsFilters />}
    </ThemedView>
  );
};

interface SearchUserWatchlistProps {
  searchQuerySelector: (state: RootState) => string;
  setSearchQuery: (text: string) => void;
}

/** Narrows the manager's own or followed lists while he types. */
const SearchUserWatchlist = ({ searchQuerySelector, setSearchQuery }: SearchUserWatchlistProps) => {
  const write = useWrite();
  return (
    <View style={styles.search}>
      <SearchBar
        placeholder={write('watchlists.searchCommunity')}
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
