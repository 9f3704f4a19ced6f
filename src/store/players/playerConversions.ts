import type { PlayerLiteRecord, PlayerRecord } from '@/records/players';
import type { PriceAlertPlayerRecord } from '@/records/priceAlerts';

// Some responses use different field names for players. Fields that they lack are set to `undefined`, which clears them
// in the cache.

const convertCommonFields = (player: Omit<PlayerLiteRecord, 'slug'>): PlayerRecord => ({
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
  ...convertCommonFields(player),
  Slug: player.slug,
});

export const getPlayerFromAlerts = (player: PriceAlertPlayerRecord): PlayerRecord => ({
  ...convertCommonFields(player),
  availabilityStatus: player.status,
  PlayingStatus: player.playingStatus,
  ShortName: player.shortName,
  TeamId: player.team?.teamId,
});
