import { act, screen } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { fullGameweeksReceived } from '@/store/gameweeks/fullGameweeksSlice';
import { getAllGameweeksForSport } from '@/store/gameweeks/operationTypes';
import { lineupBuilderSportUpdated, setLineupBuilderDraftOpenedById } from '@/store/lineupBuilder/lineupBuilderSlice';
import { draftAdded, fetchDrafts, lineupBuilderSelectedGameweekChanged } from '@/store/lineupBuilder/operationTypes';
import { createStore } from '@/store/store';
import { buildGameweek } from '@/testing/gameweeks';
import { renderScreen } from '@/testing/renderScreen';
import { LineupBuilderScreen } from './LineupBuilderScreen';

jest.mock('@/platform/appState', () => ({ isAppActive: () => true, onAppStateChange: () => () => {} }));

test('keeps a closed draft closed after a refresh fails', () => {
  jest.useFakeTimers();
  const store = createStore();
  const sport = Sports.VexaloBasketball;
  const gameweek = buildGameweek(121, '2026-12-14T12:00:00Z', '2026-12-21T12:00:00Z', { sport });
  const meta = { arg: undefined, requestId: '' };
  store.dispatch(lineupBuilderSportUpdated({ sport }));
  store.dispatch(lineupBuilderSelectedGameweekChanged(gameweek));
  const drafts = [{ draft_id: 'default' }];
  store.dispatch(fetchDrafts.fulfilled({ drafts, gameweekId: gameweek.id, sport }, meta));
  store.dispatch(setLineupBuilderDraftOpenedById(''));
  store.dispatch(fetchDrafts.rejected(undefined, meta));
  renderScreen('LineupBuilder', LineupBuilderScreen, { store });
  act(() => jest.advanceTimersByTime(ONE_MINUTE_AS_MS));
  expect(store.getState().lineupBuilder.draftOpenedById).toBe('');
});

test('doesn’t count the lineups of a copied draft until they have loaded', () => {
  const store = createStore();
  const sport = Sports.VexaloBasketball;
  const gameweek = buildGameweek(121, '2026-12-14T12:00:00Z', '2026-12-21T12:00:00Z', { sport });
  const draft = { draft_id: 'd0002', draft_name: 'Copy' };
  store.dispatch(lineupBuilderSportUpdated({ sport }));
  store.dispatch(lineupBuilderSelectedGameweekChanged(gameweek));
  store.dispatch(draftAdded({ ...draft, gameweekId: gameweek.id, sport }));
  renderScreen('LineupBuilder', LineupBuilderScreen, { store });
  expect(screen.getByText('Copy')).toBeTruthy();
  expect(screen.queryByText('No lineups')).toBeNull();
  const response = { drafts: [draft], gameweekId: gameweek.id, sport };
  act(() => void store.dispatch(fetchDrafts.fulfilled(response, { arg: undefined, requestId: '' })));
  expect(screen.getByText('No lineups')).toBeTruthy();
});

test('shows a message and disables adding drafts until the sport has a gameweek', () => {
  const store = createStore();
  const sport = Sports.VexaloBaseball;
  store.dispatch(lineupBuilderSportUpdated({ sport }));
  store.dispatch(getAllGameweeksForSport.fulfilled([], { arg: sport, requestId: '' }));
  renderScreen('LineupBuilder', LineupBuilderScreen, { store });
  expect(screen.getByText('This data will be available soon')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Add draft' })).toBeDisabled();
  const firstGameweek = buildGameweek(240, '2026-12-11T12:00:00Z', '2026-12-14T12:00:00Z', { sport });
  act(() => void store.dispatch(fullGameweeksReceived([firstGameweek])));
  expect(screen.getByRole('button', { name: 'Add draft' })).toBeEnabled();
});
