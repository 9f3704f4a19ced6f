import { WIDTH_WITH_DOUBLE_PADDING } from '@/theme/sizes';
import { FieldBox } from './FieldBox';
import { SliderRow } from './SliderRow';

interface BottomSheetSliderProps extends SliderProps {
  /** It lies in a box with other fields. */
  embedded?: boolean;
}

export const BottomSheetSlider = ({ embedded, ...slider }: BottomSheetSliderProps) => (
  <FieldBox embedded={embedded}>
    <Slider {...slider} />
  </FieldBox>
);

const TEXT_WIDTH = 36;
const TRACK_WIDTH = WIDTH_WITH_DOUBLE_PADDING - TEXT_WIDTH;

interface SliderProps {
  title?: string;
  /** What screen readers call it, where its title stands elsewhere. */
  label?: string;
  min: number;
  max: number;
  step?: number;
  value: number;
  valueSuffix?: string;
  /** Told when the finger lifts. */
  onValueChanged: (value: number) => void;
  /** The width of the track. */
  containerWidth?: number;
  disabled?: boolean;
}

const Slider = ({ value, valueSuffix = '', onValueChanged, containerWidth = TRACK_WIDTH, ...row }: SliderProps) => (
  <SliderRow
    {...row}
    text={`${value}${valueSuffix}`}
    textWidth={TEXT_WIDTH}
    low={value}
    onChange={onValueChanged}
    width={containerWidth}
  />
);
