import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Currencies } from '@/constants/currencies';
import { LocalThemes } from '@/constants/filters';
import { Sports } from '@/constants/sports';
import { shareView } from '@/platform/shareView';
import { hostSnackbar } from '@/platform/snackbar';
import type { FootballLineupsAnswer } from '@/records/results';
import { selectLineupToShare } from '@/store/gameweeks/gameweekCenterSelectors';
import { setLineupToShare } from '@/store/gameweeks/gameweekCenterSlice';
import { selectedGameweekChanged } from '@/store/gameweeks/operationTypes';
import { getFootballLineupsResults } from '@/store/results/operationTypes';
import { createStore } from '@/store/store';
import { setUser } from '@/store/user/userSlice';
import { setTheme } from '@/store/utils/utilsSlice';
import { buildGameweek, NEXT_GAMEWEEK } from '@/testing/gameweeks';
import { shownTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { FootballFullLineup } from './full/FootballFullLineup';
import { LineupRank, type LineupRankProps } from './rank/LineupRank';

jest.mock('@/platform/shareView');
const share = jest.mocked(shareView);

const gameweek = buildGameweek(560, '2026-12-11T12:00Z', '2026-12-14T21:30Z');
const card = (name: string, position: string, power: string) => ({
  player: { PlayerId: name, TeamId: 'club', DisplayName: name, Position: position },
  card: { Position: position, PictureUrl: `${name}.png` },
  game: { GameId: 'g1' },
  lineup_player: { Power: power, IsCaptain: false },
});
const answer = (rank: number, mine: Partial<FootballLineupsAnswer> = {}): FootballLineupsAnswer => ({
  lineups: [
    {
      lineup: { LineupId: 'l1', Score: '55.5', Rank: rank, ProjectedRank: 12, MaxRank: 5, MinRank: 20 },
      competition: { DivisionId: 'd', DivisionNumber: '3', DisplayName: 'Champion' },
      players: { rare_players: [card('Fanny', 'Forward', '1.1'), card('Gil', 'Goalkeeper', '1')] },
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
  ...mine,
});

const show = (lineups: FootballLineupsAnswer) => {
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
      lineupToShareSelector={selectLineupToShare}
      resetShareLineupTriggered={() => store.dispatch(setLineupToShare(null))}
    />
  );
  renderScreen('Lineups', Lineup, { store });
  return store;
};

test('a lineup shows its cards from the goalkeeper on, each with its score times its power', () => {
  show(answer(4));
  expect(shownTexts().join(' | ')).toContain('4th | 55.5 pts | 30 | 0 | - | 0 | Live 67′ | 55 | 0 | - | 0 | Live 67′');
  expect(shownTexts().join(' | ')).toContain('Proj: 12th (5th - 20th) | Promotion to division 2');
});

test('a card that had no game is there too, though its player’s club of today had one', () => {
  const idle = { ...card('Ida', 'Defender', '1'), game: { GameId: '' } };
  const lineups = answer(4).lineups?.map((lineup) => ({ ...lineup, players: { rare_players: [idle] } }));
  show(answer(4, { lineups }));
  expect(shownTexts()).toContain('No game');
});

test('a lineup of another gameweek than the selected one shows as it does in its own', () => {
  const store = show(answer(8, { next_rewards: { l1: { gap: 3, reward_cards: [{ tier: 1, scarcity: 'rare' }] } } }));
  const before = shownTexts();
  expect(before).toContain('3 PTS TO TIER 1 RARE');
  act(() => void store.dispatch(selectedGameweekChanged(NEXT_GAMEWEEK)));
  expect(shownTexts()).toEqual(before);
});

test.each<[string, number, NonNullable<FootballLineupsAnswer['next_rewards']>, string]>([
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
  ['a card of no known tier', 8, { l1: { gap: 3, reward_cards: [{ scarcity: 'rare' } as never] } }, '3 PTS TO RARE |'],
  [
    'no more, as the first one',
    1,
    { l1: { gap: 3, reward_cards: [{ tier: 1, scarcity: 'rare' }] } },
    'REWARDS DETAILS |',
  ],
])('below it stands how far it is from %s', (_, rank, next_rewards, text) => {
  show(answer(rank, { next_rewards }));
  expect(shownTexts().join(' | ')).toContain(text);
});

test('its picture has the manager’s name and no buttons, and is made once', async () => {
  let close = () => {};
  share.mockReturnValue(new Promise((done) => (close = () => done(undefined))));
  const store = show(answer(4));
  expect(screen.getByRole('button', { name: /^More options/ })).toBeTruthy();
  act(() => void store.dispatch(setLineupToShare('l1')));
  await waitFor(() => expect(share).toHaveBeenCalled());
  expect(selectLineupToShare(store.getState())).toBeNull();
  expect(screen.getByText('Marie O.')).toBeTruthy();
  expect(screen.queryByRole('button', { name: /^More options/ })).toBeNull();
  await act(async () => close());
  expect(screen.queryByText('Marie O.')).toBeNull();
  expect(share).toHaveBeenCalledTimes(1);
});

const reward = { cards: [], eth: 0, fiat: { eur: 0, usd: 0, gbp: 0 }, hasReward: false };
const row: LineupRankProps = { rankColorRef: 'onSurface', reward, score: 20, sport: Sports.VexaloFootball };

test.each([
  ['on the silver of a second place', 2, '#494C6F'],
  ['without a rank, and so without a metal', 0, '#CCCCCC'],
])('in the dark theme one can read what a lineup lacks for a reward, %s', (_, rank, color) => {
  const store = createStore();
  store.dispatch(setTheme(LocalThemes.Dark));
  renderScreen('Lineups', () => <LineupRank {...row} rank={rank} gapToNextReward={3} />, { store });
  for (const text of ['No reward', '3.00 pts to next tier']) expect(screen.getByText(text)).toHaveStyle({ color });
});

describe('a lineup that is hidden', () => {
  test.each<[string, LineupRankProps['hideLineup'], string | undefined]>([
    ['says so, and can be brought back', async () => true, 'Lineup hidden'],
    ['says nothing where the server refused', async () => false, undefined],
  ])('%s', async (_, hideLineup, text) => {
    const told = jest.fn();
    const end = hostSnackbar(told);
    const unhideLineup = jest.fn();
    renderScreen('Lineups', () => <LineupRank {...row} hideLineup={hideLineup} unhideLineup={unhideLineup} />);
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Hide lineup' })));
    expect(told.mock.calls.map(([notice]) => notice.text)).toEqual(text ? [text] : []);
    told.mock.calls[0]?.[0].undoAction();
    expect(unhideLineup).toHaveBeenCalledTimes(text ? 1 : 0);
    end();
  });
});
