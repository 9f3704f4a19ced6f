import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, waitFor } from '@testing-library/react-native';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { LineupSummary } from '@/features/lineupBuilder/summary/LineupSummary';
import { navigationRef } from '@/platform/navigation';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { saveFootballLineup } from '@/store/lineupBuilder/lineupOperations';
import { emptyPosition } from '@/store/lineupBuilder/lineupsSlice';
import { selectCurrentFootballLineup, selectUnsavedLineup } from '@/store/lineupBuilder/selectedLineup';
import { comeToFront } from '@/testing/appState';
import { beginFootballLineup, cardsOf, openLineupBuilder } from '@/testing/lineupBuilder';
import { render } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { LineupSelection } from './LineupSelection';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
// Its packages are modules, which these tests can't load.
jest.mock('@/features/lineupBuilder/summary/history/HistoricalPerformanceChart', () => ({}));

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

test.each([
  ['LineupSelection', LineupSelection],
  ['LineupSummary', LineupSummary],
] as const)('whoever comes back to %s goes on from what another phone has saved meanwhile', async (name, screen) => {
  const [store, other] = [await openLineupBuilder(), await openLineupBuilder()];
  const lineup = Object.values(store.getState().lineups.entities)[0]!;
  for (const { dispatch } of [store, other]) dispatch(setLineupBuilderSelectedLineup({ lineup }));
  renderScreen(name, screen, { params: { editMode: false }, store });
  const [taken, ...others] = cardsOf(lineup);
  await act(async () => {
    comeToFront(false);
    other.dispatch(emptyPosition(lineup.id, taken!));
    await other.dispatch(saveFootballLineup({ lineup: selectCurrentFootballLineup(other.getState())! }));
  });
  jest.setSystemTime(TEST_NOW + 5 * ONE_MINUTE_AS_MS);
  await act(async () => comeToFront(true));
  await waitFor(() => expect(cardsOf(selectCurrentFootballLineup(store.getState())!)).toEqual(others));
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
