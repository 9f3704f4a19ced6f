import { DEFAULT_IMPACT_PLAYERS_FILTERS } from '@/constants/analysis';
import { useGoBack } from '@/hooks/useGoBack';
import type { ImpactPlayersFilters as Filters } from '@/records/analysis';
import { reloadImpactPlayersForTournament, updateImpactPlayerFilters } from '@/store/analysis/choices';
import {
  selectImpactPlayersFiltersSubtitle,
  selectImpactPlayersMyPlayerOnly,
  selectImpactPlayersPositionsFilters,
  selectImpactPlayersSelectedTournamentShortId,
} from '@/store/analysis/impactPlayersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MyPlayersFilters } from './MyPlayersFilters';

export const ImpactPlayersFilters = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const chosen = useAppSelector(selectImpactPlayersPositionsFilters);
  const tournament = useAppSelector(selectImpactPlayersSelectedTournamentShortId);
  const update = (changes: Partial<Filters>) => {
    dispatch(updateImpactPlayerFilters(changes));
    dispatch(reloadImpactPlayersForTournament(tournament));
  };
  return (
    <MyPlayersFilters
      resultsSelector={selectImpactPlayersFiltersSubtitle}
      myPlayersOnlySelector={selectImpactPlayersMyPlayerOnly}
      onToggle={(myPlayerOnly) => update({ myPlayerOnly })}
      positionSelector={selectImpactPlayersPositionsFilters}
      onPressPosition={(position) => update({ footballPositions: position === chosen ? null : position })}
      multiChoice={false}
      onReset={() => update(DEFAULT_IMPACT_PLAYERS_FILTERS)}
      close={() => goBack()}
    />
  );
};
