import { WIDTH_WITH_DOUBLE_PADDING } from '@/theme/sizes';
import { SliderRow } from './SliderRow';

const TEXT_WIDTH = 66;
const TRACK_WIDTH = WIDTH_WITH_DOUBLE_PADDING - TEXT_WIDTH;

export interface RangeSliderProps {
  title: string;
  min: number;
  max: number;
  step?: number;
  minValue: number;
  maxValue: number;
  /** The maximum stands for everything above it as well. */
  cappedMax?: boolean;
  /** Told when the finger lifts. */
  onValueChanged: (min: number, max: number) => void;
  /** The width of the track. */
  containerWidth?: number;
  disabled?: boolean;
}

export const RangeSlider = ({
  minValue,
  maxValue,
  cappedMax = false,
  onValueChanged,
  containerWidth = TRACK_WIDTH,
  ...row
}: RangeSliderProps) => {
  const write = (value: number) => (cappedMax && value === row.max ? `${value}+` : `${value}`);
  return (
    <SliderRow
      {...row}
      text={`${minValue} - ${write(maxValue)}`}
      textWidth={TEXT_WIDTH}
      low={minValue}
      high={maxValue}
      onChange={onValueChanged}
      write={write}
      width={containerWidth}
    />
  );
};
