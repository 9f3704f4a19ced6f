import { useT } from '@/hooks/useT';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { updateLineupBuilderFilters } from '@/store/lineupBuilder/actions';
import { selectLineupBuilderPlayersFilters } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, type RootState } from '@/store/store';

const selectShowPlayersWithoutGame = (state: RootState) => selectLineupBuilderPlayersFilters(state).showNgPlayers;

/** Toggles whether players without a game in the gameweek are listed. */
export const ShowNgPlayers = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetToggle
      title={t('lineupBuilder.preferences.showNGPlayers')}
      valueSelector={selectShowPlayersWithoutGame}
      onToggle={(showNgPlayers) => dispatch(updateLineupBuilderFilters({ showNgPlayers }))}
    />
  );
};
