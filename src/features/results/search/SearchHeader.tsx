import { StyleSheet } from 'react-native';
import { useTranslate } from '@/hooks/useTranslate';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { ThemedView } from '@/kit/themed/ThemedView';
import { LANDING_PAGE_HEADER_HEIGHT } from '@/theme/gameweekCenter';
import { layout, MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { upperFirst } from '@/utils/upperFirst';

interface SearchHeaderProps {
  text: string;
  setText: (text: string) => void;
  onClose: () => void;
}

/** In place of the header while one looks for a manager. */
export const SearchHeader = ({ text, setText, onClose }: SearchHeaderProps) => {
  const translate = useTranslate();
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.header}>
      <SearchBar
        dynamic
        onSecondary
        placeholder={upperFirst(translate('gwCenter.managers.searchForAManager'))}
        searchInput={text}
        setSearchInput={setText}
        closeSearch={onClose}
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  header: {
    height: LANDING_PAGE_HEADER_HEIGHT + layout.topInset,
    justifyContent: 'center',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: layout.topInset,
  },
});
