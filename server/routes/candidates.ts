import { FootballPositions, LineupBuilderPlayerPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import type {
  BaseballCandidatesAnswer,
  BasketballCandidatesAnswer,
  FootballCandidatesAnswer,
} from '@/records/lineupBuilder';
import type { Fields } from '../core/fields';
import { sumOf } from '../core/numbers';
import { serve, serveDecision, type Call } from '../core/route';
import { draftsOf, pickedIn } from '../saved/drafts';
import { baseballCandidate, basketballCandidate, footballCandidate, formOf } from '../views/candidate';
import { divisionStats, scarcitiesOf } from '../views/draft';
import { opponentScores } from '../views/prospects';
import { availabilityOf } from '../world/availability';
import { averagesIn } from '../world/averages';
import { lotOf, type Card } from '../world/cards';
import { findDivision } from '../world/divisions';
import { fitsFilters, isAsked, isWithin } from '../world/filters';
import { chancesToPlay } from '../world/football/chancesToPlay';
import { cardsOf } from '../world/galleries';
import { gamesOfPlayer } from '../world/games';
import { findGameweek, type Sport } from '../world/gameweeks';
import { fitsSlot } from '../world/lineups';
import { offerOf } from '../world/listings';
import { findManager } from '../world/managers';
import { ageOf } from '../world/players';
import { costOf } from '../world/prospects';
import { worldOf } from '../world/sports';
import { findTeam } from '../world/teams';
import type { Player } from '../world/types';

const { Defender, Midfielder, Forward } = FootballPositions;
const FIELD = [Defender, Midfielder, Forward];

/** Over one of the windows of games. */
const formAsked = (window: Fields) => ({
  enabled: window.flag('enabled'),
  total: window.range('scoreRange'),
  decisive: window.range('daRange'),
  allAround: window.range('aaRange'),
  played: window.range('gmsPlayed'),
  started: window.range('gmsStarted'),
});

/** Whether the community expects of a player's next game what is asked. */
const projectionFilter = (projections: Fields, gameweek: number, now: number) => {
  const [status, reliability] = [projections.record('status'), projections.record('reliability')];
  const [range, enabled] = [status.range('probability'), status.record('enabled')];
  const isEnabled = {
    starter: enabled.flag('starter'),
    substitute: enabled.flag('substitute'),
    outOfSquad: enabled.flag('outOfSquad'),
    doubtful: enabled.flag('doubtful'),
  };
  const levels = (['low', 'medium', 'high'] as const).filter((level) => reliability.flag(level));
  return (player: Player) => {
    const [game] = gamesOfPlayer(player, gameweek, now);
    const chances = game && chancesToPlay(player, game, now);
    const { pick = 0, miss = 0, out = 0 } = chances ?? {};
    const shares = [
      isEnabled.starter && pick,
      isEnabled.substitute && miss,
      isEnabled.outOfSquad && out,
      isEnabled.doubtful && Math.min(pick, 1 - pick) * 2,
    ].filter((share) => share !== false);
    return (
      (!shares.length || shares.some((share) => isWithin(100 * share, range))) &&
      (!levels.length || levels.some((level) => level === chances?.reliability))
    );
  };
};

const footballCandidates = (call: Call): FootballCandidatesAnswer => {
  const { body, now } = call;
  const gameweek = findGameweek(body.text('gwNumber'));
  const division = findDivision(body.text('division_full_id'));
  const manager = findManager(body.text('userVexaloId'));
  const position = body.text('lineupPosition');
  const drafts = draftsOf(call, gameweek);
  const draft = drafts.find(({ id }) => id === body.text('draft_id'));
  const lineupId = body.text('lineup_id');
  const picked = pickedIn(draft, lineupId);
  const positions = body.list('positions').flatMap((one) => (one === LineupBuilderPlayerPositions.Extra ? FIELD : one));
  const [statuses, season] = [body.list('availabilityStatuses'), body.text('seasonType')];
  const [scarcities, leagues] = [body.list('scarcities'), body.list('leagues')];
  const own = draft?.lineups.find(({ id }) => id === lineupId);
  // What stands at the position would make room.
  const place = worldOf(gameweek.sport).slots.findIndex(({ name }) => name === position);
  const others = (own?.cards ?? []).flatMap((card, i) => (card && i !== place ? card : []));
  const spent = sumOf(others, ({ player }) => costOf(player, now));
  const isOnlyAffordable = body.flag('affordable_player_only') && !!division.cap;
  const [withPicked, withoutListed, withIdle] = [
    body.flag('include_picked_players'),
    body.flag('without_listed_cards'),
    body.flag('not_playing'),
  ];
  // They bend figures, not the list.
  body.ignore('competition_adjusted', 'field_adjusted', 'power_adjusted', 'team_adjusted', 'pickScore', 'season');

  const filters = {
    leagues: leagues.length ? leagues : division.leagues,
    scores: { 5: formAsked(body.record('l5')), 15: formAsked(body.record('l15')), 40: formAsked(body.record('l40')) },
  };
  const isProjected = projectionFilter(body.record('communityProjections'), gameweek.number, now);
  const fits = (card: Card) =>
    positions.includes(card.player.position) &&
    scarcitiesOf(division).includes(card.scarcity) &&
    isAsked(scarcities, (one) => one.toUpperCase() === card.scarcity) &&
    isAsked(season ? [season] : [], (one) => one === lotOf(card, now).season) &&
    (!division.maxAge || ageOf(card.player, gameweek.start) <= division.maxAge) &&
    (withIdle || gamesOfPlayer(card.player, gameweek.number, now).length > 0) &&
    (withPicked || !picked.has(card)) &&
    (!withoutListed || !offerOf(card, now)) &&
    isAsked(statuses, (one) => one === availabilityOf(card.player, gameweek.number).status) &&
    (!isOnlyAffordable || costOf(card.player, now) <= (division.cap ?? 0) - spent) &&
    fitsFilters(card.player, filters, now) &&
    isProjected(card.player);

  const cards = cardsOf(manager, gameweek.sport).filter(fits);
  const breakdown = cards.map((card) => {
    const lineup = picked.get(card);
    const record = footballCandidate(card, position, gameweek, now);
    return lineup
      ? {
          ...record,
          pickedStatus: {
            picked: true,
            lineupId: lineup.id,
            divisionName: lineup.division.name,
            teamNumber: lineup.division.entries > 1 ? lineup.team : 0,
          },
        }
      : record;
  });
  const ranked = [...breakdown].sort((a, b) => (b.mnp ?? 0) - (a.mnp ?? 0));
  const ranks = new Map(ranked.map((record, i) => [record, i + 1]));
  const opponents = breakdown.flatMap(({ opposing_team, next_game }) =>
    next_game.CompSlug ? [{ id: opposing_team.TeamId, slug: next_game.CompSlug }] : [],
  );
  return {
    breakdown: breakdown.map((record) => ({ ...record, pick_score_rank: ranks.get(record) })),
    vx5_scores_detailed: Object.fromEntries(
      // One has no details: his row then shows the averages of the card itself.
      [...new Set(cards.slice(1).map(({ player }) => player))].map((player) => {
        const form = { l5: formOf(player, 5, now), l15: formOf(player, 15, now), l40: formOf(player, 40, now) };
        return [player.id, { [player.position]: { all: { all: { all: form } } } }];
      }),
    ),
    opp_scores_detailed: Object.fromEntries(
      opponents.map(({ id, slug }) => [id, { [slug]: opponentScores(findTeam(id), now) }]),
    ),
  };
};

const americanCards = (call: Call, sport: Sport) => {
  const { query, now } = call;
  const gameweek = findGameweek(query.text('gw'), sport);
  const division = findDivision(query.text('division'));
  const position = query.text('position');
  const slot = worldOf(sport).slots.find(({ name }) => name === position);
  const filters = {
    positions: slot ? [] : [position],
    playingStatuses: query.list('playingStatus'),
  };
  const ranges = (['10', '40', 'Season'] as const).map(
    (name) => [query.number(`low${name}`), query.number(`high${name}`)] as [number | undefined, number | undefined],
  );
  const windows = [5, 15, 40] as const;
  const scarcities = query.list('scarcity');
  query.ignore('concept');
  const isOpen = ([low = 0, high = 100]: readonly (number | undefined)[]) => low <= 0 && high >= 100;
  const cards = cardsOf(findManager(query.text('manager')), sport).filter(
    (card) =>
      scarcitiesOf(division).includes(card.scarcity) &&
      isAsked(scarcities, (one) => one.toUpperCase() === card.scarcity) &&
      (!slot || fitsSlot(card, slot)) &&
      fitsFilters(card.player, filters, now) &&
      ranges.every(
        (range, i) => isOpen(range) || isWithin(averagesIn(card.player, windows[i] ?? 40, now).total, range),
      ),
  );
  return { cards, gameweek, now };
};

export default [
  serveDecision('POST', 'POST_FILTERS_PLAYERS', '', footballCandidates),
  serveDecision('GET', 'GET_LINEUP_BUILDER_PLAYERS_BASKETBALL_ENDPOINT', '', (call): BasketballCandidatesAnswer => {
    const { cards, gameweek, now } = americanCards(call, Sports.VexaloBasketball);
    return {
      results: cards.map((card) => basketballCandidate(card, gameweek, now)),
      divisionStats: divisionStats(findDivision(call.query.text('division'))),
    };
  }),
  serve('GET', 'GET_LINEUP_BUILDER_PLAYERS_BASEBALL_ENDPOINT', '', (call): BaseballCandidatesAnswer => {
    const { cards, gameweek, now } = americanCards(call, Sports.VexaloBaseball);
    return { results: cards.map((card) => baseballCandidate(card, gameweek, now)) };
  }),
];
