import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import type { FeaturedGameRecord } from '@/records/games';
import { getAllGameweeksForSport } from '@/store/gameweeks/operations';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getFootballLineupsResults } from '@/store/results/lineupsOperations';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { render, getTexts } from '@/testing/render';
import { testApi } from '@/testing/testApi';
import { LandingPageGamePlayers } from './LandingPageGamePlayers';

const api = testApi();
const game = { gameId: 'f1', playersLinedUpIds: ['sold-since'] } as FeaturedGameRecord;

test.each(['were loaded without them', 'failed to load', 'failed to refresh'])(
  'shows an empty state or a retry button instead of the players when the lineups %s',
  async (scenario) => {
    const hasFailed = scenario !== 'were loaded without them';
    const store = createStore();
    store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
    await store.dispatch(getAllGameweeksForSport(Sports.VexaloFootball));
    store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
    if (scenario === 'failed to refresh') await store.dispatch(getFootballLineupsResults());
    if (hasFailed) api.fault('GET_VX5_RESULTS_ENDPOINT', '500');
    await store.dispatch(getFootballLineupsResults());
    render(<LandingPageGamePlayers game={game} isFutureGW={false} />, store);
    const retryButton = screen.queryByRole('button', { name: 'Retry' });
    expect(!!retryButton).toBe(hasFailed);
    if (!retryButton) return;
    fireEvent.press(retryButton);
    // The whole landing page is refetched, because its list of players may be outdated.
    await waitFor(() => expect(api.requests('GET_LANDING_PAGE')).toHaveLength(1));
    await screen.findByText('No players owned... yet!');
  },
);

test("shows a neutral message if the user's players in the game aren't in a lineup", () => {
  const gameWithOwnedPlayers = { gameId: 'f1', playersGalleryIds: ['p1'] } as FeaturedGameRecord;
  render(<LandingPageGamePlayers game={gameWithOwnedPlayers} isFutureGW={false} />);
  expect(getTexts()).toEqual(['No players to display']);
});
