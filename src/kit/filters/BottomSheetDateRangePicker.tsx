import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { StyleSheet, View } from 'react-native';
import { useWrite } from '@/hooks/useWrite';
import { Body } from '@/kit/text/Body';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { BottomSheetDateInput, type DateSelector } from './BottomSheetDateInput';
import { FieldBox } from './FieldBox';

interface BottomSheetDateRangePickerProps {
  startValueSelector: DateSelector;
  endValueSelector: DateSelector;
  /** The end comes along: it may have moved. */
  setStartValue: (start: string, end: string) => void;
  setEndValue: (date: string) => void;
  disabled?: boolean;
}

/** Days are chosen, and count whole. A range ends no earlier than it begins: a later beginning takes the end along. */
export const BottomSheetDateRangePicker = ({
  startValueSelector,
  endValueSelector,
  setStartValue,
  setEndValue,
  disabled,
}: BottomSheetDateRangePickerProps) => {
  const write = useWrite();
  const end = useAppSelector(endValueSelector) ?? '';
  const begin = (day: string) => {
    const start = startOfDay(day).toISOString();
    setStartValue(start, start > end ? endOfDay(day).toISOString() : end);
  };
  return (
    <FieldBox>
      <View style={styles.row}>
        <View style={styles.column}>
          <Body colorRef="onSurfaceVariant">{write('gallery.overview.from')}</Body>
          <BottomSheetDateInput valueSelector={startValueSelector} setValue={begin} disabled={disabled} />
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
