import { StyleSheet, View } from 'react-native';
import { SelectedDayStatus } from '@/constants/gameweeks';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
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

const selectResultsText = (state: RootState) => selectFiltersSubtitle(state, selectSelectedDayIndex(state));

/** Filters for the lists of games. Changes apply immediately and are kept when the app restarts. */
export const GamesFilters = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const close = () => goBack();
  const isPastDay = useAppSelector(selectSelectedDayStatus) === SelectedDayStatus.past;
  const withGalleryPlayersOnly = useAppSelector(selectGamesPreferencesWithGalleryPlayersOnly);
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader
        displayDragIndicator
        title={t('filters.games')}
        subtitleSelector={selectResultsText}
        closeBottomSheet={close}
      />
      <View style={styles.fields}>
        <BottomSheetToggle
          title={t('gwCenter.filters.liveOnly')}
          valueSelector={selectGamesPreferencesLiveOnly}
          onToggle={(liveOnly) => dispatch(updateGamesPreferences({ liveOnly }))}
          disabled={isPastDay}
        />
        <View style={styles.group}>
          <BottomSheetToggle
            withBottomBorder
            title={t('gwCenter.filters.withGalleryPlayersOnly')}
            valueSelector={selectGamesPreferencesWithGalleryPlayersOnly}
            onToggle={(isOn) => dispatch(updateGamesPreferences({ withGalleryPlayersOnly: isOn }))}
          />
          <BottomSheetEmbeddedListItem
            isLast
            multiChoice
            item={{
              name: t('gwCenter.filters.withLinedUpPlayersOnly'),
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
