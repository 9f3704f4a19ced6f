import type { PlayerLiteRecord, PlayerRecord } from '@/records/players';
import type { PlayerOfAlertsRecord } from '@/records/priceAlerts';

// Some answers have words of their own for the same player. What they leave out is emptied in the cache.

const fromCommonFields = (player: Omit<PlayerLiteRecord, 'slug'>): PlayerRecord => ({
  PlayerId: player.playerId,
  DisplayName: player.name,
  Position: player.position,
  Age: player.age,
  BirthDate: player.birthDate,
  Country: player.country,
  NationalTeam: player.nationalTeam,
  JerseyNumber: player.jerseyNumber,
  Avatar: player.avatar,
  PictureUrl: player.pictureUrl,
  SquaredPictureUrl: player.squaredPictureUrl,
  TrimmedPictureUrl: player.trimmedPictureUrl,
});

export const getPlayerFromPlayerLite = (player: PlayerLiteRecord): PlayerRecord => ({
  ...fromCommonFields(player),
  Slug: player.slug,
});

export const getPlayerFromAlerts = (player: PlayerOfAlertsRecord): PlayerRecord => ({
  ...fromCommonFields(player),
  availabilityStatus: player.status,
  PlayingStatus: player.playingStatus,
  ShortName: player.shortName,
  TeamId: player.team?.teamId,
});
