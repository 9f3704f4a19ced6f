import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import type { CardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { render } from '@/testing/render';
import { PlayerCard } from './PlayerCard';

const Stack = createStackNavigator();
const Sheet = () => (
  <PlayerCard card={{ TokenId: 'c' } as CardRecord} player={{ DisplayName: 'Ann' } as PlayerRecord} />
);
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test.each([
  [true, 'Settings'],
  [false, 'Card'],
])('a card that was pressed in a sheet which closes meanwhile (%s) leads to %s', (closes, expected) => {
  jest.useFakeTimers();
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Settings' }, { name: 'Sheet' }] }}>
      <Stack.Navigator>
        <Stack.Screen name="Settings">{() => null}</Stack.Screen>
        <Stack.Screen name="Sheet" component={Sheet} />
        <Stack.Screen name="Card">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  pass(100);
  fireEvent.press(screen.getByRole('button', { name: 'Ann' }));
  pass(400);
  if (closes) act(() => navigationRef.goBack());
  pass(200);
  expect(navigationRef.getCurrentRoute()?.name).toBe(expected);
});
