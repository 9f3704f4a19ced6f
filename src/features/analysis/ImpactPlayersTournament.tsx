import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateImpactPlayerTournament } from '@/store/analysis/choices';
import { selectImpactPlayerSelectedTournamentId } from '@/store/analysis/impactPlayersSelectors';
import { selectGroupedGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const ImpactPlayersTournament = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('gwCenter.managers.selectTournament'))}
      items={useAppSelector(selectGroupedGameweekTournaments)}
      selectedItemSelector={selectImpactPlayerSelectedTournamentId}
      onPressItem={(shortId) => dispatch(updateImpactPlayerTournament(shortId))}
      onClose={() => goBack('ImpactPlayersTournament')}
    />
  );
};
