import { useGoBack } from '@/hooks/useGoBack';
import { resetMatchupsFilters, updateMatchupsFilters } from '@/store/analysis/choices';
import {
  selectMatchupsFiltersSubtitle,
  selectMatchupsMyPlayerOnly,
  selectMatchupsPositionsFilters,
} from '@/store/analysis/matchupsSelectors';
import { fetchMatchupsForLeague } from '@/store/analysis/operations';
import { useAppDispatch, type AppThunk } from '@/store/store';
import { PlayerFiltersSheet } from './PlayerFiltersSheet';

export const MatchupsFilters = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const dispatchAndRefetch = (action: AppThunk<void>) => {
    dispatch(action);
    void dispatch(fetchMatchupsForLeague({}));
  };
  return (
    <PlayerFiltersSheet
      multiChoice
      positionsRequireOwnPlayers
      resultsSelector={selectMatchupsFiltersSubtitle}
      myPlayersOnlySelector={selectMatchupsMyPlayerOnly}
      onToggle={(myPlayerOnly) => dispatchAndRefetch(updateMatchupsFilters({ myPlayerOnly }))}
      positionSelector={selectMatchupsPositionsFilters}
      onPressPosition={(position) => dispatchAndRefetch(updateMatchupsFilters({ footballPositions: [position] }))}
      onReset={() => dispatchAndRefetch(resetMatchupsFilters())}
      close={() => goBack()}
    />
  );
};
