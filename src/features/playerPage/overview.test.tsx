import { screen } from '@testing-library/react-native';
import type { PlayerInfoRecord } from '@/records/players';
import { playersApi } from '@/store/players/playersApi';
import { createStore } from '@/store/store';
import { getTexts } from '@/testing/render';
import { renderScreen } from '@/testing/renderScreen';
import { OverallView } from './OverallView';

/** Renders a player's overview and returns its texts. */
const renderOverview = async (
  info: Partial<PlayerInfoRecord> & Pick<PlayerInfoRecord, 'player'>,
  ownedScarcities: string[],
) => {
  const store = createStore();
  const playerId = info.player.PlayerId;
  await store.dispatch(playersApi.util.upsertQueryData('getPlayerInfo', { playerId, routeId: 'page' }, info));
  const cards = ownedScarcities.map((Scarcity) => ({ card: { Scarcity } })) as never;
  await store.dispatch(playersApi.util.upsertQueryData('getCardsOwned', { playerId, slug: '' }, cards));
  renderScreen('SelectedPlayer', () => <OverallView routeId="page" />, { params: { id: playerId }, store });
  return getTexts().join(' | ');
};

// Without a sport, the player is shown as a football player, but their next games aren't fetched.
const PLAYER = { PlayerId: 'p1', DisplayName: 'Milo Dervane', Sport: '', Position: 'Midfielder', Age: 21 } as const;
const createPrice = (eth: number) => ({ eth, eur: 100, gbp: 90, usd: 110 });

test("shows a player's profile and card prices", async () => {
  const texts = await renderOverview(
    {
      player: { ...PLAYER, Country: 'gb-sct', BirthDate: '2005-02-01', Height: 0 },
      team: { TeamId: 't1', DisplayName: 'Association Sportive Something X', ClubName: 'AS Something', League: 'Liga' },
      leagueCountry: 'fr',
      averages: { avg_5: 50, avg_15: 40, avg_40: 30, gms_5: 4, gms_15: 15, gms_40: 10 },
      positionShortNames: ['CAM', 'CM', 'SW'],
      u23_eligibility_end: '2028-07-01',
      position_ranking: 3,
      overall_ranking: -1,
      prices: {
        split: {
          LIMITED: {
            ALL: { supply: 12 },
            // An ETH price of 0 means that there is no price, even if the other currencies have one.
            CLASSIC: {
              supply: 7,
              bestMarketPrice: createPrice(0),
              valuation: { ...createPrice(0.05), origin: 'starting_price' },
            },
          },
        },
      },
    },
    ['LIMITED', 'COMMON', 'UNIQUE', 'LIMITED'],
  );
  expect(texts).toContain('Milo Dervane | AS Something | Liga | Scotland');
  expect(texts).toContain('80% | L15');
  expect(screen.getByText('CAM · CM · SW')).toBeVisible();
  expect(texts).toContain(' · CM · SW | VEXALO POSITION | Midfielder | 21 years old | U23 until ');
  expect(texts).not.toContain('Born');
  expect(texts).toContain('You own 4 copies of Milo Dervane | More details | 2 | 1 | View AS Something info | Cards');
  expect(texts).toContain('Limited · x12 | New season cards | x0 | Floor price | No sale | Last sales average | ---');
  expect(texts).toContain('Classic cards | x7 | Floor price | No sale | Last sales average | Ξ\u00A00.0500 | (3d)');
  expect(texts).toMatch(/Height \| - \| .* \| 3rd MID, - Overall$/);
});

test('hides sections without data', async () => {
  const texts = await renderOverview({ player: { PlayerId: 'p1', DisplayName: 'Ono' } }, []);
  expect(texts).toMatch(/^Ono \| VEXALO POSITION/);
  expect(texts).not.toContain('Cards');
  expect(texts).not.toContain('Next game');
});
