import { StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useCap240Indicators } from '@/features/lineupBuilder/useCap240Indicators';
import type { ScreenProps } from '@/navigation/routeParameters';
import { navigationRef } from '@/platform/navigation';
import { setLineupBuilderSelectedLineup } from '@/store/lineupBuilder/lineupBuilderSlice';
import { openLineupBuilder } from '@/testing/lineupBuilder';
import { render } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { LineupStrengthDetail } from './LineupStrengthDetail';
import { FootballStrength } from './LineupSummaryFootballStrength';

const api = testApi();

const DIVISION = 'football-gw0561-global-cap-division-8';
const Badge = () => <FootballStrength strength={60} indicators={useCap240Indicators(DIVISION, 200)} />;
const BadgeAndSheet = (props: ScreenProps<'LineupStrengthDetailModal'>) => (
  <>
    <Badge />
    <LineupStrengthDetail {...props} />
  </>
);

test('the sheet shows odds that come once it is open, also below another one', async () => {
  const store = await openLineupBuilder();
  const lineup = Object.values(store.getState().lineups.entities).find(
    (one) => 'competitionId' in one && one.competitionId.includes('global-cap'),
  );
  store.dispatch(setLineupBuilderSelectedLineup({ lineup }));
  renderScreen('LineupStrengthDetailModal', BadgeAndSheet, { store, params: { strength: 60 } });
  act(() => navigationRef.dispatch(StackActions.push('BottomTabNavigator')));
  expect(await screen.findAllByText(/^\d+%$/, { includeHiddenElements: true })).toHaveLength(3);
});

const Odds = ({ strength }: { strength: number }) => (
  <Text>{useCap240Indicators(DIVISION, strength) ? 'there' : 'awaited'}</Text>
);

test('the odds of one lineup do not pass for those of the next', async () => {
  const { rerender } = render(<Odds strength={200} />);
  await screen.findByText('there');
  rerender(<Odds strength={100} />);
  expect(screen.getByText('awaited')).toBeVisible();
  await screen.findByText('there');
});

test('odds that are there stay when they cannot be asked for again', async () => {
  const failure = jest.spyOn(console, 'error').mockImplementation(() => {});
  const { rerender } = render(<Odds key="first look" strength={200} />);
  await screen.findByText('there');
  api.fault('GET_CAP_240_ODDS', '500');
  rerender(<Odds key="second look" strength={200} />);
  await waitFor(() => expect(failure).toHaveBeenCalled());
  expect(screen.getByText('there')).toBeVisible();
  failure.mockRestore();
});
