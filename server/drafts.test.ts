import type { DraftLineupsAnswer } from '@/records/lineupBuilder';
import type { LineupHistoricalPerformanceRecord } from '@/records/lineupHistory';
import { testApi } from '@/testing/testApi';
import { countRewards } from '@/utils/lineupHistory';

const api = testApi();

test('a lineup is held against the cap by the costs that the builder shows', async () => {
  const drafts = `${api.url}decision-api/decision/lub/drafts/id/default/lineups`;
  // By the start of the next gameweek they will cost more than the cap.
  const cards = ['0x00002171001d', '0x004571a10022', '0x0036d1910017', '0x001dc1810006', '0x0036f1810001'];
  const body = JSON.stringify({ divisionId: 'football-gw0561-global-cap-division-8', cards, captain: cards[0] });
  await fetch(`${drafts}/new`, { method: 'POST', body });
  const answer = await fetch(`${drafts}/v2?gwNumber=561&sport=vl_football`);
  const { leagues } = (await answer.json()) as DraftLineupsAnswer;
  const competitions = leagues?.flatMap((league) => league?.competitions ?? []);
  const lineup = competitions?.find(({ fullName }) => fullName === 'Global Cap 240 Rare')?.singleEntryTeam?.lineup;
  expect(lineup?.cards?.reduce((sum, card) => sum + (card?.cost ?? NaN), 0)).toBe(235);
  expect(lineup?.invalidReasons).toBeNull();
});

const askHistory = async (question: object) => {
  const body = JSON.stringify(question);
  const answer = await fetch(`${api.url}decision-api/decision/lineupHistoricalPerformance`, { method: 'POST', body });
  return ((await answer.json()) as LineupHistoricalPerformanceRecord).performance;
};

test('a lineup would have won a card wherever it reached a tier, however few took part', async () => {
  const cardSlugs = ['joaquin-varizar-2026-rare-11', 'james-yarvusk-2023-rare-34'];
  const division = { divisionType: 'global-cap-division-8', gwNumberMin: 553, gwNumberMax: 559 };
  const performance = await askHistory({ cardSlugs, ...division });
  const rewarded = performance.filter(({ ranking }) => ranking.rewards.cards);
  expect(rewarded.map(({ gwNumber }) => gwNumber)).toEqual([557, 558]);
  expect(performance.filter((entry) => countRewards([entry]))).toEqual(rewarded);
});

test('without points a lineup would have won nothing, even where another one had none either', async () => {
  const division = { divisionType: 'champion_europe-division-4', gwNumberMin: 550, gwNumberMax: 550 };
  const [entry] = await askHistory({ cardSlugs: [], ...division });
  expect(entry).toMatchObject({ totalScore: 0, ranking: { rank: 3, rewards: { cards: null } } });
  expect(countRewards([entry!])).toBe(0);
});
