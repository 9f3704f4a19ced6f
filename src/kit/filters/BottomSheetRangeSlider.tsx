import { FieldBox } from './FieldBox';
import { RangeSlider, type RangeSliderProps } from './RangeSlider';

export const BottomSheetRangeSlider = (props: RangeSliderProps) => (
  <FieldBox>
    <RangeSlider {...props} />
  </FieldBox>
);
