import { Sports } from '@/constants/sports';
import {
  getBaseballPositionsAuctions,
  getBasketballPositionsShort,
  getFootballPositionsExtended,
} from '@/i18n/positionOptions';
import type { GameFilters } from '@/store/filters/gameFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getSportFields } from '@/utils/sportFields';
import { BottomSheetPositionFilter } from './BottomSheetPositionFilter';

const getMarketPositions = (sport: Sports): { name: string; value: string }[] => {
  if (sport === Sports.VexaloBasketball) return getBasketballPositionsShort();
  return sport === Sports.VexaloBaseball ? getBaseballPositionsAuctions() : getFootballPositionsExtended();
};

type PositionFields = ReturnType<typeof getSportFields>['positions'];

interface PositionFilterProps {
  list: GameFilters<Record<PositionFields, string[]>>;
  /** In place of those that the market knows. */
  getPositions?: (sport: Sports) => { name: string; value: string }[];
}

/** Of the sport that the list is filtered by, where it has any. */
export const PositionFilter = ({
  list: { select, change },
  getPositions = getMarketPositions,
}: PositionFilterProps) => {
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  const field = getSportFields(sport).positions;
  const chosen = useAppSelector(select[field]);
  if (!useAppSelector(select.isShown(field))) return null;
  return (
    <BottomSheetPositionFilter
      positions={getPositions(sport)}
      selectorFunction={select[field]}
      onPressItem={(position) => dispatch(change.update({ [field]: getNewValuesOnPressItem(chosen, position) }))}
    />
  );
};
