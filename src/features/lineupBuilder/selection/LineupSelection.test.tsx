import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, waitFor } from '@testing-library/react-native';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { LineupSummary } from '@/features/lineupBuilder/summary/LineupSummary';
import { navigationRef } from '@/platform/navigation';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { saveFootballLineup } from '@/store/lineupBuilder/lineupOperations';
import { removeCardFromLineup } from '@/store/lineupBuilder/lineupsSlice';
import { selectCurrentFootballLineup, selectUnsavedLineup } from '@/store/lineupBuilder/selectedLineup';
import { setAppActive } from '@/testing/appState';
import { createFootballLineup, cardsOf, createLineupBuilderStore } from '@/testing/lineupBuilder';
import { render } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { TEST_NOW } from '@/testing/testNow';
import { LineupSelection } from './LineupSelection';

jest.mock('@/platform/appState', () => jest.requireActual('@/testing/appState'));
// Jest can't load the ES modules that the chart imports.
jest.mock('@/features/lineupBuilder/summary/history/HistoricalPerformanceChart', () => ({}));

testApi();

test.each([
  ['tapping the tab keeps the picked cards', StackActions.popToTop(), 1],
  ['going back discards the picked cards', StackActions.pop(), 0],
])('%s', async (_, action, cardCount) => {
  const store = await createLineupBuilderStore();
  await createFootballLineup(store).pick();
  renderScreen('LineupSelection', LineupSelection, { store });
  await act(async () => navigationRef.dispatch(action));
  expect(selectUnsavedLineup(store.getState())?.cards ?? []).toHaveLength(cardCount);
});

test.each([
  ['LineupSelection', LineupSelection],
  ['LineupSummary', LineupSummary],
] as const)('updates %s with changes from another device when the user returns to the app', async (name, screen) => {
  const [store, otherStore] = [await createLineupBuilderStore(), await createLineupBuilderStore()];
  const lineup = Object.values(store.getState().lineups.entities)[0]!;
  for (const { dispatch } of [store, otherStore]) dispatch(setLineupBuilderSelectedLineup({ lineup }));
  renderScreen(name, screen, { params: { editMode: false }, store });
  const [removedCard, ...remainingCards] = cardsOf(lineup);
  await act(async () => {
    setAppActive(false);
    otherStore.dispatch(removeCardFromLineup(lineup.id, removedCard!));
    await otherStore.dispatch(saveFootballLineup({ lineup: selectCurrentFootballLineup(otherStore.getState())! }));
  });
  jest.setSystemTime(TEST_NOW + 5 * ONE_MINUTE_AS_MS);
  await act(async () => setAppActive(true));
  await waitFor(() => expect(cardsOf(selectCurrentFootballLineup(store.getState())!)).toEqual(remainingCards));
});

const Stack = createStackNavigator();
const createScreens = (timeZone: string) => (
  <NavigationContainer key={timeZone} ref={navigationRef}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="LineupSelection" component={LineupSelection} />
    </Stack.Navigator>
  </NavigationContainer>
);

test('keeps the selected position when all screens are remounted, and resets it when they are closed', async () => {
  const store = await createLineupBuilderStore();
  const getSelectedPosition = () => store.getState().lineupBuilder.positionSelected;
  const initialPosition = getSelectedPosition();
  await createFootballLineup(store).pick();
  const selectedPosition = getSelectedPosition();
  const { rerender, unmount } = render(createScreens('Paris'), store);
  await waitFor(() => expect(store.getState().lineupBuilder.playersLoading).toBe(false));
  rerender(createScreens('Tokyo'));
  expect(getSelectedPosition()).toBe(selectedPosition);
  await waitFor(() => expect(store.getState().lineupBuilder.playersLoading).toBe(false));
  unmount(); // Simulates the OS closing the screens while the app keeps running.
  expect(getSelectedPosition()).toBe(initialPosition);
});
