import { Sports } from '@/constants/sports';
import { useLocale } from '@/hooks/useLocale';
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

type GetPositions = (sport: Sports) => { name: string; value: string }[];

/** Those by which the market is filtered. */
const getMarketPositions: GetPositions = (sport) => {
  if (sport === Sports.VexaloBasketball) return getBasketballPositionsShort();
  return sport === Sports.VexaloBaseball ? getBaseballPositionsAuctions() : getFootballPositionsExtended();
};

type PositionFields = ReturnType<typeof getSportFields>['positions'];

/** Of the sport that the list is filtered by. */
export const PositionFilter = ({
  list: { select, change },
  getPositions = getMarketPositions,
}: {
  list: GameFilters<Record<PositionFields, string[]>>;
  getPositions?: GetPositions;
}) => {
  useLocale(); // in which the options are written
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  const field = getSportFields(sport).positions;
  const chosen = useAppSelector(select[field]);
  return (
    <BottomSheetPositionFilter
      positions={getPositions(sport)}
      selectorFunction={select[field]}
      onPressItem={(position) => dispatch(change.update({ [field]: getNewValuesOnPressItem(chosen, position) }))}
    />
  );
};
