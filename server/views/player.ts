import type { ListedPlayer } from '@/records/games';
import type { PlayerLiteRecord, PlayerStatusRecord } from '@/records/players';
import { availabilityOf } from '../world/availability';
import { getPlayingStatus } from '../world/averages';
import { isEdgeCase } from '../world/edgeCases';
import { getCurrentGameweek } from '../world/gameweeks';
import { ageOf, clubIdAt } from '../world/players';
import { nationalTeamIdOf } from '../world/squads';
import type { Player } from '../world/types';
import { toIsoDate } from './date';
import { getPictureUrl } from './pictureUrl';

export const getPlayerPictureUrls = ({ id }: Player) => {
  const getUrl = (folder: string) => (isEdgeCase('playerWithoutPicture', id) ? '' : getPictureUrl(folder, id));
  const url = getUrl('players');
  return { Avatar: url, PictureUrl: url, SquaredPictureUrl: getUrl('squared'), TrimmedPictureUrl: url };
};

export const toPlayerRecord = (player: Player, now: number): ListedPlayer => ({
  PlayerId: player.id,
  DisplayName: player.name,
  FullName: player.name,
  MatchName: player.matchName,
  ShortName: player.shortName,
  ShortMatchName: player.shortName,
  Slug: player.slug,
  Sport: isEdgeCase('playerWithoutSport', player.id) ? '' : player.sport,
  Position: player.position,
  MainPosition: player.places[0],
  Age: ageOf(player, now),
  BirthDate: toIsoDate(player.born),
  Height: player.height,
  Country: player.country,
  NationalTeam: nationalTeamIdOf(player) ?? '',
  JerseyNumber: player.shirtNumber,
  ShirtNumber: player.shirtNumber,
  TeamId: clubIdAt(player, now) ?? '',
  PlayingStatus: getPlayingStatus(player, now),
  ...getPlayerPictureUrls(player),
});

/** Returns a player with camelCase field names, as used by instant buys, price alerts and score sheets. */
export const toPlayerLite = (player: Player, now: number): PlayerLiteRecord => {
  const { Avatar, PictureUrl, SquaredPictureUrl, TrimmedPictureUrl } = getPlayerPictureUrls(player);
  return {
    playerId: player.id,
    name: player.name,
    shortName: player.shortName,
    slug: player.slug,
    position: player.position,
    country: player.country,
    nationalTeam: nationalTeamIdOf(player) ?? '',
    age: ageOf(player, now),
    birthDate: toIsoDate(player.born),
    jerseyNumber: player.shirtNumber,
    avatar: Avatar,
    pictureUrl: PictureUrl,
    squaredPictureUrl: SquaredPictureUrl,
    trimmedPictureUrl: TrimmedPictureUrl,
  };
};

/** Returns a player's availability in the current gameweek. */
export const playerStatus = (player: Player, now: number): PlayerStatusRecord => {
  const { status, reliability } = availabilityOf(player, getCurrentGameweek(player.sport, now).number);
  return { playerId: player.id, status, reliabilityScore: reliability };
};
