import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, waitFor } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { selectUnsavedLineup } from '@/store/lineupBuilder/selectedLineup';
import { beginFootballLineup, openLineupBuilder } from '@/testing/lineupBuilder';
import { render } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { LineupSelection } from './LineupSelection';

testApi();

test.each([
  ['a press on the tab keeps what was picked', StackActions.popToTop(), 1],
  ['the way back gives it up', StackActions.pop(), 0],
])('%s', async (_, action, cards) => {
  const store = await openLineupBuilder();
  await beginFootballLineup(store).pick();
  renderScreen('LineupSelection', LineupSelection, { store });
  await act(async () => navigationRef.dispatch(action));
  expect(selectUnsavedLineup(store.getState())?.cards ?? []).toHaveLength(cards);
});

const Stack = createStackNavigator();
const screensIn = (timeZone: string) => (
  <NavigationContainer key={timeZone} ref={navigationRef}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="LineupSelection" component={LineupSelection} />
    </Stack.Navigator>
  </NavigationContainer>
);

test('whoever finds all screens begun anew goes on with his position; in a new window he begins with the first', async () => {
  const store = await openLineupBuilder();
  const getPosition = () => store.getState().lineupBuilder.positionSelected;
  const first = getPosition();
  await beginFootballLineup(store).pick();
  const position = getPosition();
  const { rerender, unmount } = render(screensIn('Paris'), store);
  await waitFor(() => expect(store.getState().lineupBuilder.playersLoading).toBe(false));
  rerender(screensIn('Tokyo'));
  expect(getPosition()).toBe(position);
  await waitFor(() => expect(store.getState().lineupBuilder.playersLoading).toBe(false));
  unmount(); // as a phone does that closes the screens of an app which lives on
  expect(getPosition()).toBe(first);
});
