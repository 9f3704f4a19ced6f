import { CardSeasonTypes } from '@/constants/cards';
import { VexaloLicensedOptions } from '@/constants/playerStatuses';
import { Sports } from '@/constants/sports';
import { AutocompleteSearchTypes } from '@/constants/watchlists';
import type { ManagerSummary } from '@/records/results';
import type { AutocompleteResponse, PlayerFinderResponse, PlayerNameSearchResponse } from '@/records/scouting';
import { serve, serveSearchApi, type HandlerContext } from '../core/route';
import { createWatchlistFilter } from '../saved/watchlists';
import { toManagerSummary, toPublicManagerProfile } from '../views/manager';
import { getPlayerPictureUrls, toPlayerRecord, playerStatus } from '../views/player';
import { toPlayerSearchResult } from '../views/playerSearchResult';
import { toClubRecord, teamLogo } from '../views/team';
import { containsText, matchesPlayerFilters, matchesFilter, isWithin } from '../world/filters';
import { parseSport, SPORTS } from '../world/gameweeks';
import { getManagers } from '../world/managers';
import { clubIdAt, playersOf } from '../world/players';
import { getSearchResultFloorPrice, getValuation, type PriceGroup } from '../world/prices';
import { CARD_SCARCITIES, type CardScarcity } from '../world/scarcities';
import { findTeam, TEAMS } from '../world/teams';
import type { Player } from '../world/types';

/** Returns the players that match the filters of the player finder, best players first. */
const findPlayers = (context: HandlerContext, scarcity: CardScarcity) => {
  const { body, now } = context;
  const licenses = body.list('license');
  const statuses = body.list('availability_status');
  const isWatched = createWatchlistFilter(context, body.list('watchlists'));
  body.ignore('time_frame', 'vexalo_slug', 'withNextGame', 'withPriceSplit', 'withTeamMap');
  const createPriceFilter = (name: string, getPrice: (priceGroup: PriceGroup) => number) => {
    const bounds = body.range(name);
    return (player: Player) => isWithin(getPrice({ player, scarcity, season: CardSeasonTypes.All }), bounds);
  };
  const readScoreFilter = (count: number) => ({
    enabled: body.flag(`use${count}`),
    total: body.range(`vx${count}`),
    decisive: body.range(`da${count}`),
    allAround: body.range(`aa${count}`),
    played: body.range(`games_played${count}`),
    started: body.range(`games_started${count}`),
  });
  const sport = parseSport(body.text('sport'));
  const readFootballList = (name: string) => body.list(name).filter(() => sport === Sports.VexaloFootball);
  const filters = {
    positions: body.list('position'),
    leagues: readFootballList('leagues'),
    teams: body.list('teams'),
    competitions: readFootballList('competitionsEligible'),
    playingStatuses: body.list('playing_status'),
    ages: body.range('age'),
    under23: body.flag('u23'),
    gameweek: body.number('gw'),
    scores: { 5: readScoreFilter(5), 15: readScoreFilter(15), 40: readScoreFilter(40) },
  };
  const otherFilters = [
    (player: Player) =>
      matchesFilter(licenses, (value) => (value === VexaloLicensedOptions.Licensed) === player.hasCards),
    (player: Player) => matchesFilter(statuses, (value) => value === playerStatus(player, now).status),
    (player: Player) => isWatched(player.id),
    createPriceFilter('bmp', (priceGroup) => getSearchResultFloorPrice(priceGroup, now)),
    createPriceFilter('price_range', (priceGroup) => getValuation(priceGroup, now).eth),
  ];
  return playersOf(sport)
    .filter((player) => matchesPlayerFilters(player, filters, now) && otherFilters.every((matches) => matches(player)))
    .sort((a, b) => b.talent - a.talent);
};

export default [
  serveSearchApi('GET', 'GET_AUTOCOMPLETE_SEARCH_ENDPOINT', '', ({ query, now }): AutocompleteResponse => {
    const searchText = query.text('query');
    const [types, sports, limit = 20] = [query.list('type'), query.list('sport'), query.number('limit')];
    const findItems = <Item>(type: AutocompleteSearchTypes, getItems: () => Item[], getName: (item: Item) => string) =>
      matchesFilter(types, (value) => value === type)
        ? getItems()
            .filter((item) => containsText(getName(item), searchText))
            .slice(0, limit)
        : [];
    const getPlayers = () =>
      SPORTS.filter((sport) => matchesFilter(sports, (value) => value === sport)).flatMap(playersOf);
    return {
      player: findItems(AutocompleteSearchTypes.Player, getPlayers, ({ name }) => name).map((player) => {
        const club = clubIdAt(player, now);
        const team = club ? findTeam(club) : undefined;
        return {
          item_id: player.id,
          item_name: player.name,
          item_type: AutocompleteSearchTypes.Player,
          Picture: getPlayerPictureUrls(player).Avatar,
          TeamName: team?.shortName ?? '',
          TeamPictureUrl: team ? teamLogo(team) : '',
          sport: player.sport,
        };
      }),
      team: findItems(
        AutocompleteSearchTypes.Team,
        () => TEAMS,
        ({ name }) => name,
      ).map((team) => ({
        item_id: team.id,
        item_name: team.name,
        item_type: AutocompleteSearchTypes.Team,
        Picture: teamLogo(team),
        sport: team.sport,
      })),
      user: findItems(AutocompleteSearchTypes.User, getManagers, ({ nickname }) => nickname).map((manager) => ({
        item_id: manager.slug,
        item_name: manager.nickname,
        item_type: AutocompleteSearchTypes.User,
        Picture: toPublicManagerProfile(manager).PictureUrl,
        TeamName: manager.clubName,
      })),
    };
  }),
  // Returns the manager with this name, or an empty record if there is none.
  serve('GET', 'SEARCH_MANAGER_ENDPOINT', ':name', ({ params }): Partial<ManagerSummary> => {
    const result = getManagers().find(({ nickname }) => nickname.toLowerCase() === params.name?.toLowerCase());
    return result ? toManagerSummary(result) : {};
  }),
  serve('GET', 'GET_SEARCH_PLAYER_ENDPOINT', ':text', ({ params, now }): PlayerNameSearchResponse => {
    const result = SPORTS.flatMap(playersOf).filter(({ name }) => containsText(name, params.text));
    const getRows = (hasCards: boolean) =>
      result
        .filter((player) => player.hasCards === hasCards)
        .map((player) => ({ player: toPlayerRecord(player, now), team: toClubRecord(player, now) }));
    return { licensed_players: getRows(true), unlicensed_players: getRows(false) };
  }),
  serve('POST', 'POST_SEARCH_PLAYER_ENDPOINT', '', (context): PlayerFinderResponse => {
    const scarcity = CARD_SCARCITIES.find((value) => value === context.body.text('scarcity')) ?? CARD_SCARCITIES[0];
    return { players: findPlayers(context, scarcity).map((player) => toPlayerSearchResult(player, scarcity, context)) };
  }),
];
