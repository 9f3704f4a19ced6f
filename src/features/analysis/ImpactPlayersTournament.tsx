import { useT } from '@/hooks/useT';
import { useTournamentsRequest } from '@/hooks/useTournamentsRequest';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateImpactPlayerTournament } from '@/store/analysis/choices';
import { selectImpactPlayersSelectedTournamentShortId } from '@/store/analysis/impactPlayersSelectors';
import { selectGroupedGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

export const ImpactPlayersTournament = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('gwCenter.managers.selectTournament')}
      items={useAppSelector(selectGroupedGameweekTournaments)}
      request={useTournamentsRequest()}
      selectedItemSelector={selectImpactPlayersSelectedTournamentShortId}
      onPressItem={(shortId) => dispatch(updateImpactPlayerTournament(shortId))}
    />
  );
};
