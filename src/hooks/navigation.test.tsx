import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { RouteParameters } from '@/navigation/routeParameters';
import { navigationRef } from '@/platform/navigation';
import { render } from '@/testing/render';
import { useGoBack } from './useGoBack';
import { useNavigationPush } from './useNavigationPush';

const Stack = createStackNavigator<RouteParameters>();
const ROUTE_NAMES = ['BottomTabNavigator', 'Settings', 'SelectedPlayer', 'Card', 'CardsOwnedModal'] as const;

/** Navigation functions of the mounted screens, from bottom to top. */
const navigationFunctions: { push: ReturnType<typeof useNavigationPush>; goBack: ReturnType<typeof useGoBack> }[] = [];
const Screen = () => {
  const push = useNavigationPush();
  const goBack = useGoBack();
  useEffect(() => {
    navigationFunctions.push({ push, goBack });
  }, [push, goBack]);
  return null;
};

beforeEach(() => {
  navigationFunctions.length = 0;
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {ROUTE_NAMES.map((name) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

type PushArguments = ['Settings'] | ['CardsOwnedModal', object] | ['SelectedPlayer', { id: string }] | ['Card', object];
const openRoute = (...route: PushArguments) => act(() => navigationFunctions.at(-1)!.push(...(route as ['Settings'])));
const getOpenRouteNames = () =>
  navigationRef
    .getRootState()!
    .routes.slice(1)
    .map(({ name }) => name);

test.each<[string, PushArguments, PushArguments, number]>([
  ['the same page', ['Settings'], ['Settings'], 1],
  ['another page', ['Settings'], ['CardsOwnedModal', { routeId: '1' }], 2],
  ['the same player', ['SelectedPlayer', { id: 'p1' }], ['SelectedPlayer', { id: 'p1' }], 1],
  ['another player', ['SelectedPlayer', { id: 'p1' }], ['SelectedPlayer', { id: 'p2' }], 2],
  ['the same card', ['Card', { cardId: 'c1' }], ['Card', { cardId: 'c1' }], 1],
  ['another card', ['Card', { cardId: 'c1' }], ['Card', { cardId: 'c2' }], 2],
  ['the same card by its offer instead of its auction', ['Card', { auctionId: '1' }], ['Card', { offerId: '2' }], 1],
])('opens each page only once when a second tap leads to %s', (_, firstRoute, secondRoute, expectedPageCount) => {
  openRoute(...firstRoute);
  openRoute(...secondRoute);
  expect(getOpenRouteNames()).toHaveLength(expectedPageCount);
});

test('opens one page for two taps before the next render', () => {
  const { push } = navigationFunctions.at(-1)!;
  act(() => {
    push('SelectedPlayer', { id: 'p1' });
    push('SelectedPlayer', { id: 'p1' });
  });
  expect(getOpenRouteNames()).toEqual(['SelectedPlayer']);
});

test('closes only one of two cards when the close button is tapped twice', () => {
  openRoute('Card', { cardId: 'c1' });
  openRoute('Card', { cardId: 'c2' });
  const { goBack } = navigationFunctions.at(-1)!;
  act(() => {
    goBack('Card');
    goBack('Card');
  });
  expect(getOpenRouteNames()).toEqual(['Card']);
});

test('lets a modal close itself and open the next screen in one tap', () => {
  openRoute('Card', { cardId: 'c1' });
  openRoute('CardsOwnedModal', {});
  const { goBack, push } = navigationFunctions.at(-1)!;
  act(() => {
    goBack('CardsOwnedModal');
    push('Card', { cardId: 'c2' });
  });
  expect(getOpenRouteNames()).toEqual(['Card', 'Card']);
});

test("doesn't let a covered screen close the one above it", () => {
  openRoute('Settings');
  const { goBack } = navigationFunctions.at(-1)!;
  openRoute('Card', { cardId: 'c1' });
  act(() => goBack('Settings'));
  expect(getOpenRouteNames()).toEqual(['Settings', 'Card']);
});
