import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { selectGroupedGameweekTournaments } from '@/store/gameweeks/tournamentSelectors';
import { updateRankingsTournament } from '@/store/results/leaderboardsOperations';
import { selectLeaderboardsSelectedTournament } from '@/store/results/leaderboardsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/** The tournament that is ranked. */
export const LeaderboardsTournament = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('gwCenter.managers.selectTournament'))}
      items={useAppSelector(selectGroupedGameweekTournaments)}
      selectedItemSelector={selectLeaderboardsSelectedTournament}
      onPressItem={(tournament) => dispatch(updateRankingsTournament(tournament))}
      onClose={() => goBack('LeaderboardsTournament')}
    />
  );
};
