import { StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useCap240Odds } from '@/features/lineupBuilder/useCap240Odds';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigationRef } from '@/platform/navigation';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { createLineupBuilderStore } from '@/testing/lineupBuilder';
import { render } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { LineupStrengthDetail } from './LineupStrengthDetail';
import { FootballStrengthButton } from './LineupSummaryFootballStrength';

const api = testApi();

const DIVISION_ID = 'football-gw0561-global-cap-division-8';
const StrengthBadge = () => <FootballStrengthButton strength={60} indicators={useCap240Odds(DIVISION_ID, 200)} />;
const StrengthBadgeAndModal = (props: ScreenProps<'LineupStrengthDetailModal'>) => (
  <>
    <StrengthBadge />
    <LineupStrengthDetail {...props} />
  </>
);

test('adds the odds to an open modal when they arrive, even while another screen covers it', async () => {
  const store = await createLineupBuilderStore();
  const lineup = Object.values(store.getState().lineups.entities).find(
    (draftLineup) => 'competitionId' in draftLineup && draftLineup.competitionId.includes('global-cap'),
  );
  store.dispatch(setLineupBuilderSelectedLineup({ lineup }));
  renderScreen('LineupStrengthDetailModal', StrengthBadgeAndModal, { store, params: { strength: 60 } });
  act(() => navigationRef.dispatch(StackActions.push('BottomTabNavigator')));
  expect(await screen.findAllByText(/^\d+%$/, { includeHiddenElements: true })).toHaveLength(3);
});

const Odds = ({ strength }: { strength: number }) => (
  <Text>{useCap240Odds(DIVISION_ID, strength) ? 'loaded' : 'loading'}</Text>
);

test("doesn't show the previous lineup's odds while the next lineup's odds are loading", async () => {
  const { rerender } = render(<Odds strength={200} />);
  await screen.findByText('loaded');
  rerender(<Odds strength={100} />);
  expect(screen.getByText('loading')).toBeVisible();
  await screen.findByText('loaded');
});

test('keeps the loaded odds when a refetch fails', async () => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { rerender } = render(<Odds key="first mount" strength={200} />);
  await screen.findByText('loaded');
  api.fault('GET_CAP_240_ODDS', '500');
  rerender(<Odds key="second mount" strength={200} />);
  await waitFor(() => expect(consoleError).toHaveBeenCalled());
  expect(screen.getByText('loaded')).toBeVisible();
  consoleError.mockRestore();
});
