import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Currencies } from '@/constants/currencies';
import { LocalThemes } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { shareView } from '@/platform/shareView';
import { setSnackbarRenderer } from '@/platform/snackbar';
import type { FootballLineupsResponse } from '@/records/results';
import { selectLineupToShare } from '@/store/gameweeks/gameweekCenterSelectors';
import { setLineupToShare } from '@/store/gameweeks/gameweekCenterSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getFootballLineupsResults } from '@/store/results/operationTypes';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setTheme } from '@/store/utils/utilsSlice';
import { buildGameweek, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { getTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { FootballFullLineup } from './full/FootballFullLineup';
import { LineupRank, type LineupRankProps } from './rank/LineupRank';

jest.mock('@/platform/shareView');
const shareViewMock = jest.mocked(shareView);

const gameweek = buildGameweek(560, '2026-12-11T12:00Z', '2026-12-14T21:30Z');
const buildLineupCard = (name: string, position: string, power: string) => ({
  player: { PlayerId: name, TeamId: 'club', DisplayName: name, Position: position },
  card: { Position: position, PictureUrl: `${name}.png` },
  game: { GameId: 'g1' },
  lineup_player: { Power: power, IsCaptain: false },
});
const buildLineupsResponse = (
  rank: number,
  overrides: Partial<FootballLineupsResponse> = {},
): FootballLineupsResponse => ({
  lineups: [
    {
      lineup: { LineupId: 'l1', Score: '55.5', Rank: rank, ProjectedRank: 12, MaxRank: 5, MinRank: 20 },
      competition: { DivisionId: 'd', DivisionNumber: '3', DisplayName: 'Champion' },
      players: {
        rare_players: [buildLineupCard('Fanny', 'Forward', '1.1'), buildLineupCard('Gil', 'Goalkeeper', '1')],
      },
    },
  ],
  games: {
    club: { game: { GameId: 'g1', GameTime: '2026-12-12T15:00Z', Status: 'playing', TimeMin: 67, HasLineups: true } },
  },
  stats: {
    Fanny: { VX5ScoreFW: '50', VX5ScoreGK: '1', Started: true },
    Gil: { VX5ScoreGK: '30', Started: true },
  },
  divisions_change_map: { d: { last_rank_promoted: 5 } },
  ...overrides,
});

const renderLineup = (lineups: FootballLineupsResponse) => {
  const store = createStore();
  store.dispatch(setUser({ vexaloSlug: 'marie', mainCurrency: Currencies.eur }));
  store.dispatch(selectedGameweekChanged(gameweek));
  store.dispatch(
    getFootballLineupsResults.fulfilled({ lineups, gameweek, managerSlug: 'marie' }, { arg: undefined, requestId: '' }),
  );
  const Lineup = () => (
    <FootballFullLineup
      lineupId="l1"
      managerSlug="marie"
      managerNickname="Marie O."
      lineupIdToShareSelector={selectLineupToShare}
      resetShareLineupTriggered={() => store.dispatch(setLineupToShare(null))}
    />
  );
  renderScreen('Lineups', Lineup, { store });
  return store;
};

test('lists a lineup’s cards starting with the goalkeeper, with scores multiplied by the cards’ power', () => {
  renderLineup(buildLineupsResponse(4));
  expect(getTexts().join(' | ')).toContain('4th | 55.5 pts | 30 | 0 | - | 0 | Live 67′ | 55 | 0 | - | 0 | Live 67′');
  expect(getTexts().join(' | ')).toContain('Proj: 12th (5th - 20th) | Promotion to division 2');
});

test('shows “No game” for a card without a game, even if its player’s current club has one', () => {
  const cardWithoutGame = { ...buildLineupCard('Ida', 'Defender', '1'), game: { GameId: '' } };
  const lineups = buildLineupsResponse(4).lineups?.map((lineup) => ({
    ...lineup,
    players: { rare_players: [cardWithoutGame] },
  }));
  renderLineup(buildLineupsResponse(4, { lineups }));
  expect(getTexts()).toContain('No game');
});

test('doesn’t change a lineup when another gameweek is selected', () => {
  const store = renderLineup(
    buildLineupsResponse(8, { next_rewards: { l1: { gap: 3, reward_cards: [{ tier: 1, scarcity: 'rare' }] } } }),
  );
  const textsBefore = getTexts();
  expect(textsBefore).toContain('3 PTS TO TIER 1 RARE');
  act(() => void store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK)));
  expect(getTexts()).toEqual(textsBefore);
});

