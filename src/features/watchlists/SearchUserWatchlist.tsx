import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { SearchBar } from '@/kit/inputs/SearchBar';
import type { RootState } from '@/store/store';
import { MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { SPACING } from '@/theme/scales';

interface SearchUserWatchlistProps {
  searchQuerySelector: (state: RootState) => string;
  setSearchQuery: (text: string) => void;
}

/** Narrows the manager's own or followed lists while he types. */
export const SearchUserWatchlist = ({ searchQuerySelector, setSearchQuery }: SearchUserWatchlistProps) => {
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

const styles = StyleSheet.create({ search: { marginHorizontal: MAIN_CONTAINER_PADDING, marginTop: SPACING.m } });
