import { useT } from '@/hooks/useT';
import { getLastGamesOptions } from '@/i18n/lastGamesOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import {
  selectPlayersRankingsLastGames,
  selectPlayersRankingsSport,
  updatePlayersRankingsLastGames,
} from '@/store/scouting/rankingsFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';

export const PlayersRankingsLastGames = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  return (
    <BottomSheetListSelectorInModal
      title={t('scout.rankings.filters.lastGamesPlayed')}
      items={getLastGamesOptions(useAppSelector(selectPlayersRankingsSport))}
      selectedItemSelector={selectPlayersRankingsLastGames}
      onPressItem={(lastGames) => dispatch(updatePlayersRankingsLastGames(lastGames))}
    />
  );
};
