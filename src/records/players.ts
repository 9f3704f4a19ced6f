import type { AvailabilityStatuses, PlayingStatus } from '@/constants/playerStatuses';
import type { Sports } from '@/constants/sports';
import type { PriceSplit, SeasonPriceTable } from './prices';
import type { TeamRecord } from './teams';

/** Whether a player can play. */
export interface Availability {
  /** Empty counts as unknown. */
  status: AvailabilityStatuses | '';
  /** Below 100 the player is doubtful. */
  reliabilityScore?: number;
}
/** The availability of a football player. */
export interface PlayerStatusRecord extends Availability {
  playerId: string;
}

/** What answers have told of a player so far: any field but the id can be missing. */
export interface PlayerRecord {
  PlayerId: string;
  DisplayName?: string;
  FullName?: string;
  /** As commentaries name him. */
  MatchName?: string;
  ShortName?: string;
  ShortMatchName?: string;
  /** Only good for links to the outside game. */
  Slug?: string;
  /** Empty for some players. */
  Sport?: Sports | '';
  Position?: string;
  MainPosition?: string;
  Age?: number;
  BirthDate?: string;
  /** In centimetres; 0 or less when it is not known. */
  Height?: number;
  Country?: string;
  NationalTeam?: string;
  JerseyNumber?: number;
  ShirtNumber?: number;
  /** Empty for a player without a club. */
  TeamId?: string;
  PlayingStatus?: PlayingStatus | '';
  availabilityStatus?: Availability;
  Avatar?: string;
  PictureUrl?: string;
  SquaredPictureUrl?: string;
  TrimmedPictureUrl?: string;
}

/** A player as score sheets and instant buys send him. */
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

/** Over his last 5, 15 and 40 games: the average score, and in how many he played. -1 for none. */
export type PlayerAverages = Record<`${'avg' | 'gms'}_${5 | 15 | 40}`, number>;

/** All that is known of a player who was opened. */
export interface PlayerInfoRecord {
  player: PlayerRecord;
  /** Absent for a player without a club. */
  team?: TeamRecord;
  /** The country of the club's league. */
  leagueCountry?: string;
  availabilityStatus?: Availability;
  averages?: PlayerAverages;
  prices?: { split?: PriceSplit };
  /** How many of his cards are listed under each football position. */
  position?: Record<'gk_cards' | 'def_cards' | 'mid_cards' | 'fw_cards', number>;
  /** Where he has played, as codes such as "CAM". */
  positionShortNames?: string[];
  /** Empty when not known. */
  contract_end?: string | null;
  u23_eligibility_end?: string | null;
  overall_ranking?: number;
  position_ranking?: number;
  /** The manager has price alerts on him. */
  has_player_alerts?: boolean;
  /** He is in one of the manager's watchlists. */
  is_favorite?: boolean;
}

/** What a player's cards cost: the floor price, and the average of the last sales. */
export interface PlayerPricesAnswer {
  floor: SeasonPriceTable;
  last_avg: SeasonPriceTable;
}
export interface PlayerPricesRecord extends PlayerPricesAnswer {
  /** The player's. */
  id: string;
}

export interface PlayerHasPriceAlertsRecord {
  playerId: string;
  /** Absent when the last answer that named the player didn't tell. */
  hasPriceAlerts?: boolean;
}

/** Averages over his last 5, 15 and 40 games, -1 for none, and in how many per cent of them he played. */
export type ScoreAveragesRecord = Partial<Record<`avg${5 | 15 | 40}` | `gamesPlayed${5 | 15 | 40}Pct`, number>>;

/** A player in a club's squad. */
export interface TeamRosterEntryRecord {
  player: PlayerRecord;
  availabilityStatus?: Availability;
  qbScoresLite?: ScoreAveragesRecord;
  /** The manager has price alerts on him. */
  hasPriceAlerts?: boolean;
  /** He is in one of the manager's watchlists. */
  favorite?: boolean;
}
