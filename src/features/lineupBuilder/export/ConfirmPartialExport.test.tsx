import { act, screen } from '@testing-library/react-native';
import { exportLineups } from '@/store/lineupBuilder/exportLineups';
import { deleteFootballLineup, saveFootballLineup } from '@/store/lineupBuilder/lineupOperations';
import { openLineupBuilder } from '@/testing/lineupBuilder';
import { renderScreen } from '@/testing/renderScreen';
import { testApi } from '@/testing/testApi';
import { isFootballLineup } from '@/utils/lineupCards';
import { ConfirmPartialExport } from './ConfirmPartialExport';

testApi();

test('lineups that are deleted or put right from the list of invalid ones no longer count as such', async () => {
  const store = await openLineupBuilder();
  await store.dispatch(exportLineups({ force: false }));
  renderScreen('ExportLineupsStatus', ConfirmPartialExport, { store });
  expect(screen.getByText(/^6 out of 8 teams/)).toBeVisible();
  const [incomplete, withoutCaptain] = Object.values(store.getState().lineups.entities)
    .filter(isFootballLineup)
    .filter(({ lineupInvalidReasons }) => lineupInvalidReasons?.length);

  await act(() => store.dispatch(deleteFootballLineup({ lineup: incomplete! })));
  expect(await screen.findByText(/^6 out of 7 teams/)).toBeVisible();
  const cards = withoutCaptain!.cards.map((entry, index) => entry && { ...entry, captain: !index });
  await act(() => store.dispatch(saveFootballLineup({ lineup: { ...withoutCaptain!, cards } })));
  expect(await screen.findByText(/^7 out of 7 teams/)).toBeVisible();
  expect(screen.queryByText('Invalid lineups')).toBeNull();
});

test('a lineup that another phone has spoilt counts as the export has found it', async () => {
  const store = await openLineupBuilder();
  const other = await openLineupBuilder();
  const lineup = Object.values(other.getState().lineups.entities)
    .filter(isFootballLineup)
    .find(({ lineupInvalidReasons }) => !lineupInvalidReasons?.length)!;
  const cards = lineup.cards.map((entry) => entry && { ...entry, captain: false });
  await other.dispatch(saveFootballLineup({ lineup: { ...lineup, cards } }));
  await store.dispatch(exportLineups({ force: false }));
  renderScreen('ExportLineupsStatus', ConfirmPartialExport, { store });
  expect(await screen.findByText(/^5 out of 8 teams/)).toBeVisible();
});
