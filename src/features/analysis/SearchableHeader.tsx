import {
  GameweekCenterPageHeader,
  type GameweekCenterPageHeaderProps,
} from '@/components/gameweeks/GameweekCenterPageHeader';
import { SearchHeader } from '@/components/gameweeks/SearchHeader';
import { useWrite } from '@/hooks/useWrite';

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
  const write = useWrite();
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
    <SearchHeader
      placeholder={write('scout.searchForAPlayer')}
      text={search}
      setText={setSearch}
      onClose={closeSearch}
    />
  );
};
