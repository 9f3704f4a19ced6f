import { Keyboard, StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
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
import { communityColumnStyles } from './communityColumnStyles';

/** Sort order, search bar and column titles of the community watchlists. */
export const CommunityWatchlistsFilters = () => {
  const push = useNavigationPush();
  const sortOrderLabel = useAppSelector(selectCommunityWatchlistsSortOrderLabel);
  return (
    <>
      <View style={styles.controls}>
        <PullDownButton
          neutralOpaqueBackground
          fullWidth
          label={sortOrderLabel}
          onPress={() => push('CommunityWatchlistsSortOrder')}
        />
        <SearchCommunityWatchlist />
      </View>
      <CommunityWatchlistsFirstRow />
    </>
  );
};

/** Search bar that searches when the user submits or clears the text, not while they type. */
const SearchCommunityWatchlist = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  const fetchWatchlists = () => void dispatch(getCommunityWatchlists());
  return (
    <SearchBar
      placeholder={t('watchlists.searchCommunity')}
      searchInputSelector={selectCommunityWatchlistsSearchQuery}
      setSearchInput={(searchQuery) => dispatch(updateCommunityWatchlistsFilters({ searchQuery }))}
      returnKeyType="search"
      onSubmitEditing={fetchWatchlists}
      triggerSearch={() => {
        Keyboard.dismiss(); // prevents the keyboard from covering the results
        fetchWatchlists();
      }}
      onClearInput={fetchWatchlists}
    />
  );
};

/** Header row of the table. The column with the follow buttons has no title. */
const CommunityWatchlistsFirstRow = () => {
  const t = useT();
  return (
    <ThemedView backgroundColorRef="black" style={styles.row}>
      <Label colorRef="white" style={[communityColumnStyles.first, styles.first]}>
        {t('watchlists.tableHeader.watchlists')}
      </Label>
      {(['players', 'likes'] as const).map((column) => (
        <Label key={column} colorRef="white" style={communityColumnStyles.other} {...singleLine}>
          {t(`watchlists.tableHeader.${column}`)}
        </Label>
      ))}
      <View style={communityColumnStyles.other} />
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
