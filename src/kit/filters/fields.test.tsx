import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AgeSelector } from '@/components/filters/AgeSelector';
import { Locales } from '@/constants/locales';
import { DatePicker } from '@/platform/datePicker';
import { createStore } from '@/store/store';
import { setLocale } from '@/store/user/userSlice';
import { render } from '@/testing/render';
import { BottomSheetDateRangePicker } from './BottomSheetDateRangePicker';
import { BottomSheetPriceInput } from './BottomSheetPriceInput';
import { DatePickerModal } from './DatePickerModal';
import { OrangeSwitch } from './OrangeSwitch';
import { renderBottomSheetEmbeddedListItem } from './renderBottomSheetEmbeddedListItem';

test.each([
  [Locales.fr, '12,5', '12,55', '12.55', '12,55'],
  [Locales.fr, '12,5', '12,5,', '12.5', '12,5'],
  [Locales.enGb, '12.5', '12,', '12.', '12.'],
  [Locales.enGb, '12.5', '', '', ''],
])(
  'in %s, shows the right price after %s is changed to "%s"',
  (locale, initialText, typedText, storedValue, finalText) => {
    let price = '';
    const Price = () => {
      const [value, setValue] = useState('12.5');
      price = value;
      const isInvalid = (text: string) => Number.isNaN(Number(text));
      return <BottomSheetPriceInput label="Price" value={value} setValue={setValue} customCheckError={isInvalid} />;
    };
    const store = createStore();
    store.dispatch(setLocale(locale));
    render(<Price />, store);
    const field = screen.getByLabelText('Price');
    expect(field.props.value).toBe(initialText);
    fireEvent.changeText(field, typedText);
    expect(price).toBe(storedValue);
    expect(field.props.value).toBe(finalText);
    expect(screen.queryByRole('alert')).toBeNull();
  },
);

test("mounts a new row when the item changes, so that an ongoing touch can't select the new item", () => {
  const renderRow = (name: string) => {
    const item = { name, value: name };
    return renderBottomSheetEmbeddedListItem({ items: [item], onPressItem: () => {} })({ item, index: 0 });
  };
  const { rerender } = render(renderRow('Milo'));
  const miloRow = screen.getByRole('button');
  rerender(renderRow('Hugo'));
  expect(screen.getByRole('button')).not.toBe(miloRow);
});

test.each<[string, [number, number] | undefined, boolean, string]>([
  ['shows the stored range', [18, 30], false, '18 - 30'],
  ['shows the maximum for a higher stored age', [18, 99], false, '18 - 45+'],
  ['shows all ages by default', undefined, false, '15 - 45+'],
  ['ignores the stored range and is disabled while the U23 switch is on', [18, 30], true, '23 - 45+'],
])('the age filter %s', (_, storedValue, isU23Only, text) => {
  const setAgeRange = jest.fn();
  render(
    <AgeSelector
      ageRangeSelector={() => storedValue}
      setAgeRange={setAgeRange}
      u23OnlySelector={() => isU23Only}
      toggleU23Only={() => {}}
    />,
  );
  expect(screen.queryByText(text)).not.toBeNull();
  expect(screen.getByLabelText('Age, to')).toHaveAccessibilityValue({ text: text.split(' - ')[1] });
  fireEvent(screen.getByLabelText('Age, from'), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(setAgeRange).toHaveBeenCalledTimes(isU23Only ? 0 : 1);
});

test('moves the end of a date range if the new start is later, disallows future dates, and keeps the range when a calendar is dismissed', () => {
  const start = '2026-11-02T10:00:00.000Z';
  const end = '2026-11-20T10:00:00.000Z';
  const setStartValue = jest.fn();
  const setEndValue = jest.fn();
  const Range = () => {
    const [range, setRange] = useState([start, end]);
    setStartValue.mockImplementation((...newRange: string[]) => setRange(newRange));
    return (
      <BottomSheetDateRangePicker
        startValueSelector={() => range[0]}
        endValueSelector={() => range[1]}
        setStartValue={setStartValue}
        setEndValue={setEndValue}
      />
    );
  };
  render(<Range />);
  fireEvent.press(screen.getByRole('button', { name: '02/11/2026' }));
  const getCalendarProps = () => screen.UNSAFE_getByType(DatePicker).props;
  const openedAt = Date.now();
  expect(Math.abs(getCalendarProps().maxDate!.getTime() - openedAt)).toBeLessThan(5000);
  // The iOS calendar reports every day that the user taps, not only the last one.
  for (const day of ['2026-11-25T10:00', '2026-11-20T18:00']) act(() => void getCalendarProps().onPick(new Date(day)));
  const [firstPick, finalPick] = ['2026-11-25T00:00', '2026-11-20T00:00'].map((day) => new Date(day).toISOString());
  expect(setStartValue.mock.calls).toEqual([
    [firstPick, new Date('2026-11-25T23:59:59.999').toISOString()],
    [finalPick, end],
  ]);
  act(() => void getCalendarProps().onDismiss());
  fireEvent.press(screen.getAllByRole('button', { name: '20/11/2026' })[1]!);
  const { minDate, maxDate, onPick, onDismiss } = getCalendarProps();
  expect(minDate?.toISOString()).toBe(finalPick);
  expect(maxDate?.getTime()).toBeLessThan(openedAt + 5000);
  act(() => void onPick(new Date('2026-11-05T08:30')));
  act(() => void onDismiss());
  expect(setEndValue.mock.calls).toEqual([[new Date('2026-11-05T23:59:59.999').toISOString()]]); // end of the day
  expect(screen.UNSAFE_queryByType(DatePicker)).toBeNull();
});

test('keeps the iOS calendar open while days are selected', () => {
  const onDismiss = jest.fn();
  render(<DatePicker date={new Date()} onPick={() => {}} onDismiss={onDismiss} />);
  fireEvent(screen.UNSAFE_getByProps({ displayIOS: 'inline' }), 'pickerDismiss');
  expect(onDismiss).not.toHaveBeenCalled();
});

test('screen readers can close the calendar', () => {
  const onDismiss = jest.fn();
  render(<DatePickerModal date={new Date()} onPick={() => {}} onDismiss={onDismiss} />);
  fireEvent(screen.getByRole('button', { name: 'Close' }), 'accessibilityTap');
  expect(onDismiss).toHaveBeenCalled();
});

test('a switch follows the alignment of its row on iOS', () => {
  render(<OrangeSwitch label="U23 only" onValueChange={() => {}} />);
  expect(screen.getByRole('switch')).toHaveStyle({ alignSelf: 'auto' });
});
