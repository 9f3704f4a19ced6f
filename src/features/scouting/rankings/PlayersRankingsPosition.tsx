import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import {
  getBasketballPositionsOptions,
  getFootballPositionsOptions,
  getPlayerRankingsBaseballPositions,
} from '@/i18n/positionOptions';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updatePlayersRankingsFilters } from '@/store/scouting/playersRankings';
import { selectPlayersRankingsPosition, selectPlayersRankingsSport } from '@/store/scouting/rankingsFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';

const getPositionOptions = (sport: Sports): { name: string; value: string }[] => {
  if (sport === Sports.VexaloBasketball) return getBasketballPositionsOptions();
  return sport === Sports.VexaloBaseball ? getPlayerRankingsBaseballPositions() : getFootballPositionsOptions();
};

export const PlayersRankingsPosition = () => {
  const dispatch = useAppDispatch();
  const t = useT();
  return (
    <BottomSheetListSelectorInModal<string>
      title={t('scout.rankings.filters.filterByPosition')}
      items={getPositionOptions(useAppSelector(selectPlayersRankingsSport))}
      selectedItemSelector={selectPlayersRankingsPosition}
      onPressItem={(position) => dispatch(updatePlayersRankingsFilters({ position }))}
    />
  );
};
