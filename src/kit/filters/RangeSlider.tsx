import { WIDTH_WITH_DOUBLE_PADDING } from '@/theme/sizes';
import { SliderRow } from './SliderRow';

const VALUE_TEXT_WIDTH = 66;
const TRACK_WIDTH = WIDTH_WITH_DOUBLE_PADDING - VALUE_TEXT_WIDTH;

export interface RangeSliderProps {
  title: string;
  min: number;
  max: number;
  step?: number;
  minValue: number;
  maxValue: number;
  /** Whether `max` includes all higher values. It is then shown with a plus sign, such as "45+". */
  cappedMax?: boolean;
  /** Called when the touch ends. */
  onValueChanged: (min: number, max: number) => void;
  /** Width of the track. */
  containerWidth?: number;
  disabled?: boolean;
}

export const RangeSlider = ({
  minValue,
  maxValue,
  cappedMax = false,
  onValueChanged,
  containerWidth = TRACK_WIDTH,
  ...rowProps
}: RangeSliderProps) => {
  const formatValue = (value: number) => (cappedMax && value === rowProps.max ? `${value}+` : `${value}`);
  return (
    <SliderRow
      {...rowProps}
      text={`${minValue} - ${formatValue(maxValue)}`}
      textWidth={VALUE_TEXT_WIDTH}
      low={minValue}
      high={maxValue}
      onChange={onValueChanged}
      formatValue={formatValue}
      width={containerWidth}
    />
  );
};
