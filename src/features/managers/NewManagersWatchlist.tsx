import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE } from '@/constants/filters';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { addManagersToWatchList, withNewManagers } from '@/store/results/managersWatchlistChanges';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { FLOATING_BUTTON_TOTAL_HEIGHT, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { ChosenManagers } from './ChosenManagers';
import { FoundManagers } from './FoundManagers';
import { ManagersSheetFoot } from './ManagersSheetFoot';
import { useManagersCount } from './useManagersCount';

/** Picks managers by their names: for a new watchlist, which is named next, or for one that is there. */
export const NewManagersWatchlist = ({ route: { params } }: ScreenProps<'NewWatchListModal'>) => {
  const { isAddition = false, watchListId = '' } = params;
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const getCount = useManagersCount();
  const count = useAppSelector((state) => state.managersWatchlistEditor.chosen.length);
  const watchlistName = useAppSelector((state) => selectWatchlistById(state, watchListId)?.name) ?? '';
  const [text, setText] = useState('');
  const [searched, setSearched] = useState('');
  const [isSaving, setIsSaving] = useState(false);
  // An emptied field leaves the last managers there.
  useEffect(() => {
    if (!text) return;
    const timer = setTimeout(() => setSearched(text), DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE);
    return () => clearTimeout(timer);
  }, [text]);
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    enableDynamicSizing: false,
    backgroundColorRef: 'surfaceContainerHigh',
  });
  // Refused managers stay chosen, in the open sheet.
  const add = async () => {
    setIsSaving(true);
    const isDone = await dispatch(withNewManagers(addManagersToWatchList(watchListId)));
    setIsSaving(false);
    if (isDone) closeBottomSheet();
  };
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={
            isAddition ? write('gwCenter.managers.addManagers') : translate('watchlists.watchlistPage.createWatchlist')
          }
          subtitle={isAddition ? watchlistName : getCount(count)}
          closeBottomSheet={closeBottomSheet}
        />
      }
      foot={
        isAddition ? (
          <ManagersSheetFoot
            title={write('buttons.done')}
            disabled={!count}
            isSaving={isSaving}
            onPress={() => void add()}
          />
        ) : (
          <ManagersSheetFoot
            title={write('lineupBuilder.selection.next')}
            iconRight="ChevronRight"
            onPress={() => push('EditWatchListModal', { isCreation: true, watchListId })}
          />
        )
      }
      isSaving={isSaving}
    >
      <ChosenManagers />
      <View style={styles.search}>
        <SearchBar
          placeholder={write('gwCenter.managers.searchManagers')}
          searchInput={text}
          setSearchInput={setText}
        />
      </View>
      <SheetScrollView extraFooterHeight={FLOATING_BUTTON_TOTAL_HEIGHT}>
        <FoundManagers text={searched.trim()} onPick={() => setText('')} />
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ search: { paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m } });
