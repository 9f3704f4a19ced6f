import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { pickCandidate } from '@/store/lineupBuilder/actions';
import { selectLineupBuilderBasketballCards } from '@/store/lineupBuilder/americanCandidates';
import { holdNextResponse } from '@/testing/holdNextResponse';
import { createBasketballLineup, createLineupBuilderStore } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { LineupSelectionFooter } from './LineupSelectionFooter';

const mockPush = jest.fn();
jest.mock('@/hooks/useNavigationPush', () => ({ useNavigationPush: () => mockPush }));
testApi();

test('stays on the screen if another card is picked while saving, and opens the summary on the next tap', async () => {
  const store = await createLineupBuilderStore(Sports.VexaloBasketball);
  const { id } = await createBasketballLineup(store, store.getState().lineupBuilderDrafts.ids[0]!);
  renderScreen('LineupSelection', LineupSelectionFooter, { store });
  const { responded, arrive } = holdNextResponse();
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  await act(() => responded);
  act(() => store.dispatch(pickCandidate(selectLineupBuilderBasketballCards(store.getState())[0]!)));
  arrive();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Next' })).not.toBeBusy());
  expect(mockPush).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  await waitFor(() => expect(mockPush).toHaveBeenCalled());
  expect(store.getState().lineups.entities[id]?.cards.filter((card) => !!card)).toHaveLength(2);
});

test("keeps the remove button's hit area away from the middle of the card", async () => {
  const store = await createLineupBuilderStore(Sports.VexaloBasketball);
  await createBasketballLineup(store, store.getState().lineupBuilderDrafts.ids[0]!);
  renderScreen('LineupSelection', LineupSelectionFooter, { store });
  expect(screen.getByRole('button', { name: /^Delete: / }).props.hitSlop.left).toBe(0);
});
