import { StyleSheet } from 'react-native';
import {
  GameweekCenterPageHeader,
  type GameweekCenterPageHeaderProps,
} from '@/components/gameweeks/GameweekCenterPageHeader';
import { useTranslate } from '@/hooks/useTranslate';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { ThemedView } from '@/kit/themed/ThemedView';
import { LANDING_PAGE_HEADER_HEIGHT } from '@/theme/gameweekCenter';
import { layout, MAIN_CONTAINER_PADDING } from '@/theme/layout';
import { upperFirst } from '@/utils/upperFirst';

interface SearchableHeaderProps extends Pick<GameweekCenterPageHeaderProps, 'page' | 'title' | 'iconRight'> {
  isSearching: boolean;
  search: string;
  setSearch: (text: string) => void;
  openSearch: () => void;
  closeSearch: () => void;
}

/** The header of a page of players; a search by name takes its place. */
export const SearchableHeader = ({
  isSearching,
  search,
  setSearch,
  openSearch,
  closeSearch,
  iconRight,
  ...header
}: SearchableHeaderProps) => {
  const translate = useTranslate();
  if (!isSearching) {
    const searchIcon = { icon: 'Search', onPress: openSearch } as const;
    return (
      <GameweekCenterPageHeader
        {...header}
        iconRight={iconRight ?? searchIcon}
        secondIconRight={iconRight && searchIcon}
      />
    );
  }
  return (
    <ThemedView backgroundColorRef="secondaryFixed" style={styles.bar}>
      <SearchBar
        dynamic
        onSecondary
        placeholder={upperFirst(translate('scout.searchForAPlayer'))}
        searchInput={search}
        setSearchInput={setSearch}
        closeSearch={closeSearch}
      />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: LANDING_PAGE_HEADER_HEIGHT + layout.topInset,
    justifyContent: 'center',
    paddingHorizontal: MAIN_CONTAINER_PADDING,
    paddingTop: layout.topInset,
  },
});
