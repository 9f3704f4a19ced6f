import { CardSeasonTypes } from '@/constants/cards';
import { VexaloLicensedOptions } from '@/constants/playerStatuses';
import { Sports } from '@/constants/sports';
import { AutocompleteSearchTypes } from '@/constants/watchlists';
import type { ListedManager } from '@/records/results';
import type { AutocompleteAnswer, PlayerFinderAnswer, PlayersFoundByNameAnswer } from '@/records/scouting';
import { serve, serveSearch, type Call } from '../core/route';
import { isWatchedIn } from '../saved/watchlists';
import { foundPlayer } from '../views/foundPlayer';
import { listedManager, managerEntry } from '../views/manager';
import { playerPictures, playerRecord, playerStatus } from '../views/player';
import { clubRecord, teamLogo } from '../views/team';
import { containsText, fitsFilters, isAsked, isWithin } from '../world/filters';
import { sportOf, SPORTS } from '../world/gameweeks';
import { managers } from '../world/managers';
import { clubAt, playersOf } from '../world/players';
import { shownFloorOf, valuationOf, type Lot } from '../world/prices';
import { CARD_SCARCITIES, type CardScarcity } from '../world/scarcities';
import { findTeam, TEAMS } from '../world/teams';
import type { Player } from '../world/types';

/** What the player finder has filtered by. The best come first. */
const playersAsked = (call: Call, scarcity: CardScarcity) => {
  const { body, now } = call;
  const licences = body.list('license');
  const statuses = body.list('availability_status');
  const isWatched = isWatchedIn(call, body.list('watchlists'));
  body.ignore('time_frame', 'vexalo_slug', 'withNextGame', 'withPriceSplit', 'withTeamMap');
  const within = (name: string, priceOf: (lot: Lot) => number) => {
    const bounds = body.range(name);
    return (player: Player) => isWithin(priceOf({ player, scarcity, season: CardSeasonTypes.All }), bounds);
  };
  const scores = (count: number) => ({
    enabled: body.flag(`use${count}`),
    total: body.range(`vx${count}`),
    decisive: body.range(`da${count}`),
    allAround: body.range(`aa${count}`),
    played: body.range(`games_played${count}`),
    started: body.range(`games_started${count}`),
  });
  const sport = sportOf(body.text('sport'));
  const ofFootball = (name: string) => body.list(name).filter(() => sport === Sports.VexaloFootball);
  const filters = {
    positions: body.list('position'),
    leagues: ofFootball('leagues'),
    teams: body.list('teams'),
    competitions: ofFootball('competitionsEligible'),
    playingStatuses: body.list('playing_status'),
    ages: body.range('age'),
    under23: body.flag('u23'),
    gameweek: body.number('gw'),
    scores: { 5: scores(5), 15: scores(15), 40: scores(40) },
  };
  const rest = [
    (player: Player) => isAsked(licences, (one) => (one === VexaloLicensedOptions.Licensed) === player.hasCards),
    (player: Player) => isAsked(statuses, (one) => one === playerStatus(player, now).status),
    (player: Player) => isWatched(player.id),
    within('bmp', (lot) => shownFloorOf(lot, now)),
    within('price_range', (lot) => valuationOf(lot, now).eth),
  ];
  return playersOf(sport)
    .filter((player) => fitsFilters(player, filters, now) && rest.every((fits) => fits(player)))
    .sort((a, b) => b.talent - a.talent);
};

export default [
  serveSearch('GET', 'GET_AUTOCOMPLETE_SEARCH_ENDPOINT', '', ({ query, now }): AutocompleteAnswer => {
    const text = query.text('query');
    const [types, sports, limit = 20] = [query.list('type'), query.list('sport'), query.number('limit')];
    const find = <Item>(type: AutocompleteSearchTypes, list: () => Item[], nameOf: (item: Item) => string) =>
      isAsked(types, (one) => one === type)
        ? list()
            .filter((item) => containsText(nameOf(item), text))
            .slice(0, limit)
        : [];
    const players = () => SPORTS.filter((sport) => isAsked(sports, (one) => one === sport)).flatMap(playersOf);
    return {
      player: find(AutocompleteSearchTypes.Player, players, ({ name }) => name).map((player) => {
        const club = clubAt(player, now);
        const team = club ? findTeam(club) : undefined;
        return {
          item_id: player.id,
          item_name: player.name,
          item_type: AutocompleteSearchTypes.Player,
          Picture: playerPictures(player).Avatar,
          TeamName: team?.shortName ?? '',
          TeamPictureUrl: team ? teamLogo(team) : '',
          sport: player.sport,
        };
      }),
      team: find(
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
      user: find(AutocompleteSearchTypes.User, managers, ({ nickname }) => nickname).map((manager) => ({
        item_id: manager.slug,
        item_name: manager.nickname,
        item_type: AutocompleteSearchTypes.User,
        Picture: managerEntry(manager).PictureUrl,
        TeamName: manager.clubName,
      })),
    };
  }),
  // Nobody of that name gives an empty record.
  serve('GET', 'SEARCH_MANAGER_ENDPOINT', ':name', ({ params }): Partial<ListedManager> => {
    const found = managers().find(({ nickname }) => nickname.toLowerCase() === params.name?.toLowerCase());
    return found ? listedManager(found) : {};
  }),
  serve('GET', 'GET_SEARCH_PLAYER_ENDPOINT', ':text', ({ params, now }): PlayersFoundByNameAnswer => {
    const found = SPORTS.flatMap(playersOf).filter(({ name }) => containsText(name, params.text));
    const rows = (hasCards: boolean) =>
      found
        .filter((player) => player.hasCards === hasCards)
        .map((player) => ({ player: playerRecord(player, now), team: clubRecord(player, now) }));
    return { licensed_players: rows(true), unlicensed_players: rows(false) };
  }),
  serve('POST', 'POST_SEARCH_PLAYER_ENDPOINT', '', (call): PlayerFinderAnswer => {
    const scarcity = CARD_SCARCITIES.find((one) => one === call.body.text('scarcity')) ?? CARD_SCARCITIES[0];
    return { players: playersAsked(call, scarcity).map((player) => foundPlayer(player, scarcity, call)) };
  }),
];