test.each<[string, number, NonNullable<FootballLineupsResponse['next_rewards']>, string]>([
  [
    'cards',
    8,
    { l1: { gap: 3.456, reward_cards: [{ tier: 2, scarcity: 'limited' }] } },
    '3.46 PTS TO TIER 2 LIMITED |',
  ],
  [
    'a card and money',
    8,
    { l1: { gap: 3, reward_cards: [{ tier: 1, scarcity: 'rare' }], eth: 0.1, fiat: { eur: 250 } } },
    '3 PTS TO TIER 1 RARE + €250 |',
  ],
  ['a card without a tier', 8, { l1: { gap: 3, reward_cards: [{ scarcity: 'rare' } as never] } }, '3 PTS TO RARE |'],
  ['none for rank 1', 1, { l1: { gap: 3, reward_cards: [{ tier: 1, scarcity: 'rare' }] } }, 'REWARDS DETAILS |'],
])('shows the points needed for the next reward: %s', (_, rank, next_rewards, text) => {
  renderLineup(buildLineupsResponse(rank, { next_rewards }));
  expect(getTexts().join(' | ')).toContain(text);
});

test('shares a lineup only once, as an image with the manager’s name and without buttons', async () => {
  let finishSharing = () => {};
  shareViewMock.mockReturnValue(new Promise((resolve) => (finishSharing = () => resolve(undefined))));
  const store = renderLineup(buildLineupsResponse(4));
  expect(screen.getByRole('button', { name: /^More options/ })).toBeTruthy();
  act(() => void store.dispatch(setLineupToShare('l1')));
  await waitFor(() => expect(shareViewMock).toHaveBeenCalled());
  expect(selectLineupToShare(store.getState())).toBeNull();
  expect(screen.getByText('Marie O.')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /^More options/ })).toBeNull();
  await act(async () => finishSharing());
  expect(screen.queryByText('Marie O.')).toBeNull();
  expect(shareViewMock).toHaveBeenCalledTimes(1);
});

const reward = { cards: [], eth: 0, fiat: { eur: 0, usd: 0, gbp: 0 }, hasReward: false };
const rankProps: LineupRankProps = { rankColorRef: 'onSurface', reward, score: 20, sport: Sports.VexaloFootball };

test.each([
  ['on the silver background of rank 2', 2, '#494C6F'],
  ['on the default background without a rank', 0, '#CCCCCC'],
])('keeps the reward texts readable in the dark theme, %s', (_, rank, color) => {
  const store = createStore();
  store.dispatch(setTheme(LocalThemes.Dark));
  renderScreen('Lineups', () => <LineupRank {...rankProps} rank={rank} gapToNextReward={3} />, { store });
  for (const text of ['No reward', '3.00 pts to next tier']) expect(screen.getByText(text)).toHaveStyle({ color });
});

describe('hiding a lineup', () => {
  test.each<[string, LineupRankProps['hideLineup'], string | undefined]>([
    ['shows a message with an undo action', async () => true, 'Lineup hidden'],
    ['shows no message if the server rejects the request', async () => false, undefined],
  ])('%s', async (_, hideLineup, text) => {
    const renderSnackbar = jest.fn();
    const removeRenderer = setSnackbarRenderer(renderSnackbar);
    const unhideLineup = jest.fn();
    renderScreen('Lineups', () => <LineupRank {...rankProps} hideLineup={hideLineup} unhideLineup={unhideLineup} />);
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Hide lineup' })));
    expect(renderSnackbar.mock.calls.map(([snackbar]) => snackbar.text)).toEqual(text ? [text] : []);
    renderSnackbar.mock.calls[0]?.[0].undoAction();
    expect(unhideLineup).toHaveBeenCalledTimes(text ? 1 : 0);
    removeRenderer();
  });
});
