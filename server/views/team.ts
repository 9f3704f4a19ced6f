import type { TeamRecord } from '@/records/teams';
import { isEdgeCase } from '../world/edgeCases';
import { findLeague } from '../world/leagues';
import { clubIdAt } from '../world/players';
import { findTeam, type Team } from '../world/teams';
import type { Player } from '../world/types';
import { getPictureUrl } from './pictureUrl';

export const teamLogo = ({ id }: Team, extension?: 'svg') =>
  isEdgeCase('clubWithoutLogo', id) ? '' : getPictureUrl('teams', id, extension);

export const toTeamRecord = (team: Team): TeamRecord => ({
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

/** Returns a player's club at the given time, or `undefined` if they had none. */
export const toClubRecord = (player: Player, timestamp: number) => {
  const club = clubIdAt(player, timestamp);
  return club ? toTeamRecord(findTeam(club)) : undefined;
};
