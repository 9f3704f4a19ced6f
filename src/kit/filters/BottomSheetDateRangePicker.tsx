import { endOfDay } from 'date-fns/endOfDay';
import { startOfDay } from 'date-fns/startOfDay';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/hooks/useT';
import { Body } from '@/kit/text/Body';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { BottomSheetDateInput, type DateSelector } from './BottomSheetDateInput';
import { FieldBox } from './FieldBox';

interface BottomSheetDateRangePickerProps {
  startValueSelector: DateSelector;
  endValueSelector: DateSelector;
  /** Receives both dates, because selecting a start date after the end date also moves the end date. */
  setStartValue: (start: string, end: string) => void;
  setEndValue: (date: string) => void;
  disabled?: boolean;
}

/**
 * Date range filter that includes the whole first and last day. Selecting a start date after the end date moves the end
 * date to the same day.
 */
export const BottomSheetDateRangePicker = ({
  startValueSelector,
  endValueSelector,
  setStartValue,
  setEndValue,
  disabled,
}: BottomSheetDateRangePickerProps) => {
  const t = useT();
  const end = useAppSelector(endValueSelector) ?? '';
  /**
   * End date when the calendar was opened. It is restored if the user first taps a start date after it and then an
   * earlier one.
   */
  const [initialEnd, setInitialEnd] = useState(end);
  const selectStart = (day: string) => {
    const start = startOfDay(day).toISOString();
    setStartValue(start, start > initialEnd ? endOfDay(day).toISOString() : initialEnd);
  };
  return (
    <FieldBox>
      <View style={styles.row}>
        <View style={styles.column}>
          <Body colorRef="onSurfaceVariant">{t('gallery.overview.from')}</Body>
          <BottomSheetDateInput
            valueSelector={startValueSelector}
            setValue={selectStart}
            onOpen={() => setInitialEnd(end)}
            disabled={disabled}
          />
        </View>
        <View style={styles.column}>
          <Body colorRef="onSurfaceVariant">{t('gallery.overview.to')}</Body>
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
