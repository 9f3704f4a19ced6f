import { useGoBack } from '@/hooks/useGoBack';
import { resetMatchupsFilters, updateMatchupsFilters } from '@/store/analysis/choices';
import {
  selectMatchupsFiltersSubtitle,
  selectMatchupsMyPlayerOnly,
  selectMatchupsPositionsFilters,
} from '@/store/analysis/matchupsSelectors';
import { fetchMatchupsForLeague } from '@/store/analysis/operations';
import { useAppDispatch, type PlainOperation } from '@/store/store';
import { MyPlayersFilters } from './MyPlayersFilters';

export const MatchupsFilters = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const change = (update: PlainOperation<void>) => {
    dispatch(update);
    void dispatch(fetchMatchupsForLeague({}));
  };
  return (
    <MyPlayersFilters
      multiChoice
      positionsOfOwnOnly
      resultsSelector={selectMatchupsFiltersSubtitle}
      myPlayersOnlySelector={selectMatchupsMyPlayerOnly}
      onToggle={(myPlayerOnly) => change(updateMatchupsFilters({ myPlayerOnly }))}
      positionSelector={selectMatchupsPositionsFilters}
      onPressPosition={(position) => change(updateMatchupsFilters({ footballPositions: [position] }))}
      onReset={() => change(resetMatchupsFilters())}
      close={() => goBack()}
    />
  );
};
