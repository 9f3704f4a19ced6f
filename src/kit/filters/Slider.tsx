import { WIDTH_WITH_DOUBLE_PADDING } from '@/theme/layout';
import { SliderRow } from './SliderRow';

const TEXT_WIDTH = 36;
const TRACK_WIDTH = WIDTH_WITH_DOUBLE_PADDING - TEXT_WIDTH;

export interface SliderProps {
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

export const Slider = ({
  value,
  valueSuffix = '',
  onValueChanged,
  containerWidth = TRACK_WIDTH,
  ...row
}: SliderProps) => (
  <SliderRow
    {...row}
    text={`${value}${valueSuffix}`}
    textWidth={TEXT_WIDTH}
    low={value}
    onChange={onValueChanged}
    width={containerWidth}
  />
);
