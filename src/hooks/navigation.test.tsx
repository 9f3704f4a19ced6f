import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { AppRoutes } from '@/navigation/routeParameters';
import { navigationRef } from '@/platform/navigation';
import { render } from '@/testing/render';
import { useGoBack } from './useGoBack';
import { useNavigationPush } from './useNavigationPush';

const Stack = createStackNavigator<AppRoutes>();
const ROUTES = ['BottomTabNavigator', 'Settings', 'SelectedPlayer', 'Card', 'CardsOwnedModal'] as const;

/** What the screens hold, from the lowest to the topmost. */
const screens: { push: ReturnType<typeof useNavigationPush>; goBack: ReturnType<typeof useGoBack> }[] = [];
const Screen = () => {
  const push = useNavigationPush();
  const goBack = useGoBack();
  useEffect(() => {
    screens.push({ push, goBack });
  }, [push, goBack]);
  return null;
};

beforeEach(() => {
  screens.length = 0;
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {ROUTES.map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

type Route = ['Settings'] | ['CardsOwnedModal', object] | ['SelectedPlayer', { id: string }] | ['Card', object];
const open = (...route: Route) => act(() => screens.at(-1)!.push(...(route as ['Settings'])));
const shown = () =>
  navigationRef
    .getRootState()!
    .routes.slice(1)
    .map(({ name }) => name);

test.each<[string, Route, Route, number]>([
  ['the same page', ['Settings'], ['Settings'], 1],
  ['another page', ['Settings'], ['CardsOwnedModal', { routeId: '1' }], 2],
  ['the same player', ['SelectedPlayer', { id: 'p1' }], ['SelectedPlayer', { id: 'p1' }], 1],
  ['another player', ['SelectedPlayer', { id: 'p1' }], ['SelectedPlayer', { id: 'p2' }], 2],
  ['the same card', ['Card', { cardId: 'c1' }], ['Card', { cardId: 'c1' }], 1],
  ['another card', ['Card', { cardId: 'c1' }], ['Card', { cardId: 'c2' }], 2],
  ['an offer of a card that lies there by its auction', ['Card', { auctionId: '1' }], ['Card', { offerId: '2' }], 1],
])('a second tap that leads to %s', (_, first, second, count) => {
  open(...first);
  open(...second);
  expect(shown()).toHaveLength(count);
});

test('two taps before anything is drawn open one page', () => {
  const { push } = screens.at(-1)!;
  act(() => {
    push('SelectedPlayer', { id: 'p1' });
    push('SelectedPlayer', { id: 'p1' });
  });
  expect(shown()).toEqual(['SelectedPlayer']);
});

test('a cross that is pressed twice closes one of two cards', () => {
  open('Card', { cardId: 'c1' });
  open('Card', { cardId: 'c2' });
  const { goBack } = screens.at(-1)!;
  act(() => {
    goBack('Card');
    goBack('Card');
  });
  expect(shown()).toEqual(['Card']);
});

test('a sheet can close itself and open the next one in one press', () => {
  open('Card', { cardId: 'c1' });
  open('CardsOwnedModal', {});
  const { goBack, push } = screens.at(-1)!;
  act(() => {
    goBack('CardsOwnedModal');
    push('Card', { cardId: 'c2' });
  });
  expect(shown()).toEqual(['Card', 'Card']);
});

test('a covered screen cannot close what lies above it', () => {
  open('Settings');
  const { goBack } = screens.at(-1)!;
  open('Card', { cardId: 'c1' });
  act(() => goBack('Settings'));
  expect(shown()).toEqual(['Settings', 'Card']);
});
