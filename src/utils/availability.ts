import { AvailabilityStatuses } from '@/constants/playerStatuses';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import type { PlayerAvailabilityRecord } from '@/records/players';

/** Translation keys by status. They don't say whether a player is doubtful. */
const AVAILABILITY_TRANSLATION_KEYS = {
  [AvailabilityStatuses.Available]: 'available',
  [AvailabilityStatuses.Injury]: 'injury',
  [AvailabilityStatuses.Suspension]: 'suspension',
} as const;
export const getAvailabilityTranslationKey = ({ status }: PlayerAvailabilityRecord) =>
  AVAILABILITY_TRANSLATION_KEYS[status as keyof typeof AVAILABILITY_TRANSLATION_KEYS] ?? 'unknown';

/** Returns the availability as a record. Lineup builder candidates may have only its status, as a string. */
export const getAvailabilityFromStatus = (
  availability?: PlayerAvailabilityRecord | PlayerAvailabilityRecord['status'],
): PlayerAvailabilityRecord | undefined => {
  if (!availability) return undefined;
  return typeof availability === 'string' ? { status: availability } : availability;
};

/**
 * Returns the availability of a football card's player. Its field has different names in lineups and in lists of
 * candidates.
 */
export const getLineupBuilderFootballAvailabilityStatus = ({
  player_status,
  availability_status,
}: Pick<FootballCandidateRecord, 'player_status' | 'availability_status'>) =>
  getAvailabilityFromStatus(player_status ?? availability_status);

export const getAvailabilityIcon = ({ status, reliabilityScore }: PlayerAvailabilityRecord) => {
  if (status === AvailabilityStatuses.Available) return 'Alright';
  if (!status || status === AvailabilityStatuses.Unknown) return 'UnknownStatus';
  if (status === AvailabilityStatuses.GameTimeDecision || (reliabilityScore ?? 100) < 100) return 'Questionable';
  return status === AvailabilityStatuses.Suspension || status === AvailabilityStatuses.Injury ? 'Unavailable' : null;
};
