import { Sports } from '@/constants/sports';
import type { BaseballLineupSummaryRecord, Cap240OddsRecord } from '@/records/lineupBuilder';
import type { LineupHistoricalPerformanceRecord } from '@/records/lineupHistory';
import { serve, serveDecisionApi, type HandlerContext } from '../core/route';
import { addLineup, getLineupCards, findDraft, findLineup, type Draft, type DraftLineup } from '../saved/drafts';
import { toBaseballLineupSummary } from '../views/draft';
import { toPastPerformance } from '../views/lineupHistory';
import { findDivision } from '../world/divisions';
import { cardsOf, findCard } from '../world/galleries';
import { getCurrentGameweek, findGameweek, parseGameweek, getGameweek, type Sport } from '../world/gameweeks';
import { findManager } from '../world/managers';
import { getWorld } from '../world/sports';

/**
 * Reads a football lineup from the request. If the competition allows several lineups, a new lineup without a team
 * number gets the first free one.
 */
const footballLineup = ({ body }: HandlerContext, { lineups }: Draft, savedLineup?: DraftLineup) => {
  const divisionId = body.text('divisionId');
  const cards = body.list('cards').map((card) => (card ? findCard(card) : undefined));
  const captain = body.text('captain');
  body.ignore('createdFor', 'draftId', 'managerTeamId');
  const division = findDivision(divisionId);
  const divisionLineups = lineups.filter((lineup) => lineup.division === division);
  const freeTeamNumber = Array.from({ length: division.entries }, (_, i) => i + 1).find(
    (team) => !divisionLineups.some((lineup) => lineup.team === team),
  );
  return {
    division,
    team: body.number('teamNumber') ?? savedLineup?.team ?? freeTeamNumber ?? 1,
    cards,
    captain: cards.find((card) => card?.id === captain),
  };
};

/**
 * Creates a handler that replaces a draft's lineup in a basketball or baseball division. Without cards, the lineup is
 * deleted.
 */
const createAmericanLineupHandler = (sport: Sport) => (context: HandlerContext) => {
  const { body } = context;
  const division = findDivision(body.text('division'));
  const draft = findDraft(context, body.text('draftId'), findGameweek(body.text('gwNumber'), sport));
  body.ignore('manager', 'public');
  const { slots } = getWorld(sport);
  const cards: DraftLineup['cards'] = slots.map(() => undefined);
  body.records('lineup').forEach((entry, i) => {
    const tokenId = entry?.record('card').text('TokenId');
    const slot =
      sport === Sports.VexaloBasketball ? i : slots.findIndex(({ name }) => name === entry?.text('lineup_position'));
    if (tokenId) cards[slot] = findCard(tokenId);
  });
  // Removes this lineup's cards from the draft's other lineups.
  for (const lineup of draft.lineups)
    lineup.cards = lineup.cards.map((card) => (cards.includes(card) ? undefined : card));
  const savedLineup = draft.lineups.find((lineup) => lineup.division === division);
  if (savedLineup) savedLineup.cards = cards;
  else addLineup(context, draft, { division, team: 1, cards });
  draft.lineups = draft.lineups.filter((lineup) => getLineupCards(lineup).length > 0);
};

/** Approximate number of past gameweeks for which the app can request a lineup's performance. */
const MAX_PAST_GAMEWEEKS = 20;

/** Scores that earn a reward in capped divisions. */
const REWARD_THRESHOLDS = [
  { score: 320, usdAmount: 10 },
  { score: 360, usdAmount: 50 },
  { score: 400, usdAmount: 200 },
];

export default [
  serveDecisionApi('POST', 'POST_CREATE_LINEUP', ':draft/lineups/new', (context) => {
    const gameweek = parseGameweek(context.body.text('divisionId'));
    const draft = findDraft(context, context.params.draft, gameweek);
    return { id: addLineup(context, draft, footballLineup(context, draft)).id };
  }),
  serveDecisionApi('PUT', 'POST_CREATE_LINEUP', ':draft/lineups/id/:lineup', (context) => {
    const { draft, lineup } = findLineup(context, context.params.lineup);
    Object.assign(lineup, footballLineup(context, draft, lineup));
    return { id: lineup.id };
  }),
  serve('DELETE', 'DELETE_LINEUP', ':draft/lineups/id/:lineup', (context) => {
    const { draft, lineup } = findLineup(context, context.params.lineup);
    draft.lineups.splice(draft.lineups.indexOf(lineup), 1);
  }),
  serveDecisionApi('POST', 'POST_CREATE_BASKETBALL_LINEUP', '', createAmericanLineupHandler(Sports.VexaloBasketball)),
  serveDecisionApi('POST', 'POST_CREATE_BASEBALL_LINEUP', '', createAmericanLineupHandler(Sports.VexaloBaseball)),
  serveDecisionApi('GET', 'GET_CAP_240_ODDS', '', ({ query }): Cap240OddsRecord => {
    findDivision(query.text('divisionId'));
    const strength = query.number('rawStrength') ?? 0;
    return {
      indicators: REWARD_THRESHOLDS.map(({ score, usdAmount }) => ({
        slug: `points-${score}`,
        score,
        usdAmount,
        percentage: 100 / (1 + Math.exp((score - strength) / 40)),
      })),
    };
  }),
  serve('GET', 'GET_BASEBALL_LINEUP_ENDPOINT', '', (context): BaseballLineupSummaryRecord => {
    const { query, now } = context;
    const gameweek = findGameweek(query.text('gw'), Sports.VexaloBaseball);
    findManager(query.text('manager'));
    const draft = findDraft(context, query.text('draftId'), gameweek);
    return toBaseballLineupSummary(draft, findDivision(query.text('division')), gameweek, now);
  }),
  serveDecisionApi(
    'POST',
    'POST_LINEUP_HISTORICAL_PERFORMANCE_ENDPOINT',
    '',
    ({ account, body, now }): LineupHistoricalPerformanceRecord => {
      const ownCards = cardsOf(findManager(account.managerSlug), Sports.VexaloFootball);
      const cards = body.list('cardSlugs').flatMap((slug) => ownCards.find((card) => card.slug === slug) ?? []);
      const captainSlug = body.text('captain');
      const captain = cards.find(({ slug }) => slug === captainSlug);
      const division = findDivision(body.text('divisionType'));
      const lastGameweekNumber = getCurrentGameweek(Sports.VexaloFootball, now).number - 1;
      const [from = lastGameweekNumber, to = lastGameweekNumber] = [
        body.number('gwNumberMin'),
        body.number('gwNumberMax'),
      ];
      const gameweekNumbers = Array.from({ length: to - from + 1 }, (_, i) => from + i).filter(
        (number) => number <= lastGameweekNumber,
      );
      return {
        performance: gameweekNumbers.map((number) =>
          toPastPerformance({ cards, captain, gameweek: getGameweek(Sports.VexaloFootball, number) }, division, now),
        ),
        hasOlder: from > lastGameweekNumber - MAX_PAST_GAMEWEEKS,
        hasNewer: to < lastGameweekNumber,
      };
    },
  ),
];
