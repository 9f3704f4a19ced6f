import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WatchlistPrivacyPicker } from '@/components/watchlists/WatchlistPrivacyPicker';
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
  const { isFocused } = useNavigation();
  const raiseShield = useTapShield();
  const { BottomSheet, closeBottomSheet } = useBottomSheetInModal({
    noHandle: true,
    enableDynamicSizing: false,
    backgroundColorRef: 'surfaceContainerHigh',
    // The sheet in which the managers of a new watchlist were picked lies below, and goes too.
    onClose: () => isFocused() && pop(isCreation ? 2 : 1),
  });
  // A refused watchlist leaves the sheet open, with all that was entered.
  const save = async () => {
    setIsSaving(true);
    const change = withNewManagers(async (run) => {
      const end = await (isCreation ? run(createManagersWatchList()) : run(editManagersWatchList({ watchlistId })));
      return end.meta.requestStatus === 'fulfilled';
    });
    const isDone = await dispatch(change);
    setIsSaving(false);
    if (isDone) closeBottomSheet();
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
