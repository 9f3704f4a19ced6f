import {
  GameweekCenterPageHeader,
  type GameweekCenterPageHeaderProps,
} from '@/components/gameweeks/GameweekCenterPageHeader';
import { SearchHeader } from '@/components/gameweeks/SearchHeader';
import { useT } from '@/hooks/useT';

interface SearchableHeaderProps extends Pick<GameweekCenterPageHeaderProps, 'page' | 'title' | 'iconRight'> {
  isSearching: boolean;
  search: string;
  setSearch: (text: string) => void;
  openSearch: () => void;
  closeSearch: () => void;
}

/** A page header that turns into a search field while the user searches for a player. */
export const SearchableHeader = ({
  isSearching,
  search,
  setSearch,
  openSearch,
  closeSearch,
  iconRight,
  ...headerProps
}: SearchableHeaderProps) => {
  const t = useT();
  if (!isSearching) {
    const searchIcon = { icon: 'Search', onPress: openSearch } as const;
    return (
      <GameweekCenterPageHeader
        {...headerProps}
        iconRight={iconRight ?? searchIcon}
        secondIconRight={iconRight && searchIcon}
      />
    );
  }
  return (
    <SearchHeader placeholder={t('scout.searchForAPlayer')} text={search} setText={setSearch} onClose={closeSearch} />
  );
};
