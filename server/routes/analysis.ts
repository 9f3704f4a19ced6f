import { Sports } from '@/constants/sports';
import type { ImpactPlayersResponse, PickScoreExtraDataRecord, PickScoresResponse } from '@/records/analysis';
import { managerOf } from '../core/accounts';
import { applySortOrder } from '../core/applySortOrder';
import type { Range } from '../core/fields';
import { sumBy } from '../core/numbers';
import { serve, type HandlerContext } from '../core/route';
import { toImpactRow, toMatchupRow, toPerformerRow, toPickScoreRow } from '../views/analyses';
import { toCurrencyValues } from '../views/price';
import { getOpponentScores } from '../views/prospects';
import { findDivision } from '../world/divisions';
import { matchesPlayerFilters, matchesFilter, isWithin } from '../world/filters';
import { getResultProbabilities } from '../world/football/odds';
import { performersOf } from '../world/football/performers';
import { getPlayingProbabilities } from '../world/football/playingProbabilities';
import { getOwnedPlayers } from '../world/galleries';
import { gamesOf, gamesOfPlayer } from '../world/games';
import { findGameweek, type Gameweek } from '../world/gameweeks';
import { getPlayerImpacts } from '../world/impact';
import { RESTRICTED_COMPETITIONS, findLeague } from '../world/leagues';
import { findManager } from '../world/managers';
import { getOwnedPlayersByGame } from '../world/ownedPlayers';
import { findPlayer, playersOf } from '../world/players';
import { getFloorPrice, getValuation } from '../world/prices';
import { getPlayerCost, projectionOf } from '../world/prospects';
import { CARD_SCARCITIES } from '../world/scarcities';
import { getTeamIdInGame } from '../world/squads';
import { findTeam, opponentOf } from '../world/teams';
import type { Player } from '../world/types';

const FOOTBALL = Sports.VexaloFootball;

const getPerformers = ({ params, now }: HandlerContext) => {
  const { position = '', under23, league = '' } = params;
  const filters = { positions: [position], under23: under23 === 'true', leagues: [league] };
  return performersOf(findGameweek(params.gameweek).number, now).filter(({ player }) =>
    matchesPlayerFilters(player, filters, now),
  );
};

const getMatchups = (gameweek: Gameweek, competitions: string[], now: number) =>
  gamesOf(FOOTBALL, gameweek.number, now)
    .flatMap((game) => [game.home, game.away].map((id) => ({ game, team: findTeam(id) })))
    .filter(({ team }) =>
      matchesFilter(competitions, (id) =>
        RESTRICTED_COMPETITIONS.some(
          (competition) => competition.id === id && competition.leagues.includes(team.league),
        ),
      ),
    )
    .sort((a, b) => getResultProbabilities(b.game, b.team.id).win - getResultProbabilities(a.game, a.team.id).win);

const PROJECTION_STATUSES = ['pick', 'miss', 'out'] as const;

/**
 * Returns the gameweek's players that match the query, highest projected score first. The price filters only apply to
 * one of the requested scarcities.
 */
const pickScores = ({ query, now }: HandlerContext) => {
  const { number } = findGameweek(query.text('gw'));
  const [scarcity = CARD_SCARCITIES[0]] = CARD_SCARCITIES.filter((entry) => query.list('scarcity').includes(entry));
  const readRange = (name: string): Range => [query.number(`${name}From`), query.number(`${name}To`)];
  const currency = query.text('currency') as keyof ReturnType<typeof toCurrencyValues>;
  const [costRange, floorPriceRange, valuationRange, probabilityRange] = [
    readRange('cost'),
    readRange('floorPrice'),
    readRange('latestValuation'),
    readRange('cumulativeProbability'),
  ];
  const [statuses, reliabilityLevels] = [query.list('projectionStatus'), query.list('reliabilityLevel')];
  const filters = { positions: query.list('position'), competitions: query.list('competitionsEligible') };
  const toMatchingEntries = (player: Player) => {
    const [game] = gamesOfPlayer(player, number, now);
    if (
      !game ||
      !player.hasCards ||
      !isWithin(getPlayerCost(player, now), costRange) ||
      !matchesPlayerFilters(player, filters, now)
    )
      return [];
    const priceGroup = { player, scarcity, season: 'ALL' as const };
    const playingProbabilities = getPlayingProbabilities(player, game, now);
    const totalProbability = sumBy(PROJECTION_STATUSES, (status) =>
      statuses.includes(status) ? playingProbabilities[status] : 0,
    );
    const isMatch =
      isWithin(toCurrencyValues(getFloorPrice(priceGroup, now))[currency], floorPriceRange) &&
      isWithin(toCurrencyValues(getValuation(priceGroup, now).eth)[currency], valuationRange) &&
      matchesFilter(reliabilityLevels, (entry) => entry === playingProbabilities.reliability) &&
      (!statuses.length || isWithin(totalProbability, probabilityRange));
    return isMatch ? [{ player, game, scarcity, score: projectionOf(player, game, now).score }] : [];
  };
  return playersOf(FOOTBALL)
    .flatMap(toMatchingEntries)
    .sort((a, b) => b.score - a.score);
};

