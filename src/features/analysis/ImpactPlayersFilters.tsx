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
import { PlayerFiltersSheet } from './PlayerFiltersSheet';

export const ImpactPlayersFilters = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const selectedPosition = useAppSelector(selectImpactPlayersPositionsFilters);
  const tournamentId = useAppSelector(selectImpactPlayersSelectedTournamentShortId);
  const updateFilters = (changes: Partial<Filters>) => {
    dispatch(updateImpactPlayerFilters(changes));
    dispatch(reloadImpactPlayersForTournament(tournamentId));
  };
  return (
    <PlayerFiltersSheet
      resultsSelector={selectImpactPlayersFiltersSubtitle}
      myPlayersOnlySelector={selectImpactPlayersMyPlayerOnly}
      onToggle={(myPlayerOnly) => updateFilters({ myPlayerOnly })}
      positionSelector={selectImpactPlayersPositionsFilters}
      onPressPosition={(position) =>
        updateFilters({ footballPositions: position === selectedPosition ? null : position })
      }
      multiChoice={false}
      onReset={() => updateFilters(DEFAULT_IMPACT_PLAYERS_FILTERS)}
      close={() => goBack()}
    />
  );
};
