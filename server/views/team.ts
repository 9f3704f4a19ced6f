import { isCast } from '../world/cast';
import { findLeague } from '../world/leagues';
import type { Team } from '../world/teams';
import { picture } from './picture';

export const teamLogo = ({ id }: Team, type?: 'svg') =>
  isCast('clubWithoutLogo', id) ? '' : picture('teams', id, type);

export const teamRecord = (team: Team) => ({
  TeamId: team.id,
  TeamName: team.name,
  DisplayName: team.shortName,
  ClubName: team.name,
  ShortName: team.shortName,
  Code: team.code,
  PictureUrl: teamLogo(team),
  League: findLeague(team.league).name,
  International: team.isNational,
});
