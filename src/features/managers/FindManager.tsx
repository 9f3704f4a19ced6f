import { useEffect, useRef, useState } from 'react';
import { useBottomSnackbar } from '@/hooks/useBottomSnackbar';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { useLazyFindManagerQuery } from '@/store/results/managersApi';
import { useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/** Opens the lineups of one manager by his exact name. */
export const FindManager = () => {
  const translate = useTranslate();
  const write = useWrite();
  const push = useNavigationPush();
  const showSnackbar = useBottomSnackbar();
  const sport = useAppSelector(selectGameweekCenterSport);
  const [find] = useLazyFindManagerQuery();
  const [name, setName] = useState('');
  /** The name whose answer is awaited: whoever types on, or leaves, no longer wants it. */
  const awaited = useRef('');
  useEffect(
    () => () => {
      awaited.current = '';
    },
    [],
  );
  const type = (text: string) => {
    awaited.current = '';
    setName(text);
  };
  const searchManager = async () => {
    if (!name.trim()) return;
    awaited.current = name;
    const { data: manager, isError } = await find(name.trim());
    if (awaited.current !== name) return;
    if (!manager) {
      const text = translate(isError ? 'filters.error' : 'gwCenter.lineups.noManagerFound');
      return showSnackbar({ text: upperFirst(text) });
    }
    push('ManagerLineupsResults', { managerSlug: manager.Slug, manager, sport });
    type('');
  };
  return (
    <SearchBar
      placeholder={write('gwCenter.lineups.searchManager')}
      returnKeyType="search"
      searchInput={name}
      setSearchInput={type}
      onSubmitEditing={() => void searchManager()}
      triggerSearch={() => void searchManager()}
    />
  );
};
