import { AgeSelector } from '@/components/filters/AgeSelector';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { FilterProps } from './filteredList';

export const AgeFilter = ({ list: { select, change } }: FilterProps) => {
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
