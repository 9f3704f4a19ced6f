import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WatchlistPrivacyPicker } from '@/components/watchlists/WatchlistPrivacyPicker';
import { useAndroidBackHandler } from '@/hooks/useAndroidBackHandler';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { CustomTextInput } from '@/kit/inputs/CustomTextInput';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { BottomSheetListItem } from '@/kit/sheets/BottomSheetListItem';
import { SheetScrollView } from '@/kit/sheets/SheetScrollView';
import { useBottomSheetInModal } from '@/kit/sheets/useBottomSheetInModal';
import { useTapShield } from '@/kit/TapShield';
import type { ScreenProps } from '@/navigation/routeParameters';
import { pop } from '@/platform/navigation';
import { selectCreationWatchListPrivacy, selectManagersSelectedIds } from '@/store/results/managersSelectors';
import {
  createManagersWatchList,
  editManagersWatchList,
  refetchManagersAfter,
} from '@/store/results/managersWatchlistChanges';
import {
  setCreationWatchListName,
  setCreationWatchListPrivacy,
  toggleChosenManager,
} from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { FLOATING_BUTTON_TOTAL_HEIGHT, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { useFormatManagerCount } from './useFormatManagerCount';
import { WatchlistSheetFooter } from './WatchlistSheetFooter';

/**
 * Bottom sheet for editing a watchlist's name and privacy and for removing managers. Also used as the last step of
 * creating a watchlist.
 */
export const EditManagersWatchlistModal = ({ route: { params } }: ScreenProps<'EditWatchListModal'>) => {
  const { isCreation = false, watchListId: watchlistId = '' } = params;
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const formatManagerCount = useFormatManagerCount();
  const { name, selected } = useAppSelector((state) => state.managersWatchlistEditor);
  const savedName = useAppSelector((state) => selectWatchlistById(state, watchlistId)?.name) ?? '';
  const [isSaving, setIsSaving] = useState(false);
  const { dispatch: dispatchNavigation, isFocused } = useNavigation();
  const blockNextTap = useTapShield();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    enableDynamicSizing: false,
    backgroundColorRef: 'surfaceContainerHigh',
    // For a new watchlist, also close the sheet below, where its managers were picked.
    onClose: () => isFocused() && pop(isCreation ? 2 : 1),
  });
  // While a new watchlist is being saved, Android's back button closes both sheets, so that the user can't create the
  // same watchlist again from the sheet below.
  useAndroidBackHandler(isSaving ? closeBottomSheet : undefined);
  // If the server rejects the watchlist, the sheet stays open and keeps everything the user entered.
  const save = async () => {
    setIsSaving(true);
    let emptyWatchlistId = '';
    const saveWatchlist = refetchManagersAfter(async (thunkDispatch) => {
      if (!isCreation)
        return editManagersWatchList.fulfilled.match(await thunkDispatch(editManagersWatchList({ watchlistId })));
      const result = await thunkDispatch(createManagersWatchList());
      if (!createManagersWatchList.fulfilled.match(result)) return false;
      const { watchlist, nbrManagersIds } = result.payload;
      if (nbrManagersIds < selected.length) emptyWatchlistId = watchlist.id;
      return true;
    });
    const isSaved = await dispatch(saveWatchlist);
    setIsSaving(false);
    // If only the managers were rejected, return to the sheet below, which keeps them selected and now adds them to the
    // new watchlist.
    if (emptyWatchlistId && isFocused())
      dispatchNavigation(StackActions.popTo('NewWatchListModal', { isAddition: true, watchListId: emptyWatchlistId }));
    else if (isSaved) closeBottomSheet();
  };
  const managerCountText = formatManagerCount(selected.length);
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={translate(`watchlists.watchlistPage.${isCreation ? 'createWatchlist' : 'editWatchlist'}`)}
          subtitle={isCreation ? managerCountText : `${savedName} · ${managerCountText}`}
          closeBottomSheet={closeBottomSheet}
        />
      }
      footer={
        <WatchlistSheetFooter
          title={t(isCreation ? 'watchlists.createWatchList' : 'buttons.done')}
          disabled={!name.trim()}
          isSaving={isSaving}
          onPress={() => void save()}
        />
      }
      isSaving={isSaving}
    >
      <SheetScrollView extraFooterHeight={FLOATING_BUTTON_TOTAL_HEIGHT}>
        <View style={styles.form}>
          <CustomTextInput
            isRequired
            input={name}
            setInput={(text) => dispatch(setCreationWatchListName(text))}
            placeholder={t('watchlists.watchListName')}
          />
          <WatchlistPrivacyPicker
            privacySelectorFunction={selectCreationWatchListPrivacy}
            onPressItem={(privacy) => dispatch(setCreationWatchListPrivacy(privacy))}
          />
        </View>
        {selected.map((manager, index) => (
          <BottomSheetListItem
            key={manager.Slug}
            multiChoice
            isLast={index === selected.length - 1}
            item={{ name: manager.Nickname, value: manager.Slug, logoUrl: manager.PictureUrl }}
            selectedItemsSelector={selectManagersSelectedIds}
            onPressItem={() => {
              // Prevents a double tap from also removing the next manager, whose row moves to this position.
              blockNextTap();
              dispatch(toggleChosenManager(manager));
            }}
          />
        ))}
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ form: { gap: SPACING.l, padding: MAIN_CONTAINER_PADDING } });
