import { Keyboard, StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useWrite } from '@/hooks/useWrite';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import { useAppSelector, useAppDispatch } from '@/store/store';
import { getCommunityWatchlists } from '@/store/watchlists/listOperations';
import { updateCommunityWatchlistsFilters } from '@/store/watchlists/scoutWatchlistsSlice';
import {
  selectCommunityWatchlistsSortOrderLabel,
  selectCommunityWatchlistsSearchQuery,
} from '@/store/watchlists/tabSelectors';
import { singleLine } from '@/theme/fonts';
import { MAIN_CONTAINER_PADDING, SPACING, BORDER_RADIUS } from '@/theme/sizes';
import { communityColumns } from './communityColumns';

/** The order and the search of the community's table, and its head. */
export const CommunityWatchlistsFilters = () => {
  const push = useNavigationPush();
  const order = useAppSelector(selectCommunityWatchlistsSortOrderLabel);
  return (
    <>
      <View style={styles.controls}>
        <PullDownButton
          neutralOpaqueBackground
          fullWidth
          label={order}
          onPress={() => push('CommunityWatchlistsSortOrder')}
        />
        <SearchCommunityWatchlist />
      </View>
      <CommunityWatchlistsFirstRow />
    </>
  );
};

/** Searches when it is told to, not while the manager types. */
const SearchCommunityWatchlist = () => {
  const dispatch = useAppDispatch();
  const write = useWrite();
  const search = () => void dispatch(getCommunityWatchlists());
  return (
    <SearchBar
      placeholder={write('watchlists.searchCommunity')}
      searchInputSelector={selectCommunityWatchlistsSearchQuery}
      setSearchInput={(searchQuery) => dispatch(updateCommunityWatchlistsFilters({ searchQuery }))}
      returnKeyType="search"
      onSubmitEditing={search}
      triggerSearch={() => {
        Keyboard.dismiss(); // as its own "search" key does: it would cover what is found
        search();
      }}
      onClearInput={search}
    />
  );
};

/** The head of the community's table. Nothing stands above the hearts. */
const CommunityWatchlistsFirstRow = () => {
  const write = useWrite();
  return (
    <ThemedView backgroundColorRef="black" style={styles.row}>
      <Label colorRef="white" style={[communityColumns.first, styles.first]}>
        {write('watchlists.tableHeader.watchlists')}
      </Label>
      {(['players', 'likes'] as const).map((column) => (
        <Label key={column} colorRef="white" style={communityColumns.other} {...singleLine}>
          {write(`watchlists.tableHeader.${column}`)}
        </Label>
      ))}
      <View style={communityColumns.other} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  controls: { gap: SPACING.s, marginHorizontal: MAIN_CONTAINER_PADDING, marginTop: SPACING.s },
  row: {
    alignItems: 'center',
    borderTopLeftRadius: BORDER_RADIUS.small,
    borderTopRightRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    height: 40,
    marginTop: SPACING.l,
  },
  first: { paddingLeft: MAIN_CONTAINER_PADDING },
});
