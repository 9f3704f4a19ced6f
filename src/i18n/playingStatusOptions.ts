import { LineupBuilderSelectionTrust } from '@/constants/lineupBuilder';
import {
  AvailabilityStatuses,
  BaseballPlayingStatus,
  BasketballPlayingStatus,
  FootballPlayingStatus,
  LineupBuilderPlayerStatus,
  PlayingStatusOptions,
} from '@/constants/playerStatuses';
import { optionOf } from './optionOf';
import { translate, type TextKey } from './translate';

// The playing statuses that filters offer. Each screen has its own list, with the values that its requests send.

type StatusText = TextKey extends infer Key ? (Key extends `playingStatus.${infer Name}` ? Name : never) : never;
const option = <Value extends string>(value: Value, text: StatusText) => optionOf(value, `playingStatus.${text}`);

const starters = () => [
  option(PlayingStatusOptions.Starter, 'starter'),
  option(PlayingStatusOptions.Substitute, 'substitute'),
  option(PlayingStatusOptions.NotPlaying, 'reserve'),
];
const keyPlayers = () => [
  option(PlayingStatusOptions.KeyPlayer, 'keyPlayer'),
  option(PlayingStatusOptions.RolePlayer, 'rolePlayer'),
  option(PlayingStatusOptions.ReservePlayer, 'reservePlayer'),
];
const all = () => option(PlayingStatusOptions.All, 'all');

export const getOffersPlayingStatusesFootball = starters;
export const getOffersPlayingStatusesBasketball = keyPlayers;

export const getFootballPlayingStatuses = () => [
  ...starters(),
  option(FootballPlayingStatus.Newcomer, 'newComer'),
  option(FootballPlayingStatus.NoClub, 'noClub'),
  option(FootballPlayingStatus.NotCovered, 'notCovered'),
];
export const getFootballPlayingStatusesWithAll = () => [all(), ...getFootballPlayingStatuses()];

export const getBaseballPlayingStatuses = () => [
  ...starters(),
  option(BaseballPlayingStatus.Reliever, 'reliever'),
  option(BaseballPlayingStatus.Inactive, 'inactive'),
  option(BaseballPlayingStatus.NoClub, 'noClub'),
];

export const getBasketballPlayingStatuses = () => [...keyPlayers(), option(BasketballPlayingStatus.NoClub, 'noClub')];
export const getBasketPlayingStatusesOptionsList = () => [all(), ...keyPlayers()];
export const getBasketballPlayingStatusesWithAll = getBasketPlayingStatusesOptionsList;
export const getBasketPlayingStatusesOptionsListShort = () => [
  option(PlayingStatusOptions.All, 'allShort'),
  option(PlayingStatusOptions.KeyPlayer, 'keyPlayer'),
  option(PlayingStatusOptions.RolePlayer, 'rolePlayer'),
  option(PlayingStatusOptions.ReservePlayer, 'reservePlayerShort'),
];

/** What is expected of a player for his next game, with the names of the icons. */
export const getFootballStartingLineupStatusesList = () => [
  { ...option(LineupBuilderPlayerStatus.Pick, 'starter'), icon: 'Jersey' as const },
  { ...option(LineupBuilderPlayerStatus.Miss, 'onBench'), icon: 'Bench' as const },
  { ...option(LineupBuilderPlayerStatus.Out, 'outLong'), icon: 'Out' as const },
];

/** How sure that is, with the names of the icons. */
export const getLineupBuilderProjectionReliabilityOptions = () => [
  { ...optionOf(LineupBuilderSelectionTrust.Low, 'filters.trust.low'), icon: 'ProjectionReliabilityLow' as const },
  {
    ...optionOf(LineupBuilderSelectionTrust.Medium, 'filters.trust.medium'),
    icon: 'ProjectionReliabilityMedium' as const,
  },
  { ...optionOf(LineupBuilderSelectionTrust.High, 'filters.trust.high'), icon: 'ProjectionReliabilityHigh' as const },
];

const STATUS_TEXTS: Record<string, StatusText> = {
  starter: 'starter',
  not_playing: 'reserve',
  inactive: 'inactive',
  substitute: 'substitute',
  reliever: 'reliever',
  'not covered': 'notCovered',
};
/** The text of a status that the API sent, in any letter case. One without a text is shown as it came. */
export const getDisplayablePlayingStatus = (status?: string | null): string => {
  const text = STATUS_TEXTS[status?.toLowerCase() ?? ''];
  return text ? translate(`playingStatus.${text}`) : (status ?? '');
};

const { Available, Suspension, Injury, Unknown } = AvailabilityStatuses;
export const getAvailabilityStatuses = () =>
  [Available, Suspension, Injury, Unknown].map((value) =>
    optionOf(value, `playerAvailability.statuses.${value.toLowerCase() as Lowercase<typeof value>}`),
  );
