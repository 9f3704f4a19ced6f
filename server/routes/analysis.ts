import { Sports } from '@/constants/sports';
import type { ImpactPlayersAnswer, PickScoreExtraDataRecord, PickScoresAnswer } from '@/records/analysis';
import { managerOf } from '../core/accounts';
import type { Range } from '../core/fields';
import { sumOf } from '../core/numbers';
import { serve, type Call } from '../core/route';
import { sorted } from '../core/sorted';
import { impactRow, matchupRow, performerRow, pickScoreRow } from '../views/analyses';
import { amounts } from '../views/price';
import { opponentScores } from '../views/prospects';
import { findDivision } from '../world/divisions';
import { fitsFilters, isAsked, isWithin } from '../world/filters';
import { chancesToPlay } from '../world/football/chancesToPlay';
import { chancesOf } from '../world/football/odds';
import { performersOf } from '../world/football/performers';
import { ownedPlayers } from '../world/galleries';
import { gamesOf, gamesOfPlayer } from '../world/games';
import { findGameweek, type Gameweek } from '../world/gameweeks';
import { impactsIn } from '../world/impact';
import { ELIGIBLE_COMPETITIONS, findLeague } from '../world/leagues';
import { findManager } from '../world/managers';
import { playersByGame } from '../world/ownPlayers';
import { findPlayer, playersOf } from '../world/players';
import { floorOf, valuationOf } from '../world/prices';
import { costOf, projectionOf } from '../world/prospects';
import { CARD_SCARCITIES } from '../world/scarcities';
import { teamIn } from '../world/squads';
import { findTeam, opponentOf } from '../world/teams';
import type { Player } from '../world/types';

const FOOTBALL = Sports.VexaloFootball;

const performers = ({ params, now }: Call) => {
  const { position = '', under23, league = '' } = params;
  const filters = { positions: [position], under23: under23 === 'true', leagues: [league] };
  return performersOf(findGameweek(params.gameweek).number, now).filter(({ player }) =>
    fitsFilters(player, filters, now),
  );
};

const matchups = (gameweek: Gameweek, competitions: string[], now: number) =>
  gamesOf(FOOTBALL, gameweek.number, now)
    .flatMap((game) => [game.home, game.away].map((id) => ({ game, team: findTeam(id) })))
    .filter(({ team }) =>
      isAsked(competitions, (id) =>
        ELIGIBLE_COMPETITIONS.some((competition) => competition.id === id && competition.leagues.includes(team.league)),
      ),
    )
    .sort((a, b) => chancesOf(b.game, b.team.id).win - chancesOf(a.game, a.team.id).win);

const STATUSES = ['pick', 'miss', 'out'] as const;

/** What the app asks of the players of a gameweek, and the scarcity whose prices it wants to see. */
const pickScores = ({ query, now }: Call) => {
  const { number } = findGameweek(query.text('gw'));
  const [scarcity = CARD_SCARCITIES[0]] = CARD_SCARCITIES.filter((one) => query.list('scarcity').includes(one));
  const range = (name: string): Range => [query.number(`${name}From`), query.number(`${name}To`)];
  const currency = query.text('currency') as keyof ReturnType<typeof amounts>;
  const [cost, floor, valuation, probability] = [
    range('cost'),
    range('floorPrice'),
    range('latestValuation'),
    range('cumulativeProbability'),
  ];
  const [statuses, trust] = [query.list('projectionStatus'), query.list('reliabilityLevel')];
  const filters = { positions: query.list('position'), competitions: query.list('competitionsEligible') };
  const fits = (player: Player) => {
    const [game] = gamesOfPlayer(player, number, now);
    if (!game || !player.hasCards || !isWithin(costOf(player, now), cost) || !fitsFilters(player, filters, now))
      return [];
    const lot = { player, scarcity, season: 'ALL' as const };
    const chances = chancesToPlay(player, game, now);
    const chance = sumOf(STATUSES, (status) => (statuses.includes(status) ? chances[status] : 0));
    const isFound =
      isWithin(amounts(floorOf(lot, now))[currency], floor) &&
      isWithin(amounts(valuationOf(lot, now).eth)[currency], valuation) &&
      isAsked(trust, (one) => one === chances.reliability) &&
      (!statuses.length || isWithin(chance, probability));
    return isFound ? [{ player, game, scarcity, score: projectionOf(player, game, now).score }] : [];
  };
  return playersOf(FOOTBALL)
    .flatMap(fits)
    .sort((a, b) => b.score - a.score);
};

