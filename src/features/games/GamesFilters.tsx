import { StyleSheet, View } from 'react-native';
import { SelectedDayStatus } from '@/constants/gameweeks';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetEmbeddedListItem } from '@/kit/filters/BottomSheetEmbeddedListItem';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { updateGamesPreferences } from '@/store/games/operations';
import {
  selectFiltersSubtitle,
  selectGamesPreferencesEnabled,
  selectGamesPreferencesLiveOnly,
  selectGamesPreferencesWithGalleryPlayersOnly,
  selectSelectedDayIndex,
  selectSelectedDayStatus,
} from '@/store/games/selectors';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { MAIN_CONTAINER_PADDING, BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS, FILTERS_ROW_GAP } from '@/theme/sizes';

const selectResults = (state: RootState) => selectFiltersSubtitle(state, selectSelectedDayIndex(state));

/** Which games the lists show. Every press takes effect at once, and is there again at the next start. */
export const GamesFilters = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const close = () => goBack();
  const isPastDay = useAppSelector(selectSelectedDayStatus) === SelectedDayStatus.past;
  const withGalleryPlayersOnly = useAppSelector(selectGamesPreferencesWithGalleryPlayersOnly);
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader
        displayDragIndicator
        title={write('filters.games')}
        subtitleSelector={selectResults}
        closeBottomSheet={close}
      />
      <View style={styles.fields}>
        <BottomSheetToggle
          title={write('gwCenter.filters.liveOnly')}
          valueSelector={selectGamesPreferencesLiveOnly}
          onToggle={(liveOnly) => dispatch(updateGamesPreferences({ liveOnly }))}
          disabled={isPastDay}
        />
        <View style={styles.group}>
          <BottomSheetToggle
            withBottomBorder
            title={write('gwCenter.filters.withGalleryPlayersOnly')}
            valueSelector={selectGamesPreferencesWithGalleryPlayersOnly}
            onToggle={(isOn) => dispatch(updateGamesPreferences({ withGalleryPlayersOnly: isOn }))}
          />
          <BottomSheetEmbeddedListItem
            isLast
            multiChoice
            item={{
              name: write('gwCenter.filters.withLinedUpPlayersOnly'),
              value: 'withLinedUpPlayersOnly',
            }}
            selectedItemsSelector={selectGamesPreferencesEnabled}
            onPressItem={(_, isOn) => dispatch(updateGamesPreferences({ withLinedUpPlayersOnly: !isOn }))}
            disabled={!withGalleryPlayersOnly}
          />
        </View>
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  fields: { gap: FILTERS_ROW_GAP, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: MAIN_CONTAINER_PADDING },
  group: { borderRadius: BOTTOM_SHEET_EMBEDDED_ITEM_BORDER_RADIUS, overflow: 'hidden' },
});
