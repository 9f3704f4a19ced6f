import { StyleSheet, View } from 'react-native';
import { MAX_AGE_SELECTABLE } from '@/constants/filters';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetRangeSlider } from '@/kit/filters/BottomSheetRangeSlider';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { useAppSelector, type RootState } from '@/store/store';
import { FILTERS_ROW_GAP } from '@/theme/sizes';
import { capitalize } from '@/utils/texts';

const MIN_AGE = 15;
/** Minimum age shown by the slider while it is disabled because the U23 switch is on. */
const U23_SLIDER_MIN_AGE = 23;

interface AgeSelectorProps {
  /** If this or `setAgeRange` is missing, only the U23 switch is shown. */
  ageRangeSelector?: (state: RootState) => readonly [number, number] | undefined;
  setAgeRange?: (min: number, max: number) => void;
  u23OnlySelector: (state: RootState) => boolean;
  toggleU23Only: () => void;
}

const selectUndefined = () => undefined;

export const AgeSelector = ({
  ageRangeSelector = selectUndefined,
  setAgeRange,
  u23OnlySelector,
  toggleU23Only,
}: AgeSelectorProps) => {
  const translate = useTranslate();
  const t = useT();
  const [min, max] = useAppSelector(ageRangeSelector) ?? [0, MAX_AGE_SELECTABLE];
  const isU23Only = useAppSelector(u23OnlySelector);
  return (
    <View style={styles.column}>
      {ageRangeSelector !== selectUndefined && setAgeRange && (
        <BottomSheetRangeSlider
          cappedMax
          title={capitalize(translate('filters.age'))}
          min={MIN_AGE}
          max={MAX_AGE_SELECTABLE}
          minValue={isU23Only ? U23_SLIDER_MIN_AGE : Math.max(min, MIN_AGE)}
          maxValue={isU23Only ? MAX_AGE_SELECTABLE : Math.min(max, MAX_AGE_SELECTABLE)}
          disabled={isU23Only}
          onValueChanged={setAgeRange}
        />
      )}
      <BottomSheetToggle title={t('filters.u23Eligible')} valueSelector={u23OnlySelector} onToggle={toggleU23Only} />
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: FILTERS_ROW_GAP } });
