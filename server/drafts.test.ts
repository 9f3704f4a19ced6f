import type { DraftLineupsAnswer } from '@/records/lineupBuilder';
import { testApi } from '@/testing/testApi';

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
