import { useT } from '@/hooks/useT';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateLongTermLeaderboardsSelectedLeague } from '@/store/results/longTermLeaderboardsOperations';
import {
  selectLongTermLeaderboardsLeaguesOptions,
  selectLongTermLeaderboardsSelectedLeagueId,
} from '@/store/results/longTermLeaderboardsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Bottom sheet to select one of the month's leagues. */
export const LongTermLeaguesLeagueSelector = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <BottomSheetListSelectorInModal
      title={t('gwCenter.managers.selectTournament')}
      items={useAppSelector(selectLongTermLeaderboardsLeaguesOptions)}
      selectedItemSelector={selectLongTermLeaderboardsSelectedLeagueId}
      onPressItem={(id) => dispatch(updateLongTermLeaderboardsSelectedLeague(id))}
    />
  );
};
