import { useWrite } from '@/hooks/useWrite';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { RangeSlider } from '@/kit/filters/RangeSlider';
import { useAppSelector, type RootState } from '@/store/store';

export interface SwitchableRangesProps<Filter> {
  /** Which window of games it is. */
  title: string;
  scoreFilterSelector: (state: RootState) => Filter;
  /** Whether the window filters at all. */
  toggleSelector: (state: RootState) => boolean;
  /** Takes the whole filter. */
  setScoreFilter: (filter: Filter) => void;
}

interface Props<Filter> extends SwitchableRangesProps<Filter> {
  /** Up to 100, from the least value on. */
  ranges: readonly (readonly [label: TextKey, field: keyof Filter, min: number])[];
}

/** Ranges that show, and count, while their switch is on. */
export const SwitchableRanges = <Filter extends { enabled?: boolean }>({
  title,
  scoreFilterSelector,
  toggleSelector,
  setScoreFilter,
  ranges,
}: Props<Filter>) => {
  const write = useWrite();
  const filter = useAppSelector(scoreFilterSelector);
  return (
    <BottomSheetExpandableToggle
      title={title}
      valueSelector={toggleSelector}
      onToggle={() => setScoreFilter({ ...filter, enabled: !filter.enabled })}
    >
      {ranges.map(([label, field, min]) => {
        const [low, high] = (filter[field] as [number, number] | undefined) ?? [0, 0];
        return (
          <RangeSlider
            key={String(field)}
            title={write(label)}
            min={min}
            max={100}
            minValue={low}
            maxValue={high}
            onValueChanged={(...range) => setScoreFilter({ ...filter, [field]: range })}
          />
        );
      })}
    </BottomSheetExpandableToggle>
  );
};
