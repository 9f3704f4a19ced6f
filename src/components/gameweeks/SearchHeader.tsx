import { StyleSheet } from 'react-native';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { ThemedView } from '@/kit/themed/ThemedView';
import { LANDING_PAGE_HEADER_HEIGHT } from '@/theme/gameweekCenterSizes';
import { layout, MAIN_CONTAINER_PADDING } from '@/theme/sizes';

interface SearchHeaderProps {
  placeholder: string;
  text: string;
  setText: (text: string) => void;
  onClose: () => void;
}

/** Replaces the header of a screen while the user searches for a name. */
export const SearchHeader = ({ placeholder, text, setText, onClose }: SearchHeaderProps) => (
  <ThemedView backgroundColorRef="secondaryFixed" style={styles.header}>
    <SearchBar
      dynamic
      onSecondary
      placeholder={placeholder}
      searchInput={text}
      setSearchInput={setText}
      closeSearch={onClose}
    />
  </ThemedView>
);

const styles = StyleSheet.create({
  header: {
    height: LANDING_PAGE_HEADER_HEIGHT + layout.topInset,
    justifyContent: 'center',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: layout.topInset,
  },
});
