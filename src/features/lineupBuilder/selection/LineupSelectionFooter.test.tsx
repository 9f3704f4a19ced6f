import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { pickCandidate } from '@/store/lineupBuilder/actions';
import { selectLineupBuilderBasketballCards } from '@/store/lineupBuilder/americanCandidates';
import { holdNextAnswer } from '@/testing/holdNextAnswer';
import { beginBasketballLineup, openLineupBuilder } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { LineupSelectionFooter } from './LineupSelectionFooter';

const mockPush = jest.fn();
jest.mock('@/hooks/useNavigationPush', () => ({ useNavigationPush: () => mockPush }));
testApi();

test('"Next" leads to the summary once no card is picked while it saves', async () => {
  const store = await openLineupBuilder(Sports.VexaloBasketball);
  const { id } = await beginBasketballLineup(store, store.getState().lineupBuilderDrafts.ids[0]!);
  renderScreen('LineupSelection', LineupSelectionFooter, { store });
  const { given, arrive } = holdNextAnswer();
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  await act(() => given);
  act(() => store.dispatch(pickCandidate(selectLineupBuilderBasketballCards(store.getState())[0]!)));
  arrive();
  await waitFor(() => expect(screen.getByRole('button', { name: 'Next' })).not.toBeBusy());
  expect(mockPush).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  await waitFor(() => expect(mockPush).toHaveBeenCalled());
  expect(store.getState().lineups.entities[id]?.cards.filter((entry) => !!entry)).toHaveLength(2);
});

test("a press in the middle of a picked card doesn't take it out: the cross in its corner feels none of it", async () => {
  const store = await openLineupBuilder(Sports.VexaloBasketball);
  await beginBasketballLineup(store, store.getState().lineupBuilderDrafts.ids[0]!);
  renderScreen('LineupSelection', LineupSelectionFooter, { store });
  expect(screen.getByRole('button', { name: /^Delete: / }).props.hitSlop.left).toBe(0);
});
