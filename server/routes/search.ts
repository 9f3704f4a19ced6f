import { Sports } from '@/constants/sports';
import { AutocompleteSearchTypes } from '@/constants/watchlists';
import type { ListedManager } from '@/records/results';
import type { AutocompleteAnswer } from '@/records/scouting';
import { feature, serve, serveSearch, todo } from '../core/feature';
import { listedManager, managerEntry } from '../views/manager';
import { playerPictures } from '../views/player';
import { teamLogo } from '../views/team';
import { containsText, isAsked } from '../world/filtered';
import { managers } from '../world/managers';
import { clubAt, playersOf } from '../world/players';
import { findTeam, TEAMS } from '../world/teams';

const SPORTS = [Sports.VexaloFootball, Sports.VexaloBasketball, Sports.VexaloBaseball] as const;

export default feature('search', [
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
  todo('GET_SEARCH_PLAYER_ENDPOINT', 'POST_SEARCH_PLAYER_ENDPOINT'),
]);
