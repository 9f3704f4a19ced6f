import { StyleSheet, View } from 'react-native';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import type { FootballPositions } from '@/constants/positions';
import { useT } from '@/hooks/useT';
import type { SelectedItemsSelector } from '@/i18n/listItems';
import { getFootballPositions } from '@/i18n/positionOptions';
import { IconButton } from '@/kit/buttons/IconButton';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { useAppSelector, type RootState } from '@/store/store';
import { MAIN_CONTAINER_PADDING, FILTERS_ROW_GAP } from '@/theme/sizes';

interface PlayerFiltersSheetProps {
  resultsSelector: (state: RootState) => string;
  myPlayersOnlySelector: (state: RootState) => boolean;
  onToggle: (myPlayerOnly: boolean) => void;
  positionSelector: SelectedItemsSelector<FootballPositions>;
  onPressPosition: (position: FootballPositions) => void;
  multiChoice: boolean;
  /** Disables the position filter unless the list is limited to the user's own players. */
  positionsRequireOwnPlayers?: boolean;
  onReset: () => void;
  close: () => void;
}

/** Bottom sheet for filtering by position and by the user's own players. Changes take effect immediately. */
export const PlayerFiltersSheet = ({
  resultsSelector,
  myPlayersOnlySelector,
  onToggle,
  positionSelector,
  onPressPosition,
  multiChoice,
  positionsRequireOwnPlayers = false,
  onReset,
  close,
}: PlayerFiltersSheetProps) => {
  const t = useT();
  const isOwnPlayersOnly = useAppSelector(myPlayersOnlySelector);
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader
        displayDragIndicator
        title={t('filters.filters')}
        subtitleSelector={resultsSelector}
        closeBottomSheet={close}
        rightIcons={<IconButton neutral icon="Reset" onPress={onReset} />}
      />
      <View style={styles.fields}>
        <BottomSheetToggle
          title={t('gwCenter.impactPlayers.filters.myPlayerOnly')}
          valueSelector={myPlayersOnlySelector}
          onToggle={onToggle}
        />
        <BottomSheetPositionFilter
          positions={getFootballPositions()}
          selectorFunction={positionSelector}
          onPressItem={onPressPosition}
          multiChoice={multiChoice}
          disabled={positionsRequireOwnPlayers && !isOwnPlayersOnly}
        />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  fields: { gap: FILTERS_ROW_GAP, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: MAIN_CONTAINER_PADDING },
});
