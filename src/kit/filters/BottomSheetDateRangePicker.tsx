import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { useState } from 'react';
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
  /** As the calendar found it: days that are only passed on the way to another one don't move it. */
  const [endBefore, setEndBefore] = useState(end);
  const begin = (day: string) => {
    const start = startOfDay(day).toISOString();
    setStartValue(start, start > endBefore ? endOfDay(day).toISOString() : endBefore);
  };
  return (
    <FieldBox>
      <View style={styles.row}>
        <View style={styles.column}>
          <Body colorRef="onSurfaceVariant">{write('gallery.overview.from')}</Body>
          <BottomSheetDateInput
            valueSelector={startValueSelector}
            setValue={begin}
            onOpen={() => setEndBefore(end)}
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
