import { MIN_ALL_AROUND_SCORE } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { RangeSlider } from '@/kit/filters/RangeSlider';
import type { ScoreFilterRecord } from '@/records/market';
import { useAppSelector, type RootState } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

interface ScoreSelectorsProps {
  /** Which window of games it is. */
  title: string;
  scoreFilterSelector: (state: RootState) => ScoreFilterRecord;
  /** Whether the window filters at all. */
  toggleSelector: (state: RootState) => boolean;
  /** Takes the whole filter. */
  setScoreFilter: (filter: ScoreFilterRecord) => void;
  sport: Sports;
}

const AVERAGE = ['filters.VX5Average', 'average_range', 0] as const;
/** What football scores are made of. */
const FOOTBALL_AVERAGES = [
  AVERAGE,
  ['filters.DSAverage', 'decisive_range', 0],
  ['filters.AAAverage', 'all_around_range', MIN_ALL_AROUND_SCORE],
] as const;

/** The averages that players must have over one window of games. */
export const ScoreSelectors = ({
  title,
  scoreFilterSelector,
  toggleSelector,
  setScoreFilter,
  sport,
}: ScoreSelectorsProps) => {
  const translate = useTranslate();
  const filter = useAppSelector(scoreFilterSelector);
  const averages = sport === Sports.VexaloFootball ? FOOTBALL_AVERAGES : [AVERAGE];
  return (
    <BottomSheetExpandableToggle
      title={title}
      valueSelector={toggleSelector}
      onToggle={() => setScoreFilter({ ...filter, enabled: !filter.enabled })}
    >
      {averages.map(([label, field, min]) => {
        const [low, high] = filter[field] ?? [0, 0];
        return (
          <RangeSlider
            key={field}
            title={upperFirst(translate(label))}
            min={min}
            max={100}
            minValue={low}
            maxValue={high}
            onValueChanged={(newLow, newHigh) => setScoreFilter({ ...filter, [field]: [newLow, newHigh] })}
          />
        );
      })}
    </BottomSheetExpandableToggle>
  );
};
