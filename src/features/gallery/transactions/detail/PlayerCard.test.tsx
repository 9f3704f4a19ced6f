import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import type { CardRecord } from '@/records/cards';
import type { PlayerRecord } from '@/records/players';
import { render } from '@/testing/render';
import { PlayerCard } from './PlayerCard';

const Stack = createStackNavigator();
const SheetScreen = () => (
  <PlayerCard card={{ TokenId: 'c' } as CardRecord} player={{ DisplayName: 'Ann' } as PlayerRecord} />
);
const advanceTime = (ms: number) => act(() => jest.advanceTimersByTime(ms));

test.each([
  [true, 'Settings'],
  [false, 'Card'],
])(
  'opens the tapped card unless the sheet is closed first (closed: %s, current route: %s)',
  (closesSheet, expectedRoute) => {
    jest.useFakeTimers();
    render(
      <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Settings' }, { name: 'Sheet' }] }}>
        <Stack.Navigator>
          <Stack.Screen name="Settings">{() => null}</Stack.Screen>
          <Stack.Screen name="Sheet" component={SheetScreen} />
          <Stack.Screen name="Card">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
    advanceTime(100);
    fireEvent.press(screen.getByRole('button', { name: 'Ann' }));
    advanceTime(400);
    if (closesSheet) act(() => navigationRef.goBack());
    advanceTime(200);
    expect(navigationRef.getCurrentRoute()?.name).toBe(expectedRoute);
  },
);
