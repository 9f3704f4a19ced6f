import { useWrite } from '@/hooks/useWrite';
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
  const write = useWrite();
  return (
    <BottomSheetListSelectorInModal
      title={write('scout.rankings.filters.lastGamesPlayed')}
      items={getLastGamesOptions(useAppSelector(selectPlayersRankingsSport))}
      selectedItemSelector={selectPlayersRankingsLastGames}
      onPressItem={(lastGames) => dispatch(updatePlayersRankingsLastGames(lastGames))}
    />
  );
};
