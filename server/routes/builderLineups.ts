import { Sports } from '@/constants/sports';
import type { BaseballLineupSummaryRecord, Cap240OddsRecord } from '@/records/lineupBuilder';
import type { LineupHistoricalPerformanceRecord } from '@/records/lineupHistory';
import { serve, serveDecision, type Call } from '../core/route';
import { addLineup, cardsIn, findDraft, findLineup, type Draft, type DraftLineup } from '../saved/drafts';
import { baseballSummary } from '../views/draft';
import { pastPerformance } from '../views/lineupHistory';
import { findDivision } from '../world/divisions';
import { cardsOf, findCard } from '../world/galleries';
import { currentGameweek, findGameweek, gameweekIn, gameweekOf, type Sport } from '../world/gameweeks';
import { findManager } from '../world/managers';
import { worldOf } from '../world/sports';

/** Where a competition has room for several lineups, one that names no team takes the first that is free. */
const footballLineup = ({ body }: Call, { lineups }: Draft, saved?: DraftLineup) => {
  const id = body.text('divisionId');
  const cards = body.list('cards').map((card) => (card ? findCard(card) : undefined));
  const captain = body.text('captain');
  body.ignore('createdFor', 'draftId', 'managerTeamId');
  const division = findDivision(id);
  const entered = lineups.filter((lineup) => lineup.division === division);
  const free = Array.from({ length: division.entries }, (_, i) => i + 1).find(
    (team) => !entered.some((lineup) => lineup.team === team),
  );
  return {
    division,
    team: body.number('teamNumber') ?? saved?.team ?? free ?? 1,
    cards,
    captain: cards.find((card) => card?.id === captain),
  };
};

/** A lineup of basketball or baseball takes the place of the one before it; without cards it is gone. */
const saveAmerican = (sport: Sport) => (call: Call) => {
  const { body } = call;
  const division = findDivision(body.text('division'));
  const draft = findDraft(call, body.text('draftId'), findGameweek(body.text('gwNumber'), sport));
  body.ignore('manager', 'public');
  const { slots } = worldOf(sport);
  const cards: DraftLineup['cards'] = slots.map(() => undefined);
  body.records('lineup').forEach((entry, i) => {
    const tokenId = entry?.record('card').text('TokenId');
    const slot =
      sport === Sports.VexaloBasketball ? i : slots.findIndex(({ name }) => name === entry?.text('lineup_position'));
    if (tokenId) cards[slot] = findCard(tokenId);
  });
  // The other lineups of the draft lose the cards that this one takes.
  for (const lineup of draft.lineups)
    lineup.cards = lineup.cards.map((card) => (cards.includes(card) ? undefined : card));
  draft.lineups = draft.lineups.filter((lineup) => lineup.division !== division && cardsIn(lineup).length > 0);
  if (cards.some(Boolean)) addLineup(call, draft, { division, team: 1, cards });
};

/** How many gameweeks a lineup can be tried in. */
const REMEMBERED = 20;

/** The scores that capped divisions reward. */
const THRESHOLDS = [
  { score: 320, usdAmount: 10 },
  { score: 360, usdAmount: 50 },
  { score: 400, usdAmount: 200 },
];

export default [
  serveDecision('POST', 'POST_CREATE_LINEUP', ':draft/lineups/new', (call) => {
    const gameweek = gameweekIn(call.body.text('divisionId'));
    const draft = findDraft(call, call.params.draft, gameweek);
    return { id: addLineup(call, draft, footballLineup(call, draft)).id };
  }),
  serveDecision('PUT', 'POST_CREATE_LINEUP', ':draft/lineups/id/:lineup', (call) => {
    const { draft, lineup } = findLineup(call, call.params.lineup);
    Object.assign(lineup, footballLineup(call, draft, lineup));
    return { id: lineup.id };
  }),
  serve('DELETE', 'DELETE_LINEUP', ':draft/lineups/id/:lineup', (call) => {
    const { draft, lineup } = findLineup(call, call.params.lineup);
    draft.lineups.splice(draft.lineups.indexOf(lineup), 1);
  }),
  serveDecision('POST', 'POST_CREATE_BASKETBALL_LINEUP', '', saveAmerican(Sports.VexaloBasketball)),
  serveDecision('POST', 'POST_CREATE_BASEBALL_LINEUP', '', saveAmerican(Sports.VexaloBaseball)),
  serveDecision('GET', 'GET_CAP_240_ODDS', '', ({ query }): Cap240OddsRecord => {
    findDivision(query.text('divisionId'));
    const strength = query.number('rawStrength') ?? 0;
    return {
      indicators: THRESHOLDS.map(({ score, usdAmount }) => ({
        slug: `points-${score}`,
        score,
        usdAmount,
        percentage: 100 / (1 + Math.exp((score - strength) / 40)),
      })),
    };
  }),
  serve('GET', 'GET_BASEBALL_LINEUP_ENDPOINT', '', (call): BaseballLineupSummaryRecord => {
    const { query, now } = call;
    const gameweek = findGameweek(query.text('gw'), Sports.VexaloBaseball);
    findManager(query.text('manager'));
    const draft = findDraft(call, query.text('draftId'), gameweek);
    return baseballSummary(draft, findDivision(query.text('division')), gameweek, now);
  }),
  serveDecision(
    'POST',
    'POST_LINEUP_HISTORICAL_PERFORMANCE_ENDPOINT',
    '',
    ({ account, body, now }): LineupHistoricalPerformanceRecord => {
      const own = cardsOf(findManager(account.managerSlug), Sports.VexaloFootball);
      const cards = body.list('cardSlugs').flatMap((slug) => own.find((card) => card.slug === slug) ?? []);
      const captainSlug = body.text('captain');
      const captain = cards.find(({ slug }) => slug === captainSlug);
      const division = findDivision(body.text('divisionType'));
      const last = currentGameweek(Sports.VexaloFootball, now).number - 1;
      const [from = last, to = last] = [body.number('gwNumberMin'), body.number('gwNumberMax')];
      const numbers = Array.from({ length: to - from + 1 }, (_, i) => from + i).filter((number) => number <= last);
      return {
        performance: numbers.map((number) =>
          pastPerformance({ cards, captain, gameweek: gameweekOf(Sports.VexaloFootball, number) }, division, now),
        ),
        hasOlder: from > last - REMEMBERED,
        hasNewer: to < last,
      };
    },
  ),
];
