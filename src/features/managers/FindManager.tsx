import { useEffect, useRef, useState } from 'react';
import { useBottomSnackbar } from '@/hooks/useBottomSnackbar';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { useLazyFindManagerQuery } from '@/store/results/managersApi';
import { useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/** Search bar that finds a manager by exact name and opens their lineups. */
export const FindManager = () => {
  const translate = useTranslate();
  const t = useT();
  const push = useNavigationPush();
  const showSnackbar = useBottomSnackbar();
  const sport = useAppSelector(selectGameweekCenterSport);
  const [findManager] = useLazyFindManagerQuery();
  const [name, setName] = useState('');
  /** Name being searched for. Reset when the user changes the text or leaves, so that the result is ignored. */
  const searchedName = useRef('');
  useEffect(
    () => () => {
      searchedName.current = '';
    },
    [],
  );
  const changeName = (text: string) => {
    searchedName.current = '';
    setName(text);
  };
  const searchManager = async () => {
    if (!name.trim()) return;
    searchedName.current = name;
    const { data: manager, isError } = await findManager(name.trim());
    if (searchedName.current !== name) return;
    if (!manager) {
      const text = translate(isError ? 'filters.error' : 'gwCenter.lineups.noManagerFound');
      return showSnackbar({ text: upperFirst(text) });
    }
    push('ManagerLineupsResults', { managerSlug: manager.Slug, manager, sport });
    changeName('');
  };
  return (
    <SearchBar
      placeholder={t('gwCenter.lineups.searchManager')}
      returnKeyType="search"
      searchInput={name}
      setSearchInput={changeName}
      onSubmitEditing={() => void searchManager()}
      triggerSearch={() => void searchManager()}
    />
  );
};
