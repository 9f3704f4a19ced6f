import { useState } from 'react';
import { longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { isAndroid } from '@/platform/operatingSystem';
import { useAppSelector, type RootState } from '@/store/store';
import { DatePickerModal } from './DatePickerModal';

export type DateSelector = (state: RootState) => string | null | undefined;

interface BottomSheetDateInputProps {
  /** Selects an ISO date. If there is none, the button is hidden. */
  valueSelector: DateSelector;
  setValue: (date: string) => void;
  /**
   * Called when the calendar opens. Except on Android, the calendar stays open and calls `setValue` for every day that
   * the user selects.
   */
  onOpen?: () => void;
  minDateValueSelector?: DateSelector;
  disabled?: boolean;
}

const selectNoDate = () => undefined;

export const BottomSheetDateInput = ({
  valueSelector,
  setValue,
  onOpen,
  minDateValueSelector = selectNoDate,
  disabled,
}: BottomSheetDateInputProps) => {
  const getLocalizedDate = useGetLocalizedDate();
  const value = useAppSelector(valueSelector);
  const minDate = useAppSelector(minDateValueSelector);
  /**
   * Time at which the calendar was opened, which is also the latest date that can be selected. `undefined` while it is
   * closed.
   */
  const [openedAt, setOpenedAt] = useState<Date>();
  if (!value) return null;
  const selectDate = (date: Date) => {
    if (isAndroid) setOpenedAt(undefined);
    setValue(date.toISOString());
  };
  return (
    <>
      <FilledButton
        neutralAlt
        icon="DateRange"
        title={getLocalizedDate(value, longLocalizedDate)}
        onPress={() => {
          setOpenedAt(new Date());
          onOpen?.();
        }}
        disabled={disabled}
      />
      {openedAt && (
        <DatePickerModal
          date={new Date(value)}
          minDate={minDate ? new Date(minDate) : undefined}
          maxDate={openedAt}
          onPick={selectDate}
          onDismiss={() => setOpenedAt(undefined)}
        />
      )}
    </>
  );
};
