import { StyleSheet, View } from 'react-native';
import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import type { FootballPositions } from '@/constants/positions';
import { useWrite } from '@/hooks/useWrite';
import type { SelectedItems } from '@/i18n/listItems';
import { getFootballPositions } from '@/i18n/positionOptions';
import { IconButton } from '@/kit/buttons/IconButton';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { useAppSelector, type RootState } from '@/store/store';
import { MAIN_CONTAINER_PADDING, FILTERS_ROW_GAP } from '@/theme/sizes';

interface MyPlayersFiltersProps {
  resultsSelector: (state: RootState) => string;
  myPlayersOnlySelector: (state: RootState) => boolean;
  onToggle: (myPlayerOnly: boolean) => void;
  positionSelector: SelectedItems<FootballPositions>;
  onPressPosition: (position: FootballPositions) => void;
  multiChoice: boolean;
  /** The positions count for the manager's own players alone. */
  positionsOfOwnOnly?: boolean;
  onReset: () => void;
  close: () => void;
}

/** A list narrowed to the manager's own players, and to positions. Every press takes effect at once. */
export const MyPlayersFilters = ({
  resultsSelector,
  myPlayersOnlySelector,
  onToggle,
  positionSelector,
  onPressPosition,
  multiChoice,
  positionsOfOwnOnly = false,
  onReset,
  close,
}: MyPlayersFiltersProps) => {
  const write = useWrite();
  const isOwnOnly = useAppSelector(myPlayersOnlySelector);
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader
        displayDragIndicator
        title={write('filters.filters')}
        subtitleSelector={resultsSelector}
        closeBottomSheet={close}
        rightIcons={<IconButton neutral icon="Reset" onPress={onReset} />}
      />
      <View style={styles.fields}>
        <BottomSheetToggle
          title={write('gwCenter.impactPlayers.filters.myPlayerOnly')}
          valueSelector={myPlayersOnlySelector}
          onToggle={onToggle}
        />
        <BottomSheetPositionFilter
          positions={getFootballPositions()}
          selectorFunction={positionSelector}
          onPressItem={onPressPosition}
          multiChoice={multiChoice}
          disabled={positionsOfOwnOnly && !isOwnOnly}
        />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({
  fields: { gap: FILTERS_ROW_GAP, paddingHorizontal: MAIN_CONTAINER_PADDING, paddingVertical: MAIN_CONTAINER_PADDING },
});
