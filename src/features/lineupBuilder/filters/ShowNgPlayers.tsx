import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { updateLineupBuilderFilters } from '@/store/lineupBuilder/actions';
import { selectLineupBuilderPlayersFilters } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, type RootState } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

const selectShowNgPlayers = (state: RootState) => selectLineupBuilderPlayersFilters(state).showNgPlayers;

/** Offers also players who have no game in the gameweek. */
export const ShowNgPlayers = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetToggle
      title={upperFirst(translate('lineupBuilder.preferences.showNGPlayers'))}
      valueSelector={selectShowNgPlayers}
      onToggle={(showNgPlayers) => dispatch(updateLineupBuilderFilters({ showNgPlayers }))}
    />
  );
};
