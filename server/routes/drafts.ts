import type {
  BasketballLineupSummaryRecord,
  AmericanDraftResponse,
  DraftCompetitionsResponse,
  DraftLineupsResponse,
  FootballDraftsResponse,
} from '@/records/lineupBuilder';
import { serveDecisionApi, type HandlerContext } from '../core/route';
import * as saved from '../saved/drafts';
import { toBasketballLineupSummary, toDraftResponse, getDraftCompetitions, getDraftLeagues } from '../views/draft';
import { prizePool } from '../views/lineupHistory';
import { toProjectionRecord } from '../views/prospects';
import { DIVISIONS, getEntryId, findDivision } from '../world/divisions';
import { gamesOfPlayer } from '../world/games';
import { findGameweek, parseSport } from '../world/gameweeks';
import { findManager } from '../world/managers';

const readGameweek = ({ body }: HandlerContext) => findGameweek(body.text('gw_number'), parseSport(body.text('sport')));

/** Score of the best possible lineup in any division, with and without a captain. */
const MAX_SCORES = { withCaptain: 380, withoutCaptain: 345 };

const getRequestedDivisionDetails = (context: HandlerContext, draft: saved.Draft): DraftLineupsResponse => {
  const { query, now } = context;
  const gameweek = findGameweek(query.text('gwNumber'));
  const entries = DIVISIONS.filter(({ sport }) => sport === gameweek.sport).flatMap((division) =>
    Array.from({ length: division.entries }, (_, i) => ({ division, id: getEntryId(division, gameweek, i + 1) })),
  );
  const mapByEntryId = <Value>(getValue: (entry: (typeof entries)[number]) => Value) =>
    Object.fromEntries(entries.map((entry) => [entry.id, getValue(entry)]));
  const players = new Set(draft.lineups.flatMap(saved.getLineupCards).map(({ player }) => player));
  const projections = [...players].flatMap((player) => {
    const [game] = gamesOfPlayer(player, gameweek.number, now);
    return game ? [[player.id, toProjectionRecord(player, game, now)] as const] : [];
  });
  return {
    ...(query.flag('withDivisionMaxScores') && {
      divisionMaxScores: mapByEntryId(() => MAX_SCORES.withCaptain),
      divisionMaxScoresNoCaptain: mapByEntryId(() => MAX_SCORES.withoutCaptain),
    }),
    ...(query.flag('withSuggestionsRights') && {
      suggestionRights: mapByEntryId(({ division }) => ({ authorized: division.isOpen })),
    }),
    ...(query.flag('withPrizePool') && {
      prizePool: mapByEntryId(({ division }) => prizePool(division, gameweek, now)),
    }),
    projectedLineups: Object.fromEntries(projections),
  };
};

export default [
  serveDecisionApi(
    'GET',
    'GET_LINEUP_BUILDER_DRAFTS_ENDPOINT',
    ':sport/:gameweek',
    (context): FootballDraftsResponse => {
      const gameweek = findGameweek(context.params.gameweek, parseSport(context.params.sport));
      return {
        drafts: saved.getDrafts(context, gameweek).map(({ id, name, lineups }) => ({
          draft_id: id,
          draft_name: name,
          total_lineups: lineups.length,
        })),
        draft_limitations: { creationAuthorized: saved.canCreateDraft(context, gameweek) },
      };
    },
  ),
  serveDecisionApi(
    'GET',
    'GET_DRAFT_LINEUPS_ENDPOINT',
    ':draft/lineups/v2',
    (context): DraftLineupsResponse | DraftCompetitionsResponse => {
      const { params, query, now } = context;
      const gameweek = findGameweek(query.text('gwNumber'), parseSport(query.text('sport')));
      const draft = saved.findDraft(context, params.draft, gameweek);
      query.ignore('splitTeamsInGroups');
      if (query.text('groupBy') === 'availability') return getDraftCompetitions(draft, gameweek, now);
      return { leagues: getDraftLeagues(draft, gameweek, now), ...getRequestedDivisionDetails(context, draft) };
    },
  ),
  // Returns a draft's lineup in a single basketball division.
  serveDecisionApi('GET', 'GET_DRAFT_LINEUPS_ENDPOINT', ':draft/lineups', (context): BasketballLineupSummaryRecord => {
    const { params, query, now } = context;
    const gameweek = findGameweek(query.text('gw'), parseSport(query.text('sport')));
    findManager(query.text('target'));
    const draft = saved.findDraft(context, params.draft, gameweek);
    return toBasketballLineupSummary(draft, findDivision(query.text('fullDivisionId')), gameweek, now);
  }),
  serveDecisionApi(
    'GET',
    'GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS',
    ':sport/:gameweek',
    (context): AmericanDraftResponse[] => {
      const { params, query, now } = context;
      const gameweek = findGameweek(params.gameweek, parseSport(params.sport));
      const draftIds = query.list('drafts');
      query.ignore('withSuggestionsRights');
      return saved
        .getDrafts(context, gameweek)
        .filter(({ id }) => !draftIds.length || draftIds.includes(id))
        .map((draft) => toDraftResponse(draft, gameweek, now));
    },
  ),

  serveDecisionApi('GET', 'GET_CAN_CREATE_DRAFT', '', (context) => ({
    creationAuthorized: saved.canCreateDraft(
      context,
      findGameweek(context.query.text('gw'), parseSport(context.query.text('sport'))),
    ),
  })),
  serveDecisionApi('POST', 'POST_CREATE_DRAFT', '', (context) => {
    context.body.ignore('target');
    return { id: saved.addDraft(context, readGameweek(context), context.body.text('name')).id };
  }),
  serveDecisionApi('PUT', 'POST_EDIT_DRAFT', ':draft', (context) => {
    context.body.ignore('target');
    saved.findDraft(context, context.params.draft, readGameweek(context)).name = context.body.text('name');
  }),
  serveDecisionApi('POST', 'POST_DUPLICATE_DRAFT', ':draft/duplicate', (context) => {
    context.body.ignore('target');
    const { lineups } = saved.findDraft(context, context.body.text('id'), readGameweek(context));
    return { id: saved.addDraft(context, readGameweek(context), context.body.text('name'), lineups).id };
  }),
  serveDecisionApi('DELETE', 'DELETE_DRAFT', ':draft', (context) => saved.deleteDraft(context, context.params.draft)),
  serveDecisionApi('POST', 'REMOVE_ALL_LINEUPS', ':draft/deleteLineups', (context) => {
    context.body.ignore('created_for');
    saved.findDraft(context, context.params.draft, readGameweek(context)).lineups = [];
  }),
];
