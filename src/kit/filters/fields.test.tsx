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
])('in %s, %s that is changed to "%s"', (locale, before, typed, held, after) => {
  let price = '';
  const Price = () => {
    const [value, setValue] = useState('12.5');
    price = value;
    const isWrong = (text: string) => Number.isNaN(Number(text));
    return <BottomSheetPriceInput label="Price" value={value} setValue={setValue} customCheckError={isWrong} />;
  };
  const store = createStore();
  store.dispatch(setLocale(locale));
  render(<Price />, store);
  const field = screen.getByLabelText('Price');
  expect(field.props.value).toBe(before);
  fireEvent.changeText(field, typed);
  expect(price).toBe(held);
  expect(field.props.value).toBe(after);
  expect(screen.queryByRole('alert')).toBeNull();
});

test('a finger on a row presses none that takes its place', () => {
  const row = (name: string) => {
    const item = { name, value: name };
    return renderBottomSheetEmbeddedListItem({ items: [item], onPressItem: () => {} })({ item, index: 0 });
  };
  const { rerender } = render(row('Milo'));
  const milo = screen.getByRole('button');
  rerender(row('Hugo'));
  expect(screen.getByRole('button')).not.toBe(milo);
});

test.each<[string, [number, number] | undefined, boolean, string]>([
  ['a range', [18, 30], false, '18 - 30'],
  ['the highest age, which stands for all above it', [18, 99], false, '18 - 45+'],
  ['no range yet', undefined, false, '15 - 45+'],
  ['a range that the switch overrules', [18, 30], true, '23 - 45+'],
])('ages: %s', (_, held, isU23Only, text) => {
  const setAgeRange = jest.fn();
  render(
    <AgeSelector
      ageRangeSelector={() => held}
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

test('a range begins by today and takes its end along, ends neither before it begins nor after today, and a calendar that is left changes nothing', () => {
  const start = '2026-11-02T10:00:00.000Z';
  const end = '2026-11-20T10:00:00.000Z';
  const setStartValue = jest.fn();
  const setEndValue = jest.fn();
  const Range = () => {
    const [range, setRange] = useState([start, end]);
    setStartValue.mockImplementation((...changed: string[]) => setRange(changed));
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
  const calendar = () => screen.UNSAFE_getByType(DatePicker).props;
  const opened = Date.now();
  expect(Math.abs(calendar().maxDate!.getTime() - opened)).toBeLessThan(5000);
  // An iPhone's calendar tells the first day too, which is only passed.
  for (const day of ['2026-11-25T10:00', '2026-11-20T18:00']) act(() => void calendar().onPick(new Date(day)));
  const [passed, chosen] = ['2026-11-25T00:00', '2026-11-20T00:00'].map((day) => new Date(day).toISOString());
  expect(setStartValue.mock.calls).toEqual([
    [passed, new Date('2026-11-25T23:59:59.999').toISOString()],
    [chosen, end],
  ]);
  act(() => void calendar().onDismiss());
  fireEvent.press(screen.getAllByRole('button', { name: '20/11/2026' })[1]!);
  const { minDate, maxDate, onPick, onDismiss } = calendar();
  expect(minDate?.toISOString()).toBe(chosen);
  expect(maxDate?.getTime()).toBeLessThan(opened + 5000);
  act(() => void onPick(new Date('2026-11-05T08:30')));
  act(() => void onDismiss());
  expect(setEndValue.mock.calls).toEqual([[new Date('2026-11-05T23:59:59.999').toISOString()]]); // the whole day
  expect(screen.UNSAFE_queryByType(DatePicker)).toBeNull();
});

test("an iPhone's calendar stays open while days are chosen in it", () => {
  const close = jest.fn();
  render(<DatePicker date={new Date()} onPick={() => {}} onDismiss={close} />);
  fireEvent(screen.UNSAFE_getByProps({ displayIOS: 'inline' }), 'pickerDismiss');
  expect(close).not.toHaveBeenCalled();
});

test('screen readers find a way out of a calendar', () => {
  const close = jest.fn();
  render(<DatePickerModal date={new Date()} onPick={() => {}} onDismiss={close} />);
  fireEvent(screen.getByRole('button', { name: 'Close' }), 'accessibilityTap');
  expect(close).toHaveBeenCalled();
});

test('an iPhone lays a switch where its row wants it', () => {
  render(<OrangeSwitch label="U23 only" onValueChange={() => {}} />);
  expect(screen.getByRole('switch')).toHaveStyle({ alignSelf: 'auto' });
});
