import { AvailabilityStatuses } from '@/constants/playerStatuses';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import type { Availability } from '@/records/players';

/** What follows alone from the status; a doubtful player is told by his icon. */
const WORDS = {
  [AvailabilityStatuses.Available]: 'available',
  [AvailabilityStatuses.Injury]: 'injury',
  [AvailabilityStatuses.Suspension]: 'suspension',
} as const;
export const getAvailabilityWord = ({ status }: Availability) => WORDS[status as keyof typeof WORDS] ?? 'unknown';

/** Of a candidate, who may have nothing but the status. */
export const getAvailabilityFromStatus = (told?: Availability | Availability['status']): Availability | undefined => {
  if (!told) return undefined;
  return typeof told === 'string' ? { status: told } : told;
};

/** Of a football card: lineups send it under another name than the candidates' list. */
export const getLineupBuilderFootballAvailabilityStatus = ({
  player_status,
  availability_status,
}: Pick<FootballCandidateRecord, 'player_status' | 'availability_status'>) =>
  getAvailabilityFromStatus(player_status ?? availability_status);

export const getAvailabilityIcon = ({ status, reliabilityScore }: Availability) => {
  if (status === AvailabilityStatuses.Available) return 'Alright';
  if (!status || status === AvailabilityStatuses.Unknown) return 'UnknownStatus';
  if (status === AvailabilityStatuses.GameTimeDecision || (reliabilityScore ?? 100) < 100) return 'Questionable';
  return status === AvailabilityStatuses.Suspension || status === AvailabilityStatuses.Injury ? 'Unavailable' : null;
};
