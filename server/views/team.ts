import type { TeamRecord } from '@/records/teams';
import { isCast } from '../world/cast';
import { findLeague } from '../world/leagues';
import { clubAt } from '../world/players';
import { findTeam, type Team } from '../world/teams';
import type { Player } from '../world/types';
import { picture } from './picture';

export const teamLogo = ({ id }: Team, type?: 'svg') =>
  isCast('clubWithoutLogo', id) ? '' : picture('teams', id, type);

export const teamRecord = (team: Team): TeamRecord => ({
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

/** A player's club at an instant, if he has one then. */
export const clubRecord = (player: Player, instant: number) => {
  const club = clubAt(player, instant);
  return club ? teamRecord(findTeam(club)) : undefined;
};
