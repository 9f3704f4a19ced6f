import { fireEvent, screen } from '@testing-library/react-native';
import { useGoBack } from '@/hooks/useGoBack';
import type { ListItem } from '@/i18n/listItems';
import { navigationRef } from '@/platform/navigation';
import { renderScreen } from '@/testing/renderScreen';
import { BottomSheetListSelectorInModal } from './BottomSheetListSelectorInModal';

const items: ListItem<number | string>[] = [
  { name: 'text', value: '5' },
  { name: 'number', value: 5, extraData: 'more' },
  { name: 'off', value: 6, disabled: true },
];

test.each([
  [false, 'radio', 'BottomTabNavigator'],
  [true, 'checkbox', 'LanguagePicker'],
] as const)(
  'reports whether the tapped option was already selected (multiple choice: %s)',
  (multiChoice, role, expectedRoute) => {
    const onPressItem = jest.fn();
    renderScreen('LanguagePicker', () => {
      const goBack = useGoBack();
      return (
        <BottomSheetListSelectorInModal
          title="Numbers"
          items={items}
          multiChoice={multiChoice}
          selectedItemSelector={() => (multiChoice ? [5] : 5)}
          onPressItem={onPressItem}
          onClose={() => goBack('LanguagePicker')}
        />
      );
    });
    expect(screen.getAllByRole(role, { checked: true })).toEqual([screen.getByRole(role, { name: 'number' })]);
    fireEvent.press(screen.getByText('off'));
    fireEvent.press(screen.getByText('number'));
    expect(onPressItem.mock.calls).toEqual([[5, true, 'more']]);
    expect(navigationRef.getCurrentRoute()?.name).toBe(expectedRoute);
  },
);
