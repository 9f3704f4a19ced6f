import type {
  BasketballLineupSummaryRecord,
  DraftAnswer,
  DraftCompetitionsAnswer,
  DraftLineupsAnswer,
  FootballLiteDraftsAnswer,
} from '@/records/lineupBuilder';
import { serveDecision, type Call } from '../core/route';
import * as saved from '../saved/drafts';
import { basketballSummary, draftAnswer, draftCompetitions, draftLeagues } from '../views/draft';
import { prizePool } from '../views/lineupHistory';
import { projectionRecord } from '../views/prospects';
import { DIVISIONS, entryId, findDivision } from '../world/divisions';
import { gamesOfPlayer } from '../world/games';
import { findGameweek, sportOf } from '../world/gameweeks';
import { findManager } from '../world/managers';

const asked = ({ body }: Call) => findGameweek(body.text('gw_number'), sportOf(body.text('sport')));

/** What the best lineup of a division would score, with a captain and without. */
const BEST = { withCaptain: 380, without: 345 };

const figures = (call: Call, draft: saved.Draft): DraftLineupsAnswer => {
  const { query, now } = call;
  const gameweek = findGameweek(query.text('gwNumber'));
  const entries = DIVISIONS.filter(({ sport }) => sport === gameweek.sport).flatMap((division) =>
    Array.from({ length: division.entries }, (_, i) => ({ division, id: entryId(division, gameweek, i + 1) })),
  );
  const byEntry = <Value>(valueOf: (entry: (typeof entries)[number]) => Value) =>
    Object.fromEntries(entries.map((entry) => [entry.id, valueOf(entry)]));
  const players = new Set(draft.lineups.flatMap(saved.cardsIn).map(({ player }) => player));
  const projected = [...players].flatMap((player) => {
    const [game] = gamesOfPlayer(player, gameweek.number, now);
    return game ? [[player.id, projectionRecord(player, game, now)] as const] : [];
  });
  return {
    ...(query.flag('withDivisionMaxScores') && {
      divisionMaxScores: byEntry(() => BEST.withCaptain),
      divisionMaxScoresNoCaptain: byEntry(() => BEST.without),
    }),
    ...(query.flag('withSuggestionsRights') && {
      suggestionRights: byEntry(({ division }) => ({ authorized: division.isOpen })),
    }),
    ...(query.flag('withPrizePool') && { prizePool: byEntry(({ division }) => prizePool(division, gameweek, now)) }),
    projectedLineups: Object.fromEntries(projected),
  };
};

export default [
  serveDecision('GET', 'GET_LINEUP_BUILDER_DRAFTS_ENDPOINT', ':sport/:gameweek', (call): FootballLiteDraftsAnswer => {
    const gameweek = findGameweek(call.params.gameweek, sportOf(call.params.sport));
    return {
      drafts: saved.draftsOf(call, gameweek).map(({ id, name, lineups }) => ({
        draft_id: id,
        draft_name: name,
        total_lineups: lineups.length,
      })),
      draft_limitations: { creationAuthorized: saved.mayCreateDraft(call, gameweek) },
    };
  }),
  serveDecision(
    'GET',
    'GET_DRAFT_LINEUPS_ENDPOINT',
    ':draft/lineups/v2',
    (call): DraftLineupsAnswer | DraftCompetitionsAnswer => {
      const { params, query, now } = call;
      const gameweek = findGameweek(query.text('gwNumber'), sportOf(query.text('sport')));
      const draft = saved.findDraft(call, params.draft, gameweek);
      query.ignore('splitTeamsInGroups');
      if (query.text('groupBy') === 'availability') return draftCompetitions(draft, gameweek, now);
      return { leagues: draftLeagues(draft, gameweek, now), ...figures(call, draft) };
    },
  ),
  // Basketball's, of one division.
  serveDecision('GET', 'GET_DRAFT_LINEUPS_ENDPOINT', ':draft/lineups', (call): BasketballLineupSummaryRecord => {
    const { params, query, now } = call;
    const gameweek = findGameweek(query.text('gw'), sportOf(query.text('sport')));
    findManager(query.text('target'));
    const draft = saved.findDraft(call, params.draft, gameweek);
    return basketballSummary(draft, findDivision(query.text('fullDivisionId')), gameweek, now);
  }),
  serveDecision('GET', 'GET_LINEUP_BUILDER_DRAFTS_WITH_LINEUPS', ':sport/:gameweek', (call): DraftAnswer[] => {
    const { params, query, now } = call;
    const gameweek = findGameweek(params.gameweek, sportOf(params.sport));
    const only = query.list('drafts');
    query.ignore('withSuggestionsRights');
    return saved
      .draftsOf(call, gameweek)
      .filter(({ id }) => !only.length || only.includes(id))
      .map((draft) => draftAnswer(draft, gameweek, now));
  }),

  serveDecision('GET', 'GET_CAN_CREATE_DRAFT', '', (call) => ({
    creationAuthorized: saved.mayCreateDraft(
      call,
      findGameweek(call.query.text('gw'), sportOf(call.query.text('sport'))),
    ),
  })),
  serveDecision('POST', 'POST_CREATE_DRAFT', '', (call) => {
    call.body.ignore('target');
    return { id: saved.addDraft(call, asked(call), call.body.text('name')).id };
  }),
  serveDecision('PUT', 'POST_EDIT_DRAFT', ':draft', (call) => {
    call.body.ignore('target');
    saved.findDraft(call, call.params.draft, asked(call)).name = call.body.text('name');
  }),
  serveDecision('POST', 'POST_DUPLICATE_DRAFT', ':draft/duplicate', (call) => {
    call.body.ignore('target');
    const { lineups } = saved.findDraft(call, call.body.text('id'), asked(call));
    return { id: saved.addDraft(call, asked(call), call.body.text('name'), lineups).id };
  }),
  serveDecision('DELETE', 'DELETE_DRAFT', ':draft', (call) => saved.deleteDraft(call, call.params.draft)),
  serveDecision('POST', 'REMOVE_ALL_LINEUPS', ':draft/deleteLineups', (call) => {
    call.body.ignore('created_for');
    saved.findDraft(call, call.params.draft, asked(call)).lineups = [];
  }),
];
