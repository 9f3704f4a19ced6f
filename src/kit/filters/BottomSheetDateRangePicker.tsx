import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Body } from '@/kit/text/Body';
import { SPACING } from '@/theme/sizes';
import { BottomSheetDateInput, type DateSelector } from './BottomSheetDateInput';
import { FieldBox } from './FieldBox';

interface BottomSheetDateRangePickerProps {
  startValueSelector: DateSelector;
  endValueSelector: DateSelector;
  setStartValue: (date: string) => void;
  setEndValue: (date: string) => void;
  disabled?: boolean;
}

/** Days are chosen, and count whole. A range ends no earlier than it begins. */
export const BottomSheetDateRangePicker = ({
  startValueSelector,
  endValueSelector,
  setStartValue,
  setEndValue,
  disabled,
}: BottomSheetDateRangePickerProps) => {
  const write = useWrite();
  return (
    <FieldBox>
      <View style={styles.row}>
        <View style={styles.column}>
          <Body colorRef="onSurfaceVariant">{write('gallery.overview.from')}</Body>
          <BottomSheetDateInput
            valueSelector={startValueSelector}
            setValue={(day) => setStartValue(startOfDay(day).toISOString())}
            maxDateValueSelector={endValueSelector}
            disabled={disabled}
          />
        </View>
        <View style={styles.column}>
          <Body colorRef="onSurfaceVariant">{write('gallery.overview.to')}</Body>
          <BottomSheetDateInput
            valueSelector={endValueSelector}
            setValue={(day) => setEndValue(endOfDay(day).toISOString())}
            minDateValueSelector={startValueSelector}
            disabled={disabled}
          />
        </View>
      </View>
    </FieldBox>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.l },
  column: { flex: 1, gap: SPACING.s },
});
