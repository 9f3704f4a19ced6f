import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Sports } from '@/constants/sports';
import type { FeaturedGameRecord } from '@/records/games';
import { getAllGameweeksForSport } from '@/store/gameweeks/operations';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getFootballLineupsResults } from '@/store/results/lineupsOperations';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { LIVE_GAMEWEEK } from '@/testing/gameweeks';
import { render, shownTexts } from '@/testing/render';
import { testApi } from '@/testing/testApi';
import { LandingPageGamePlayers } from './LandingPageGamePlayers';

const api = testApi();
const game = { gameId: 'f1', playersLinedUpIds: ['sold-since'] } as FeaturedGameRecord;

test.each(['came without them', 'could not be had', 'could not be had anew'])(
  'players whom the page names, and lineups that %s',
  async (how) => {
    const hasFailed = how !== 'came without them';
    const store = createStore();
    store.dispatch(setUser({ isConnected: true, vexaloSlug: 'marie-orvelin' }));
    await store.dispatch(getAllGameweeksForSport(Sports.VexaloFootball));
    store.dispatch(selectedGameweekChanged(LIVE_GAMEWEEK));
    if (how === 'could not be had anew') await store.dispatch(getFootballLineupsResults());
    if (hasFailed) api.fault('GET_VX5_RESULTS_ENDPOINT', '500');
    await store.dispatch(getFootballLineupsResults());
    render(<LandingPageGamePlayers game={game} isFutureGW={false} />, store);
    const retry = screen.queryByRole('button', { name: 'Retry' });
    expect(!!retry).toBe(hasFailed);
    if (!retry) return;
    fireEvent.press(retry);
    // The page itself may be what is out of date.
    await waitFor(() => expect(api.requests('GET_LANDING_PAGE')).toHaveLength(1));
    await screen.findByText('No players owned... yet!');
  },
);

test('whoever owns players of a game, but has lined up none, is not told that he owns none', () => {
  const owned = { gameId: 'f1', playersGalleryIds: ['p1'] } as FeaturedGameRecord;
  render(<LandingPageGamePlayers game={owned} isFutureGW={false} />);
  expect(shownTexts()).toEqual(['No players to display']);
});
