import type { AvailabilityStatuses, PlayingStatus } from '@/constants/playerStatuses';
import type { Sports } from '@/constants/sports';
import type { CardPricesByScarcityAndSeason, PricesBySeasonAndScarcity } from './prices';
import type { TeamRecord } from './teams';

/** Whether a player is available, injured or suspended. */
export interface PlayerAvailabilityRecord {
  /** An empty status counts as unknown. */
  status: AvailabilityStatuses | '';
  /** Below 100, an injured or suspended player counts as questionable. */
  reliabilityScore?: number;
}
/** A football player's availability. */
export interface PlayerStatusRecord extends PlayerAvailabilityRecord {
  playerId: string;
}

/** Player data. Any field except the id may be missing. */
export interface PlayerRecord {
  PlayerId: string;
  DisplayName?: string;
  FullName?: string;
  /** Name used in lists. Empty or missing for players with only one name. */
  MatchName?: string;
  ShortName?: string;
  ShortMatchName?: string;
  /** Only used in links to Vexalo. */
  Slug?: string;
  /** Empty for some players. */
  Sport?: Sports | '';
  Position?: string;
  MainPosition?: string;
  Age?: number;
  BirthDate?: string;
  /** In centimeters. 0 or less if unknown. */
  Height?: number;
  Country?: string;
  NationalTeam?: string;
  JerseyNumber?: number;
  ShirtNumber?: number;
  /** Empty for a player without a club. */
  TeamId?: string;
  PlayingStatus?: PlayingStatus | '';
  availabilityStatus?: PlayerAvailabilityRecord;
  Avatar?: string;
  PictureUrl?: string;
  SquaredPictureUrl?: string;
  TrimmedPictureUrl?: string;
}

/** Short form of a player's data, used in responses about score breakdowns, instant buys and price alerts. */
export interface PlayerLiteRecord {
  playerId: string;
  name: string;
  shortName?: string;
  position: string;
  age?: number;
  avatar?: string;
  birthDate?: string;
  country?: string;
  jerseyNumber?: number;
  nationalTeam?: string;
  pictureUrl?: string;
  slug?: string;
  squaredPictureUrl?: string;
  trimmedPictureUrl?: string;
}

/**
 * Average scores and games played over the last 5, 15 and 40 games. In basketball, over the last 10 games, the last 40
 * games and the season, with minutes per game instead of games played. -1 if there is no value.
 */
export type PlayerAverages = Record<`${'avg' | 'gms'}_${5 | 15 | 40}`, number>;

/** A player's full details, which are only fetched for one player at a time. */
export interface PlayerInfoRecord {
  player: PlayerRecord;
  /** `undefined` for a player without a club. */
  team?: TeamRecord;
  /** The country of the club's league. */
  leagueCountry?: string;
  availabilityStatus?: PlayerAvailabilityRecord;
  averages?: PlayerAverages;
  prices?: { split?: CardPricesByScarcityAndSeason };
  /** Number of the player's cards for each football position. */
  position?: Record<'gk_cards' | 'def_cards' | 'mid_cards' | 'fw_cards', number>;
  /** Positions that the player has played, as codes such as "CAM". */
  positionShortNames?: string[];
  contract_end?: string | null;
  u23_eligibility_end?: string | null;
  overall_ranking?: number;
  position_ranking?: number;
  /** Whether the user has price alerts for the player. */
  has_player_alerts?: boolean;
  /** Whether the player is in one of the user's watchlists. */
  is_favorite?: boolean;
}

/** Floor prices and average recent sale prices of a player's cards. */
export interface PlayerPricesResponse {
  floor: PricesBySeasonAndScarcity;
  last_avg: PricesBySeasonAndScarcity;
}
export interface PlayerPricesRecord extends PlayerPricesResponse {
  /** Player id. */
  id: string;
}

export interface PlayerHasPriceAlertsRecord {
  playerId: string;
  /** `undefined` if unknown. */
  hasPriceAlerts?: boolean;
}

/**
 * Average scores over the last 5, 15 and 40 games, and the percentage of these games that the player played. An average
 * is -1 if there is none.
 */
export type ScoreAveragesRecord = Partial<Record<`avg${5 | 15 | 40}` | `gamesPlayed${5 | 15 | 40}Pct`, number>>;

/** A player in the squad of a club or national team. */
export interface TeamRosterEntryRecord {
  player: PlayerRecord;
  availabilityStatus?: PlayerAvailabilityRecord;
  qbScoresLite?: ScoreAveragesRecord;
  /** Whether the user has price alerts for the player. */
  hasPriceAlerts?: boolean;
  /** Whether the player is in one of the user's watchlists. */
  favorite?: boolean;
}
