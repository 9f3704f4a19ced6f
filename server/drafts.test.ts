import type { DraftLineupsResponse } from '@/records/lineupBuilder';
import type { LineupHistoricalPerformanceRecord } from '@/records/lineupHistory';
import { testApi } from '@/testing/testApi';
import { countRewards } from '@/utils/lineupHistory';

const api = testApi();

test('checks the cap with the same card costs that the builder shows', async () => {
  const draftsUrl = `${api.url}decision-api/decision/lub/drafts/id/default/lineups`;
  // When the next gameweek starts, these cards will cost more than the cap.
  const cards = ['0x00002171001d', '0x004571a10022', '0x0036d1910017', '0x001dc1810006', '0x0036f1810001'];
  const body = JSON.stringify({ divisionId: 'football-gw0561-global-cap-division-8', cards, captain: cards[0] });
  await fetch(`${draftsUrl}/new`, { method: 'POST', body });
  const response = await fetch(`${draftsUrl}/v2?gwNumber=561&sport=vl_football`);
  const { leagues } = (await response.json()) as DraftLineupsResponse;
  const competitions = leagues?.flatMap((league) => league?.competitions ?? []);
  const lineup = competitions?.find(({ fullName }) => fullName === 'Global Cap 240 Rare')?.singleEntryTeam?.lineup;
  expect(lineup?.cards?.reduce((sum, card) => sum + (card?.cost ?? NaN), 0)).toBe(235);
  expect(lineup?.invalidReasons).toBeNull();
});

const fetchPastPerformance = async (query: object) => {
  const body = JSON.stringify(query);
  const response = await fetch(`${api.url}decision-api/decision/lineupHistoricalPerformance`, { method: 'POST', body });
  return ((await response.json()) as LineupHistoricalPerformanceRecord).performance;
};

test('returns a card reward for every lineup that reached a tier, even with few participants', async () => {
  const cardSlugs = ['joaquin-varizar-2026-rare-11', 'james-yarvusk-2023-rare-34'];
  const division = { divisionType: 'global-cap-division-8', gwNumberMin: 553, gwNumberMax: 559 };
  const performance = await fetchPastPerformance({ cardSlugs, ...division });
  const rewardedEntries = performance.filter(({ ranking }) => ranking.rewards.cards);
  expect(rewardedEntries.map(({ gwNumber }) => gwNumber)).toEqual([557, 558]);
  expect(performance.filter((entry) => countRewards([entry]))).toEqual(rewardedEntries);
});

test('returns no reward for a lineup without points, even if the other lineups have none either', async () => {
  const division = { divisionType: 'champion_europe-division-4', gwNumberMin: 550, gwNumberMax: 550 };
  const [entry] = await fetchPastPerformance({ cardSlugs: [], ...division });
  expect(entry).toMatchObject({ totalScore: 0, ranking: { rank: 3, rewards: { cards: null } } });
  expect(countRewards([entry!])).toBe(0);
});
