import { FootballPositions, LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type {
  BaseballCandidatesResponse,
  BasketballCandidatesResponse,
  FootballCandidatesResponse,
} from '@/records/lineupBuilder';
import type { Fields } from '../core/fields';
import { roundTo, sum, sumBy } from '../core/numbers';
import { serve, serveDecisionApi, type HandlerContext } from '../core/route';
import { getDrafts, pickedIn } from '../saved/drafts';
import { toBaseballCandidate, toBasketballCandidate, toFootballCandidate, getPlayerForm } from '../views/candidate';
import { divisionStats, scarcitiesOf } from '../views/draft';
import { getOpponentScores } from '../views/prospects';
import { availabilityOf } from '../world/availability';
import { getWindowAverages } from '../world/averages';
import { toPriceGroup, type Card } from '../world/cards';
import { findDivision } from '../world/divisions';
import { matchesPlayerFilters, matchesFilter, isWithin } from '../world/filters';
import { getPlayingProbabilities } from '../world/football/playingProbabilities';
import { cardsOf } from '../world/galleries';
import { gamesOfPlayer } from '../world/games';
import { findGameweek, type Sport } from '../world/gameweeks';
import { fitsSlot } from '../world/lineups';
import { offerOf } from '../world/listings';
import { findManager } from '../world/managers';
import { ageOf } from '../world/players';
import { getPlayerCost } from '../world/prospects';
import { getWorld } from '../world/sports';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';

const { Defender, Midfielder, Forward } = FootballPositions;
const OUTFIELD_POSITIONS = [Defender, Midfielder, Forward];

/** Reads the filters for a player's form over the last 5, 15 or 40 games. */
const readFormFilter = (fields: Fields) => ({
  enabled: fields.flag('enabled'),
  total: fields.range('scoreRange'),
  decisive: fields.range('daRange'),
  allAround: fields.range('aaRange'),
  played: fields.range('gmsPlayed'),
  started: fields.range('gmsStarted'),
});

/** Returns a filter for players whose first game in the gameweek has the requested community projections. */
const createProjectionFilter = (projections: Fields, gameweek: number, now: number) => {
  const [status, reliability] = [projections.record('status'), projections.record('reliability')];
  const [range, enabledFields] = [status.range('probability'), status.record('enabled')];
  const enabledStatuses = {
    starter: enabledFields.flag('starter'),
    substitute: enabledFields.flag('substitute'),
    outOfSquad: enabledFields.flag('outOfSquad'),
    doubtful: enabledFields.flag('doubtful'),
  };
  const reliabilityLevels = (['low', 'medium', 'high'] as const).filter((level) => reliability.flag(level));
  return (player: Player) => {
    const [game] = gamesOfPlayer(player, gameweek, now);
    const playingProbabilities = game && getPlayingProbabilities(player, game, now);
    const { pick = 0, miss = 0, out = 0 } = playingProbabilities ?? {};
    const probabilities = [
      enabledStatuses.starter && pick,
      enabledStatuses.substitute && miss,
      enabledStatuses.outOfSquad && out,
      enabledStatuses.doubtful && Math.min(pick, 1 - pick) * 2,
    ].filter((probability) => probability !== false);
    return (
      (!probabilities.length || isWithin(roundTo(100 * sum(probabilities), 0), range)) &&
      (!reliabilityLevels.length || reliabilityLevels.some((level) => level === playingProbabilities?.reliability))
    );
  };
};

const getFootballCandidates = (context: HandlerContext): FootballCandidatesResponse => {
  const { body, now } = context;
  const gameweek = findGameweek(body.text('gwNumber'));
  const division = findDivision(body.text('division_full_id'));
  const manager = findManager(body.text('userVexaloId'));
  const position = body.text('lineupPosition');
  const drafts = getDrafts(context, gameweek);
  const draft = drafts.find(({ id }) => id === body.text('draft_id'));
  const lineupId = body.text('lineup_id');
  const pickedCards = pickedIn(draft, lineupId);
  const positions = body
    .list('positions')
    .flatMap((value) => (value === LineupBuilderPlayerPositions.Extra ? OUTFIELD_POSITIONS : value));
  const [statuses, season] = [body.list('availabilityStatuses'), body.text('seasonType')];
  const [scarcities, leagues] = [body.list('scarcities'), body.list('leagues')];
  const currentLineup = draft?.lineups.find(({ id }) => id === lineupId);
  // The card at the requested position would be replaced, so its cost doesn't count.
  const slotIndex = getWorld(gameweek.sport).slots.findIndex(({ name }) => name === position);
  const otherCards = (currentLineup?.cards ?? []).flatMap((card, i) => (card && i !== slotIndex ? card : []));
  const otherCosts = sumBy(otherCards, ({ player }) => getPlayerCost(player, now));
  const mustBeAffordable = body.flag('affordable_player_only') && !!division.cap;
  const [includesPickedCards, excludesListedCards, includesNotPlaying] = [
    body.flag('include_picked_players'),
    body.flag('without_listed_cards'),
    body.flag('not_playing'),
  ];
  // These fields don't change which players are returned.
  body.ignore('competition_adjusted', 'field_adjusted', 'power_adjusted', 'team_adjusted', 'pickScore', 'season');

  const filters = {
    leagues: leagues.length ? leagues : division.leagues,
    scores: {
      5: readFormFilter(body.record('l5')),
      15: readFormFilter(body.record('l15')),
      40: readFormFilter(body.record('l40')),
    },
  };
  const matchesProjections = createProjectionFilter(body.record('communityProjections'), gameweek.number, now);
  const matchesRequest = (card: Card) =>
    positions.includes(card.player.position) &&
    scarcitiesOf(division).includes(card.scarcity) &&
    matchesFilter(scarcities, (value) => value.toUpperCase() === card.scarcity) &&
    matchesFilter(season ? [season] : [], (value) => value === toPriceGroup(card, now).season) &&
    (!division.maxAge || ageOf(card.player, gameweek.start) <= division.maxAge) &&
    (includesNotPlaying || gamesOfPlayer(card.player, gameweek.number, now).length > 0) &&
    (includesPickedCards || !pickedCards.has(card)) &&
    (!excludesListedCards || !offerOf(card, now)) &&
    matchesFilter(statuses, (value) => value === availabilityOf(card.player, gameweek.number).status) &&
    (!mustBeAffordable || getPlayerCost(card.player, now) <= (division.cap ?? 0) - otherCosts) &&
    matchesPlayerFilters(card.player, filters, now) &&
    matchesProjections(card.player);

  const cards = cardsOf(manager, gameweek.sport).filter(matchesRequest);
  const candidates = cards.map((card) => {
    const lineup = pickedCards.get(card);
    const candidate = toFootballCandidate(card, position, gameweek, now);
    return lineup
      ? {
          ...candidate,
          pickedStatus: {
            picked: true,
            lineupId: lineup.id,
            divisionName: lineup.division.name,
            teamNumber: lineup.division.entries > 1 ? lineup.team : 0,
          },
        }
      : candidate;
  });
  const rankedCandidates = [...candidates].sort((a, b) => (b.mnp ?? 0) - (a.mnp ?? 0));
  const ranks = new Map(rankedCandidates.map((candidate, i) => [candidate, i + 1]));
  const opponents = candidates.flatMap(({ opposing_team, next_game }) =>
    next_game.CompSlug ? [{ id: opposing_team.TeamId, slug: next_game.CompSlug }] : [],
  );
  return {
    breakdown: candidates.map((candidate) => ({ ...candidate, pick_score_rank: ranks.get(candidate) })),
    vx5_scores_detailed: Object.fromEntries(
      // The first card's player is left out, so that the app has to fall back to the averages of the card itself.
      [...new Set(cards.slice(1).map(({ player }) => player))].map((player) => {
        const form = {
          l5: getPlayerForm(player, 5, now),
          l15: getPlayerForm(player, 15, now),
          l40: getPlayerForm(player, 40, now),
        };
        return [player.id, { [player.position]: { all: { all: { all: form } } } }];
      }),
    ),
    opp_scores_detailed: Object.fromEntries(
      opponents.map(({ id, slug }) => [id, { [slug]: getOpponentScores(findTeam(id), now) }]),
    ),
  };
};

const findAmericanCandidateCards = (context: HandlerContext, sport: Sport) => {
  const { query, now } = context;
  const gameweek = findGameweek(query.text('gw'), sport);
  const division = findDivision(query.text('division'));
  const position = query.text('position');
  const slot = getWorld(sport).slots.find(({ name }) => name === position);
  const filters = {
    positions: slot ? [] : [position],
    playingStatuses: query.list('playingStatus'),
  };
  const scoreRanges = (['10', '40', 'Season'] as const).map(
    (name) => [query.number(`low${name}`), query.number(`high${name}`)] as [number | undefined, number | undefined],
  );
  const windowSizes = [5, 15, 40] as const;
  const scarcities = query.list('scarcity');
  query.ignore('concept');
  const isFullRange = ([low = 0, high = 100]: readonly (number | undefined)[]) => low <= 0 && high >= 100;
  const cards = cardsOf(findManager(query.text('manager')), sport).filter(
    (card) =>
      scarcitiesOf(division).includes(card.scarcity) &&
      matchesFilter(scarcities, (value) => value.toUpperCase() === card.scarcity) &&
      (!slot || fitsSlot(card, slot)) &&
      matchesPlayerFilters(card.player, filters, now) &&
      scoreRanges.every(
        (range, i) =>
          isFullRange(range) || isWithin(getWindowAverages(card.player, windowSizes[i] ?? 40, now).total, range),
      ),
  );
  return { cards, gameweek, now };
};

export default [
  serveDecisionApi('POST', 'POST_FILTERS_PLAYERS', '', getFootballCandidates),
  serveDecisionApi(
    'GET',
    'GET_LINEUP_BUILDER_PLAYERS_BASKETBALL_ENDPOINT',
    '',
    (context): BasketballCandidatesResponse => {
      const { cards, gameweek, now } = findAmericanCandidateCards(context, Sports.VexaloBasketball);
      return {
        results: cards.map((card) => toBasketballCandidate(card, gameweek, now)),
        divisionStats: divisionStats(findDivision(context.query.text('division'))),
      };
    },
  ),
  serve('GET', 'GET_LINEUP_BUILDER_PLAYERS_BASEBALL_ENDPOINT', '', (context): BaseballCandidatesResponse => {
    const { cards, gameweek, now } = findAmericanCandidateCards(context, Sports.VexaloBaseball);
    return { results: cards.map((card) => toBaseballCandidate(card, gameweek, now)) };
  }),
];
