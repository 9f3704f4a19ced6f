import type { PlayerLiteRecord, PlayerRecord } from '@/records/players';
import type { PriceAlertPlayerRecord } from '@/records/priceAlerts';

// Converts players from responses that use different field names. Fields that a response omits are set to `undefined`,
// which clears them in the cache.

const convertCommonPlayerFields = (player: Omit<PlayerLiteRecord, 'slug'>): PlayerRecord => ({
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
  ...convertCommonPlayerFields(player),
  Slug: player.slug,
});

export const getPlayerFromPriceAlertPlayer = (player: PriceAlertPlayerRecord): PlayerRecord => ({
  ...convertCommonPlayerFields(player),
  availabilityStatus: player.status,
  PlayingStatus: player.playingStatus,
  ShortName: player.shortName,
  TeamId: player.team?.teamId,
});
