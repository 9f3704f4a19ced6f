import { FieldBox } from './FieldBox';
import { Slider, type SliderProps } from './Slider';

interface BottomSheetSliderProps extends SliderProps {
  /** It lies in a box with other fields. */
  embedded?: boolean;
}

export const BottomSheetSlider = ({ embedded, ...slider }: BottomSheetSliderProps) => (
  <FieldBox embedded={embedded}>
    <Slider {...slider} />
  </FieldBox>
);
