import type { PlayerInLists } from '@/records/games';
import type { PlayerLiteRecord, PlayerStatusRecord } from '@/records/players';
import { availabilityOf } from '../world/availability';
import { playingStatusOf } from '../world/averages';
import { isCast } from '../world/cast';
import { currentGameweek } from '../world/gameweeks';
import { ageOf, clubAt } from '../world/players';
import { nationalTeamOf } from '../world/squads';
import type { Player } from '../world/types';
import { isoDay } from './date';
import { picture } from './picture';

export const playerPictures = ({ id }: Player) => {
  const of = (kind: string) => (isCast('playerWithoutPicture', id) ? '' : picture(kind, id));
  const address = of('players');
  return { Avatar: address, PictureUrl: address, SquaredPictureUrl: of('squared'), TrimmedPictureUrl: address };
};

export const playerRecord = (player: Player, now: number): PlayerInLists => ({
  PlayerId: player.id,
  DisplayName: player.name,
  FullName: player.name,
  MatchName: player.matchName,
  ShortName: player.shortName,
  ShortMatchName: player.shortName,
  Slug: player.slug,
  Sport: isCast('playerWithoutSport', player.id) ? '' : player.sport,
  Position: player.position,
  MainPosition: player.places[0],
  Age: ageOf(player, now),
  BirthDate: isoDay(player.born),
  Height: player.height,
  Country: player.country,
  NationalTeam: nationalTeamOf(player) ?? '',
  JerseyNumber: player.shirtNumber,
  ShirtNumber: player.shirtNumber,
  TeamId: clubAt(player, now) ?? '',
  PlayingStatus: playingStatusOf(player, now),
  ...playerPictures(player),
});

/** The same in small letters, as instant buys, alerts and score sheets send him. */
export const playerLite = (player: Player, now: number): PlayerLiteRecord => {
  const { Avatar, PictureUrl, SquaredPictureUrl, TrimmedPictureUrl } = playerPictures(player);
  return {
    playerId: player.id,
    name: player.name,
    shortName: player.shortName,
    slug: player.slug,
    position: player.position,
    country: player.country,
    nationalTeam: nationalTeamOf(player) ?? '',
    age: ageOf(player, now),
    birthDate: isoDay(player.born),
    jerseyNumber: player.shirtNumber,
    avatar: Avatar,
    pictureUrl: PictureUrl,
    squaredPictureUrl: SquaredPictureUrl,
    trimmedPictureUrl: TrimmedPictureUrl,
  };
};

/** Whether he can play in the current gameweek. */
export const playerStatus = (player: Player, now: number): PlayerStatusRecord => {
  const { status, reliability } = availabilityOf(player, currentGameweek(player.sport, now).number);
  return { playerId: player.id, status, reliabilityScore: reliability };
};
