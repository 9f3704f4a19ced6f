import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WatchlistPrivacyPicker } from '@/components/watchlists/WatchlistPrivacyPicker';
import { useAndroidBack } from '@/hooks/useAndroidBack';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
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
  withNewManagers,
} from '@/store/results/managersWatchlistChanges';
import {
  setCreationWatchListName,
  setCreationWatchListPrivacy,
  toggleChosenManager,
} from '@/store/results/managersWatchlistEditorSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectWatchlistById } from '@/store/watchlists/selectors';
import { FLOATING_BUTTON_TOTAL_HEIGHT, MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';
import { ManagersSheetFoot } from './ManagersSheetFoot';
import { useManagersCount } from './useManagersCount';

/** The name, the privacy and the managers of a watchlist: the last step of a new one, or all of one that is there. */
export const EditManagersWatchlistModal = ({ route: { params } }: ScreenProps<'EditWatchListModal'>) => {
  const { isCreation = false, watchListId: watchlistId = '' } = params;
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const getCount = useManagersCount();
  const { name, chosen } = useAppSelector((state) => state.managersWatchlistEditor);
  const oldName = useAppSelector((state) => selectWatchlistById(state, watchlistId)?.name) ?? '';
  const [isSaving, setIsSaving] = useState(false);
  const { dispatch: go, isFocused } = useNavigation();
  const raiseShield = useTapShield();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    enableDynamicSizing: false,
    backgroundColorRef: 'surfaceContainerHigh',
    // The sheet in which the managers of a new watchlist were picked lies below, and goes too.
    onClose: () => isFocused() && pop(isCreation ? 2 : 1),
  });
  // Back at the sheet below, a manager would make the same watchlist again.
  useAndroidBack(isSaving ? closeBottomSheet : undefined);
  // A refused watchlist leaves the sheet open, with all that was entered.
  const save = async () => {
    setIsSaving(true);
    let emptyId = '';
    const change = withNewManagers(async (run) => {
      if (!isCreation) return editManagersWatchList.fulfilled.match(await run(editManagersWatchList({ watchlistId })));
      const end = await run(createManagersWatchList());
      if (!createManagersWatchList.fulfilled.match(end)) return false;
      const { watchlist, nbrManagersIds } = end.payload;
      if (nbrManagersIds < chosen.length) emptyId = watchlist.id;
      return true;
    });
    const isDone = await dispatch(change);
    setIsSaving(false);
    // Refused managers stay chosen in the sheet below, which now adds them to the watchlist that is there.
    if (emptyId && isFocused()) go(StackActions.popTo('NewWatchListModal', { isAddition: true, watchListId: emptyId }));
    else if (isDone) closeBottomSheet();
  };
  const count = getCount(chosen.length);
  return (
    <BottomSheet
      header={
        <BottomSheetHeader
          displayDragIndicator
          title={translate(`watchlists.watchlistPage.${isCreation ? 'createWatchlist' : 'editWatchlist'}`)}
          subtitle={isCreation ? count : `${oldName} · ${count}`}
          closeBottomSheet={closeBottomSheet}
        />
      }
      foot={
        <ManagersSheetFoot
          title={write(isCreation ? 'watchlists.createWatchList' : 'buttons.done')}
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
            placeholder={write('watchlists.watchListName')}
          />
          <WatchlistPrivacyPicker
            privacySelectorFunction={selectCreationWatchListPrivacy}
            onPressItem={(privacy) => dispatch(setCreationWatchListPrivacy(privacy))}
          />
        </View>
        {chosen.map((manager, index) => (
          <BottomSheetListItem
            key={manager.Slug}
            multiChoice
            isLast={index === chosen.length - 1}
            item={{ name: manager.Nickname, value: manager.Slug, logoUrl: manager.PictureUrl }}
            selectedItemsSelector={selectManagersSelectedIds}
            onPressItem={() => {
              // The next one takes its place.
              raiseShield();
              dispatch(toggleChosenManager(manager));
            }}
          />
        ))}
      </SheetScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({ form: { gap: SPACING.l, padding: MAIN_CONTAINER_PADDING } });
