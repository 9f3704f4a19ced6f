import { useState } from 'react';
import { longLocalizedDate } from '@/constants/time';
import { useGetLocalizedDate } from '@/hooks/useGetLocalizedDate';
import { FilledButton } from '@/kit/buttons/FilledButton';
import { isAndroid } from '@/platform/operatingSystem';
import { useAppSelector, type RootState } from '@/store/store';
import { DatePickerModal } from './DatePickerModal';

export type DateSelector = (state: RootState) => string | null | undefined;

interface BottomSheetDateInputProps {
  /** A date as the API writes them. Without one there is no button. */
  valueSelector: DateSelector;
  setValue: (date: string) => void;
  /** The calendar opens. An iPhone's tells each day that is passed until the right one is found. */
  onOpen?: () => void;
  minDateValueSelector?: DateSelector;
  disabled?: boolean;
}

const none = () => undefined;

export const BottomSheetDateInput = ({
  valueSelector,
  setValue,
  onOpen,
  minDateValueSelector = none,
  disabled,
}: BottomSheetDateInputProps) => {
  const getLocalizedDate = useGetLocalizedDate();
  const value = useAppSelector(valueSelector);
  const min = useAppSelector(minDateValueSelector);
  /** While the calendar is open: nobody picks a later moment. */
  const [openedAt, setOpenedAt] = useState<Date>();
  if (!value) return null;
  const pick = (date: Date) => {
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
          minDate={min ? new Date(min) : undefined}
          maxDate={openedAt}
          onPick={pick}
          onDismiss={() => setOpenedAt(undefined)}
        />
      )}
    </>
  );
};
