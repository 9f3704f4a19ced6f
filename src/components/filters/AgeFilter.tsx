import type { ListFilters } from '@/store/filters/listFilters';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { AgeSelector } from './AgeSelector';

interface AgeFilterProps {
  list: ListFilters<{ ageRange: [number, number]; u23Only: boolean }>;
}

export const AgeFilter = ({ list: { select, change } }: AgeFilterProps) => {
  const dispatch = useAppDispatch();
  const isU23Only = useAppSelector(select.u23Only);
  return (
    <AgeSelector
      ageRangeSelector={select.ageRange}
      setAgeRange={(min, max) => dispatch(change.update({ ageRange: [min, max] }))}
      u23OnlySelector={select.u23Only}
      toggleU23Only={() => dispatch(change.update({ u23Only: !isU23Only }))}
    />
  );
};
