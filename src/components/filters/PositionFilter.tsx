import { Sports } from '@/constants/sports';
import {
  getBaseballPositionsAuctions,
  getBasketballPositionsShort,
  getFootballPositionsExtended,
} from '@/i18n/positionOptions';
import type { ListFilters } from '@/store/filters/listFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import { getSportFilterFields } from '@/utils/getSportFilterFields';
import { BottomSheetPositionFilter } from './BottomSheetPositionFilter';

const getMarketPositions = (sport: Sports): { name: string; value: string }[] => {
  if (sport === Sports.VexaloBasketball) return getBasketballPositionsShort();
  return sport === Sports.VexaloBaseball ? getBaseballPositionsAuctions() : getFootballPositionsExtended();
};

type PositionField = ReturnType<typeof getSportFilterFields>['positions'];

interface PositionFilterProps {
  list: ListFilters<Record<PositionField, string[]>>;
  /** Returns the positions to offer. Defaults to the positions that the market uses. */
  getPositions?: (sport: Sports) => { name: string; value: string }[];
}

/** Offers the positions of the selected sport. Hidden for sports that don't have the filter. */
export const PositionFilter = ({
  list: { select, change },
  getPositions = getMarketPositions,
}: PositionFilterProps) => {
  const dispatch = useAppDispatch();
  const sport = useAppSelector(select.sport);
  const field = getSportFilterFields(sport).positions;
  const selectedPositions = useAppSelector(select[field]);
  if (!useAppSelector(select.isShown(field))) return null;
  return (
    <BottomSheetPositionFilter
      positions={getPositions(sport)}
      selectorFunction={select[field]}
      onPressItem={(position) =>
        dispatch(change.update({ [field]: getNewValuesOnPressItem(selectedPositions, position) }))
      }
    />
  );
};