export default [
  serve('GET', 'GET_VX5_PERFORMERS_ENDPOINT', ':position/:under23/:gameweek/:manager/:league', (call) => {
    const { params, now } = call;
    const manager = findManager(params.manager);
    const own = ownedPlayers(manager, FOOTBALL);
    return performers(call)
      .filter(({ player }) => own.has(player))
      .map((one) => performerRow(one, manager, findGameweek(params.gameweek), now));
  }),
  // The end stands before the beginning.
  serve('GET', 'GET_ALL_PERFORMERS_ENDPOINT', ':position/:under23/:gameweek/:league/:end/:start', (call) => {
    const { params, now } = call;
    return performers(call)
      .slice(Number(params.start), Number(params.end))
      .map((one) => performerRow(one, managerOf(call.account), findGameweek(params.gameweek), now));
  }),

  serve('GET', 'GET_GAMEWEEK_CENTER_IMPACT_PLAYERS', ':division/:position/:gameweek', (call): ImpactPlayersAnswer => {
    const { account, params, query, now, page } = call;
    const gameweek = findGameweek(params.gameweek);
    const manager = managerOf(account);
    const isInGallery = query.flag('inGallery');
    const own = manager && ownedPlayers(manager, FOOTBALL);
    const impacts = impactsIn(findDivision(params.division), gameweek, now).filter(
      ({ player }) =>
        (!isInGallery || own?.has(player)) && isAsked([params.position ?? ''], (one) => one === player.position),
    );
    const orders = {
      impactScore: ({ impact }: (typeof impacts)[0]) => impact,
      cardsUsed: ({ cardsUsed }: (typeof impacts)[0]) => cardsUsed,
      playerScore: ({ score }: (typeof impacts)[0]) => score,
    };
    const list = sorted(impacts, query.text('sort') || 'impactScore,desc', orders, ({ player }) => player.id);
    return { impact_players: page(list).map((one) => impactRow(one, gameweek, now)) };
  }),

  serve('GET', 'GET_GAMEWEEK_CENTER_MATCHUP', ':gameweek', (call) => {
    const { params, query, now, page } = call;
    const gameweek = findGameweek(params.gameweek);
    const manager = managerOf(call.account);
    const own = manager && playersByGame(manager, gameweek, now);
    return page(matchups(gameweek, query.list('competitionsEligible'), now)).map(({ game, team }) => {
      const players = (own?.get(game) ?? []).filter((player) => teamIn(player, game) === team.id);
      return matchupRow(game, team, players, now);
    });
  }),

  serve('GET', 'GET_GAMEWEEK_CENTER_PICK_SCORES', '', (call): PickScoresAnswer => ({
    pickScores: call
      .page(pickScores(call))
      .map(({ player, game, scarcity }) => pickScoreRow(player, game, scarcity, call.now)),
  })),
  serve('GET', 'GET_GAMEWEEK_CENTER_PICK_SCORE_EXTRA_DATA', '', ({ query, now }): PickScoreExtraDataRecord => {
    const player = findPlayer(query.text('playerId'));
    const [game] = gamesOfPlayer(player, findGameweek(query.text('gwId')).number, now);
    query.ignore('position', 'competitionsEligible'); // they bend figures that this world has only once
    if (!game) return {};
    const form = { l15: { positions: player.places.map((Position) => ({ Position })) } };
    const { slug } = findLeague(game.competition);
    return {
      opp_score_detailed_map: { [slug]: opponentScores(opponentOf(game, teamIn(player, game)), now) },
      vx5_score_detailed_map: { all: { [slug]: { home: form, away: form } } },
    };
  }),
];
