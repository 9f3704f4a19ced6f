import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlayerAvatar } from '@/components/players/PlayerAvatar';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { SearchBar } from '@/kit/inputs/SearchBar';
import { RequestFailure } from '@/kit/lists/RequestFailure';
import { SkeletonColumn } from '@/kit/lists/SkeletonColumn';
import { SmallEmptyState } from '@/kit/lists/SmallEmptyState';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { beginPriceAlert } from '@/store/priceAlerts/choices';
import {
  selectHasSearchPlayerForPriceAlertFailed,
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

/** Why nobody is listed for what was typed, or nobody yet. */
const NobodyFound = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const isTyping = useAppSelector(selectSearchPlayerForPriceAlertInput) !== '';
  const isKnown = useAppSelector(selectSearchPlayerForPriceAlertResults) !== null;
  const hasFailed = useAppSelector(selectHasSearchPlayerForPriceAlertFailed);
  if (!isTyping) return null;
  if (hasFailed) return <RequestFailure onRetry={() => void dispatch(searchPlayerToCreatePriceAlert())} />;
  if (!isKnown) return <SkeletonColumn count={5} height={BOTTOM_SHEET_TALL_FORM_ITEM_HEIGHT} gap={1} />;
  return <SmallEmptyState text={translate('scout.playerFinder.noResults2')} />;
};

/** The first step to a price alert: whose cards it is to watch. */
export const SearchPlayerToCreatePriceAlert = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const found = useAppSelector(selectSearchPlayerForPriceAlertResults);
  // However it goes, the next search begins with nothing.
  useEffect(() => () => void dispatch(cleanSearchPlayerToCreatePriceAlert()), [dispatch]);
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    backgroundColorRef: 'surfaceContainerHigh',
    enableDynamicSizing: false,
    noHandle: true,
  });
  const players = (found ?? []).map(({ item_id, item_name, TeamName, Picture }) => ({
    name: item_name,
    secondaryLabel: TeamName,
    value: item_id,
    CustomLeftColumnComponent: () => <PlayerAvatar small avatar={Picture} />,
  }));

  const search = (text: string) => {
    dispatch(setSearchPlayerForPriceAlertInput(text));
    dispatch(debouncedGetSearchPlayerToCreatePriceAlert());
  };
  const choose = (playerId: string) => {
    const playerName = players.find(({ value }) => value === playerId)?.name;
    closeBottomSheet();
    dispatch(beginPriceAlert());
    push('CreatePriceAlertModal', { playerId, playerName });
  };
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={write('notifications.priceAlerts.createPriceAlert')}
          subtitle={write('filters.findAPlayer')}
          closeBottomSheet={closeBottomSheet}
        />
      }
    >
      <View style={styles.search}>
        <SearchBar
          placeholder={write('filters.searchPlayer')}
          searchInputSelector={selectSearchPlayerForPriceAlertInput}
          setSearchInput={search}
        />
      </View>
      <SheetScrollView>
        <View style={styles.players}>
          {players.length > 0 ? <BottomSheetEmbeddedList items={players} onPressItem={choose} /> : <NobodyFound />}
        </View>
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  search: { paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: SPACING.m },
  players: { paddingHorizontal: MAIN_CONTAINER_PADDING },
});
