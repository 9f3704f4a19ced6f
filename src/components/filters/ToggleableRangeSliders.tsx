import { useT } from '@/hooks/useT';
import type { TextKey } from '@/i18n/translate';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { RangeSlider } from '@/kit/filters/RangeSlider';
import { useAppSelector, type RootState } from '@/store/store';

export interface ScoreSelectorsProps<Filter> {
  /** Tells the user how many recent games the filter covers. */
  title: string;
  scoreFilterSelector: (state: RootState) => Filter;
  /** Whether the filter is switched on. */
  toggleSelector: (state: RootState) => boolean;
  /** Receives the whole filter, not only the changed range. */
  setScoreFilter: (filter: Filter) => void;
}

interface ToggleableRangeSlidersProps<Filter> extends ScoreSelectorsProps<Filter> {
  /** Each range extends from `min` to 100. */
  ranges: readonly (readonly [label: TextKey, field: keyof Filter, min: number])[];
}

/** Range sliders under a switch. The ranges are shown and applied only while the switch is on. */
export const ToggleableRangeSliders = <Filter extends { enabled?: boolean }>({
  title,
  scoreFilterSelector,
  toggleSelector,
  setScoreFilter,
  ranges,
}: ToggleableRangeSlidersProps<Filter>) => {
  const t = useT();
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
            title={t(label)}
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
