import { WIDTH_WITH_DOUBLE_PADDING } from '@/theme/sizes';
import { FieldBox } from './FieldBox';
import { SliderRow } from './SliderRow';

interface BottomSheetSliderProps extends SliderProps {
  /** Whether the slider is inside a box with other fields. */
  embedded?: boolean;
}

export const BottomSheetSlider = ({ embedded, ...sliderProps }: BottomSheetSliderProps) => (
  <FieldBox embedded={embedded}>
    <Slider {...sliderProps} />
  </FieldBox>
);

const VALUE_TEXT_WIDTH = 36;
const TRACK_WIDTH = WIDTH_WITH_DOUBLE_PADDING - VALUE_TEXT_WIDTH;

interface SliderProps {
  title?: string;
  /** Accessibility label, if the title is shown elsewhere. */
  label?: string;
  min: number;
  max: number;
  step?: number;
  value: number;
  valueSuffix?: string;
  /** Called when the touch ends. */
  onValueChanged: (value: number) => void;
  /** Width of the track. */
  containerWidth?: number;
  disabled?: boolean;
}

const Slider = ({
  value,
  valueSuffix = '',
  onValueChanged,
  containerWidth = TRACK_WIDTH,
  ...rowProps
}: SliderProps) => (
  <SliderRow
    {...rowProps}
    text={`${value}${valueSuffix}`}
    textWidth={VALUE_TEXT_WIDTH}
    low={value}
    onChange={onValueChanged}
    width={containerWidth}
  />
);
