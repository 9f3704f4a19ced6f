import { LineupBuilderSelectionTrust } from '@/constants/lineupBuilder';
import {
  AvailabilityStatuses,
  BaseballPlayingStatus,
  BasketballPlayingStatus,
  FootballPlayingStatus,
  LineupBuilderPlayerStatus,
  PlayingStatusOptions,
} from '@/constants/playerStatuses';
import { toOption } from './toOption';
import { translate, type TextKey } from './translate';

// Playing status options for filters. They differ between screens and sports.

type PlayingStatusKey = TextKey extends infer Key ? (Key extends `playingStatus.${infer Name}` ? Name : never) : never;
const toStatusOption = <Value extends string>(value: Value, statusKey: PlayingStatusKey) =>
  toOption(value, `playingStatus.${statusKey}`);

const getLineupStatusOptions = () => [
  toStatusOption(PlayingStatusOptions.Starter, 'starter'),
  toStatusOption(PlayingStatusOptions.Substitute, 'substitute'),
  toStatusOption(PlayingStatusOptions.NotPlaying, 'reserve'),
];
const getSquadRoleOptions = () => [
  toStatusOption(PlayingStatusOptions.KeyPlayer, 'keyPlayer'),
  toStatusOption(PlayingStatusOptions.RolePlayer, 'rolePlayer'),
  toStatusOption(PlayingStatusOptions.ReservePlayer, 'reservePlayer'),
];
const getAllOption = () => toStatusOption(PlayingStatusOptions.All, 'all');

export const getOffersPlayingStatusesFootball = getLineupStatusOptions;
export const getOffersPlayingStatusesBasketball = getSquadRoleOptions;

export const getFootballPlayingStatuses = () => [
  ...getLineupStatusOptions(),
  toStatusOption(FootballPlayingStatus.Newcomer, 'newComer'),
  toStatusOption(FootballPlayingStatus.NoClub, 'noClub'),
  toStatusOption(FootballPlayingStatus.NotCovered, 'notCovered'),
];
export const getFootballPlayingStatusesWithAll = () => [getAllOption(), ...getFootballPlayingStatuses()];

export const getBaseballPlayingStatuses = () => [
  ...getLineupStatusOptions(),
  toStatusOption(BaseballPlayingStatus.Reliever, 'reliever'),
  toStatusOption(BaseballPlayingStatus.Inactive, 'inactive'),
  toStatusOption(BaseballPlayingStatus.NoClub, 'noClub'),
];

export const getBasketballPlayingStatuses = () => [
  ...getSquadRoleOptions(),
  toStatusOption(BasketballPlayingStatus.NoClub, 'noClub'),
];
export const getBasketPlayingStatusesOptionsList = () => [getAllOption(), ...getSquadRoleOptions()];
export const getBasketballPlayingStatusesWithAll = getBasketPlayingStatusesOptionsList;
export const getBasketPlayingStatusesOptionsListShort = () => [
  toStatusOption(PlayingStatusOptions.All, 'allShort'),
  toStatusOption(PlayingStatusOptions.KeyPlayer, 'keyPlayer'),
  toStatusOption(PlayingStatusOptions.RolePlayer, 'rolePlayer'),
  toStatusOption(PlayingStatusOptions.ReservePlayer, 'reservePlayerShort'),
];

/** Returns options for a player's expected status in the next game: starter, on the bench or out. */
export const getFootballStartingLineupStatusesList = () => [
  { ...toStatusOption(LineupBuilderPlayerStatus.Pick, 'starter'), icon: 'Jersey' as const },
  { ...toStatusOption(LineupBuilderPlayerStatus.Miss, 'onBench'), icon: 'Bench' as const },
  { ...toStatusOption(LineupBuilderPlayerStatus.Out, 'outLong'), icon: 'Out' as const },
];

/** Returns options for the reliability of a player's expected status. */
export const getLineupBuilderProjectionReliabilityOptions = () => [
  { ...toOption(LineupBuilderSelectionTrust.Low, 'filters.trust.low'), icon: 'ProjectionReliabilityLow' as const },
  {
    ...toOption(LineupBuilderSelectionTrust.Medium, 'filters.trust.medium'),
    icon: 'ProjectionReliabilityMedium' as const,
  },
  { ...toOption(LineupBuilderSelectionTrust.High, 'filters.trust.high'), icon: 'ProjectionReliabilityHigh' as const },
];

const PLAYING_STATUS_KEYS: Record<string, PlayingStatusKey> = {
  starter: 'starter',
  not_playing: 'reserve',
  inactive: 'inactive',
  substitute: 'substitute',
  reliever: 'reliever',
  newcomer: 'newComer',
  'not covered': 'notCovered',
  'no club': 'noClub',
  'key player': 'keyPlayer',
  'role player': 'rolePlayer',
  'reserve player': 'reservePlayer',
};
/** Translates a status from the API, ignoring case. Statuses without a translation are returned unchanged. */
export const getDisplayablePlayingStatus = (status?: string | null): string => {
  const statusKey = PLAYING_STATUS_KEYS[status?.toLowerCase() ?? ''];
  return statusKey ? translate(`playingStatus.${statusKey}`) : (status ?? '');
};

const { Available, Suspension, Injury, Unknown } = AvailabilityStatuses;
export const getAvailabilityStatuses = () =>
  [Available, Suspension, Injury, Unknown].map((value) =>
    toOption(value, `playerAvailability.statuses.${value.toLowerCase() as Lowercase<typeof value>}`),
  );
