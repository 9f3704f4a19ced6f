import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { RequestErrorMessage } from '@/kit/lists/RequestErrorMessage';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { beginPriceAlert } from '@/store/priceAlerts/choices';
import {
  selectHasPlayerSearchFailed,
  selectSearchPlayerForPriceAlertInput,
  selectSearchPlayerForPriceAlertResults,
} from '@/store/priceAlerts/formSelectors';
import {
  debouncedGetSearchPlayerToCreatePriceAlert,
  searchPlayerToCreatePriceAlert,
} from '@/store/priceAlerts/operations';
import {
  cleanSearchPlayerToCreatePriceAlert,
  setSearchPlayerForPriceAlertInput,
} from '@/store/priceAlerts/priceAlertFormSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING, BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT } from '@/theme/sizes';

/** Loading, error or empty state that is shown instead of the results. Renders nothing until the user types. */
const ResultsPlaceholder = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const hasInput = useAppSelector(selectSearchPlayerForPriceAlertInput) !== '';
  const hasResponse = useAppSelector(selectSearchPlayerForPriceAlertResults) !== null;
  const hasFailed = useAppSelector(selectHasPlayerSearchFailed);
  if (!hasInput) return null;
  if (hasFailed) return <RequestErrorMessage onRetry={() => void dispatch(searchPlayerToCreatePriceAlert())} />;
  if (!hasResponse) return <SkeletonColumn count={5} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} gap={1} />;
  return <SmallEmptyState text={translate('scout.playerFinder.noResults2')} />;
};

/** First step of creating a price alert, in which the user picks a player. */
export const SearchPlayerToCreatePriceAlert = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const results = useAppSelector(selectSearchPlayerForPriceAlertResults);
  // Clears the search when the sheet closes, so that the next one starts empty.
  useEffect(() => () => void dispatch(cleanSearchPlayerToCreatePriceAlert()), [dispatch]);
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    enableDynamicSizing: false,
    noHandle: true,
  });
  const playerItems = (results ?? []).map(({ item_id, item_name, TeamName, Picture }) => ({
    name: item_name,
    secondaryLabel: TeamName,
    value: item_id,
    CustomLeftColumnComponent: () => <PlayerAvatar small avatar={Picture} />,
  }));

  const updateSearch = (text: string) => {
    dispatch(setSearchPlayerForPriceAlertInput(text));
    dispatch(debouncedGetSearchPlayerToCreatePriceAlert());
  };
  const selectPlayer = (playerId: string) => {
    const playerName = playerItems.find(({ value }) => value === playerId)?.name;
    closeBottomSheet();
    dispatch(beginPriceAlert());
    push('CreatePriceAlertModal', { playerId, playerName });
  };
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={t('notifications.priceAlerts.createPriceAlert')}
          subtitle={t('filters.findAPlayer')}
          closeBottomSheet={closeBottomSheet}
        />
      }
    >
      <View style={styles.search}>
        <SearchBar
          placeholder={t('filters.searchPlayer')}
          searchInputSelector={selectSearchPlayerForPriceAlertInput}
          setSearchInput={updateSearch}
        />
      </View>
      <SheetScrollView>
        <View style={styles.players}>
          {playerItems.length > 0 ? (
            <BottomSheetEmbeddedList items={playerItems} onPressItem={selectPlayer} />
          ) : (
            <ResultsPlaceholder />
          )}
        </View>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  search: { paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
  players: { paddingHorizontal: MAIN_CONTAINER_PADDING },
});
