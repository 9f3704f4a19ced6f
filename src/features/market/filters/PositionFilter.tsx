import { BottomSheetPositionFilter } from '@/components/filters/BottomSheetPositionFilter';
import { Sports } from '@/constants/sports';
import { useLocale } from '@/hooks/useLocale';
import {
  getBaseballPositionsAuctions,
  getBasketballPositionsShort,
  getFootballPositionsExtended,
} from '@/i18n/positionOptions';
import { getSportFields } from '@/store/market/sportFields';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getNewValuesOnPressItem } from '@/utils/filters';
import type { FilterProps } from './filteredList';

const getPositions = (sport: Sports): { name: string; value: string }[] => {
  if (sport === Sports.VexaloBasketball) return getBasketballPositionsShort();
  return sport === Sports.VexaloBaseball ? getBaseballPositionsAuctions() : getFootballPositionsExtended();
};

export const PositionFilter = ({ list: { select, change } }: FilterProps) => {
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
