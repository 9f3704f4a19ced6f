import { act, screen, waitFor } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { navigationRef } from '@/platform/navigation';
import type { LineupBuilderLineupRecord } from '@/records/lineupBuilder';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { deleteFootballLineup, saveFootballLineup, saveLineup } from '@/store/lineupBuilder/lineupOperations';
import { selectUnsavedLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderPlayersLoading } from '@/store/lineupBuilder/selectors';
import { createFootballLineup, createLineupBuilderStore } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { openUnsavedLineup, saveLineupOrShowError } from './openLineup';
import { LineupSummary } from './summary/LineupSummary';

// Its charts import packages that tests can't load.
jest.mock('./summary/LineupSummaryCarousel', () => ({ LineupSummaryCarousel: () => null }));

const api = testApi();

test('reopens an unsaved football lineup in the card selection', async () => {
  const store = await createLineupBuilderStore();
  await createFootballLineup(store).pick();
  renderScreen('LineupBuilder', () => null, { store });
  act(() => store.dispatch(openUnsavedLineup()));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ params: { screen: 'LineupSelection' } });
  await waitFor(() => expect(selectLineupBuilderPlayersLoading(store.getState())).toBe(false));
});

test.each(['new', 'changed'])('keeps a %s lineup whose save failed while its summary was open', async (state) => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const store = await createLineupBuilderStore();
  const { lineup, pick } = createFootballLineup(store);
  await pick();
  if (state === 'changed') {
    await store.dispatch(saveFootballLineup({ lineup: lineup() }));
    await pick();
  }
  renderScreen('LineupSummary', LineupSummary, { params: { editMode: true }, store });
  api.fault('POST_CREATE_LINEUP', '500');
  await act(() => store.dispatch(saveFootballLineup({ lineup: lineup() })));
  act(() => navigationRef.goBack());
  expect(selectUnsavedLineup(store.getState())).toBeDefined();
});

test('requests the summary of a basketball lineup once its change is saved', async () => {
  const store = await createLineupBuilderStore(Sports.VexaloBasketball);
  const lineup = Object.values(store.getState().lineups.entities)[0] as LineupBuilderLineupRecord;
  store.dispatch(setLineupBuilderSelectedLineup({ lineup }));
  api.delay('POST_CREATE_BASKETBALL_LINEUP', 200);
  const saving = store.dispatch(saveLineup({ lineup }));
  renderScreen('LineupSummary', LineupSummary, { params: { editMode: true }, store });
  await act(() => saving);
  await waitFor(() => expect(screen.getByText(/^Proj: \d/)).toBeOnTheScreen());
  expect(api.requests().filter(({ path }) => path.includes('fullDivisionId'))).toHaveLength(1);
});

test.each(['saved again', 'deleted'])(
  'shows no error for a failed save if the lineup is already being %s',
  async (nextChange) => {
    jest.spyOn(console, 'error').mockImplementation(() => {});
    const store = await createLineupBuilderStore();
    const { lineup, pick } = createFootballLineup(store);
    await pick();
    renderScreen('LineupBuilder', () => null, { store });
    const navigate = jest.spyOn(navigationRef, 'dispatch');
    api.fault('POST_CREATE_LINEUP', '500');
    const save = () => store.dispatch(saveLineupOrShowError(lineup()));
    const remove = () => store.dispatch(deleteFootballLineup({ lineup: lineup() }));
    await act(() => Promise.all([save(), nextChange === 'deleted' ? remove() : save()]));
    expect(navigate).not.toHaveBeenCalled();
  },
);
