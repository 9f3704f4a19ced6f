import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { getLastGamesOptions } from '@/i18n/lastGamesOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import {
  selectPlayersRankingsLastGames,
  selectPlayersRankingsSport,
  updatePlayersRankingsLastGames,
} from '@/store/scouting/rankingsFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

export const PlayersRankingsLastGames = () => {
  const dispatch = useAppDispatch();
  const translate = useTranslate();
  const goBack = useGoBack();
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('scout.rankings.filters.lastGamesPlayed'))}
      items={getLastGamesOptions(useAppSelector(selectPlayersRankingsSport))}
      selectedItemSelector={selectPlayersRankingsLastGames}
      onPressItem={(lastGames) => dispatch(updatePlayersRankingsLastGames(lastGames))}
      onClose={() => goBack('PlayersRankingsLastGames')}
    />
  );
};
