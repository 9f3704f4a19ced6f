import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE } from '@/constants/filters';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import type { ScreenProps } from '@/navigation/routeParameters';
import { addManagersToWatchList, refetchManagersAfter } from '@/store/results/managersWatchlistChanges';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { FLOATING_BUTTON_TOTAL_HEIGHT, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { ManagerSearchResults } from './ManagerSearchResults';
import { SelectedManagerChips } from './SelectedManagerChips';
import { useFormatManagerCount } from './useFormatManagerCount';
import { WatchlistSheetFooter } from './WatchlistSheetFooter';

/**
 * Bottom sheet for picking managers by name, either for an existing watchlist or for a new one, which is named in the
 * next step.
 */
export const NewManagersWatchlist = ({ route: { params } }: ScreenProps<'NewWatchListModal'>) => {
  const { isAddition = false, watchListId = '' } = params;
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const formatManagerCount = useFormatManagerCount();
  const selectedManagerCount = useAppSelector((state) => state.managersWatchlistEditor.selected.length);
  const watchlistName = useAppSelector((state) => selectWatchlistById(state, watchListId)?.name) ?? '';
  const [searchInput, setSearchInput] = useState('');
  const [debouncedSearchInput, setDebouncedSearchInput] = useState('');
  const [isSaving, setIsSaving] = useState(false);
  // Search when the user pauses typing. Clearing the text doesn't start a search, so the last results stay visible.
  useEffect(() => {
    if (!searchInput) return;
    const timer = setTimeout(() => setDebouncedSearchInput(searchInput), DEBOUNCE_FILTER_TIME_FOR_AUTOCOMPLETE);
    return () => clearTimeout(timer);
  }, [searchInput]);
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    enableDynamicSizing: false,
    backgroundColorRef: 'surfaceContainerHigh',
  });
  // If the server rejects the managers, the sheet stays open and keeps them selected.
  const addManagers = async () => {
    setIsSaving(true);
    const areManagersAdded = await dispatch(refetchManagersAfter(addManagersToWatchList(watchListId)));
    setIsSaving(false);
    if (areManagersAdded) closeBottomSheet();
  };
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={
            isAddition ? t('gwCenter.managers.addManagers') : translate('watchlists.watchlistPage.createWatchlist')
          }
          subtitle={isAddition ? watchlistName : formatManagerCount(selectedManagerCount)}
          closeBottomSheet={closeBottomSheet}
        />
      }
      footer={
        isAddition ? (
          <WatchlistSheetFooter
            title={t('buttons.done')}
            disabled={!selectedManagerCount}
            isSaving={isSaving}
            onPress={() => void addManagers()}
          />
        ) : (
          <WatchlistSheetFooter
            title={t('lineupBuilder.selection.next')}
            iconRight="ChevronRight"
            onPress={() => push('EditWatchListModal', { isCreation: true, watchListId })}
          />
        )
      }
      isSaving={isSaving}
    >
      <SelectedManagerChips />
      <View style={styles.search}>
        <SearchBar
          placeholder={t('gwCenter.managers.searchManagers')}
          searchInput={searchInput}
          setSearchInput={setSearchInput}
        />
      </View>
      <SheetScrollView extraFooterHeight={FLOATING_BUTTON_TOTAL_HEIGHT}>
        <ManagerSearchResults text={debouncedSearchInput.trim()} onPick={() => setSearchInput('')} />
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ search: { paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m } });