export default [
  serve('GET', 'GET_VX5_PERFORMERS_ENDPOINT', ':position/:under23/:gameweek/:manager/:league', (context) => {
    const { params, now } = context;
    const manager = findManager(params.manager);
    const ownedPlayers = getOwnedPlayers(manager, FOOTBALL);
    return getPerformers(context)
      .filter(({ player }) => ownedPlayers.has(player))
      .map((entry) => toPerformerRow(entry, manager, findGameweek(params.gameweek), now));
  }),
  // In this path, the page's end index comes before its start index.
  serve('GET', 'GET_ALL_PERFORMERS_ENDPOINT', ':position/:under23/:gameweek/:league/:end/:start', (context) => {
    const { params, now } = context;
    return getPerformers(context)
      .slice(Number(params.start), Number(params.end))
      .map((entry) => toPerformerRow(entry, managerOf(context.account), findGameweek(params.gameweek), now));
  }),

  serve(
    'GET',
    'GET_GAMEWEEK_CENTER_IMPACT_PLAYERS',
    ':division/:position/:gameweek',
    (context): ImpactPlayersResponse => {
      const { account, params, query, now, page } = context;
      const gameweek = findGameweek(params.gameweek);
      const manager = managerOf(account);
      const isInGallery = query.flag('inGallery');
      const ownedPlayers = manager && getOwnedPlayers(manager, FOOTBALL);
      const impacts = getPlayerImpacts(findDivision(params.division), gameweek, now).filter(
        ({ player }) =>
          (!isInGallery || ownedPlayers?.has(player)) &&
          matchesFilter([params.position ?? ''], (entry) => entry === player.position),
      );
      const sortValueGetters = {
        impactScore: ({ impact }: (typeof impacts)[0]) => impact,
        cardsUsed: ({ cardsUsed }: (typeof impacts)[0]) => cardsUsed,
        playerScore: ({ score }: (typeof impacts)[0]) => score,
      };
      const list = applySortOrder(
        impacts,
        query.text('sort') || 'impactScore,desc',
        sortValueGetters,
        ({ player }) => player.id,
      );
      return { impact_players: page(list).map((entry) => toImpactRow(entry, gameweek, now)) };
    },
  ),

  serve('GET', 'GET_GAMEWEEK_CENTER_MATCHUP', ':gameweek', (context) => {
    const { params, query, now, page } = context;
    const gameweek = findGameweek(params.gameweek);
    const manager = managerOf(context.account);
    const ownedPlayers = manager && getOwnedPlayersByGame(manager, gameweek, now);
    return page(getMatchups(gameweek, query.list('competitionsEligible'), now)).map(({ game, team }) => {
      const players = (ownedPlayers?.get(game) ?? []).filter((player) => getTeamIdInGame(player, game) === team.id);
      return toMatchupRow(game, team, players, now);
    });
  }),

  serve('GET', 'GET_GAMEWEEK_CENTER_PICK_SCORES', '', (context): PickScoresResponse => ({
    pickScores: context
      .page(pickScores(context))
      .map(({ player, game, scarcity }) => toPickScoreRow(player, game, scarcity, context.now)),
  })),
  serve('GET', 'GET_GAMEWEEK_CENTER_PICK_SCORE_EXTRA_DATA', '', ({ query, now }): PickScoreExtraDataRecord => {
    const player = findPlayer(query.text('playerId'));
    const [game] = gamesOfPlayer(player, findGameweek(query.text('gwId')).number, now);
    // the simulated world has the same values for all positions and competitions
    query.ignore('position', 'competitionsEligible');
    if (!game) return {};
    const form = { l15: { positions: player.places.map((Position) => ({ Position })) } };
    const { slug } = findLeague(game.competition);
    return {
      opp_score_detailed_map: { [slug]: getOpponentScores(opponentOf(game, getTeamIdInGame(player, game)), now) },
      vx5_score_detailed_map: { all: { [slug]: { home: form, away: form } } },
    };
  }),
];
