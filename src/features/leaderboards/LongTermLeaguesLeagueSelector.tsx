import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateLongTermLeaderboardsSelectedLeague } from '@/store/results/longTermLeaderboardsOperations';
import {
  selectLongTermLeaderboardsLeaguesOptions,
  selectLongTermLeaderboardsSelectedLeagueId,
} from '@/store/results/longTermLeaderboardsSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/** One of the month's leagues. */
export const LongTermLeaguesLeagueSelector = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('gwCenter.managers.selectTournament'))}
      items={useAppSelector(selectLongTermLeaderboardsLeaguesOptions)}
      selectedItemSelector={selectLongTermLeaderboardsSelectedLeagueId}
      onPressItem={(id) => dispatch(updateLongTermLeaderboardsSelectedLeague(id))}
      onClose={() => goBack('LongTermLeaguesLeagueSelector')}
    />
  );
};
