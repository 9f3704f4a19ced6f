import { useWrite } from '@/hooks/useWrite';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { updateLineupBuilderFilters } from '@/store/lineupBuilder/actions';
import { selectLineupBuilderPlayersFilters } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, type RootState } from '@/store/store';

const selectShowNgPlayers = (state: RootState) => selectLineupBuilderPlayersFilters(state).showNgPlayers;

/** Offers also players who have no game in the gameweek. */
export const ShowNgPlayers = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetToggle
      title={write('lineupBuilder.preferences.showNGPlayers')}
      valueSelector={selectShowNgPlayers}
      onToggle={(showNgPlayers) => dispatch(updateLineupBuilderFilters({ showNgPlayers }))}
    />
  );
};
