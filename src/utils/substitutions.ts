import type { FootballPlayerStatsByGameRecord } from '@/records/games';

export interface Substitution {
  kind: 'on' | 'off' | 'injured';
  /** Not known of everyone who came on. */
  minute?: number;
}

/** The last that happened to a player in a game. */
export const getSubstitution = ({
  wasSubbedOn,
  wasSubbedOff,
  stats = {},
}: Pick<FootballPlayerStatsByGameRecord, 'wasSubbedOn' | 'wasSubbedOff' | 'stats'>): Substitution | undefined => {
  const { SubReason, mins_played: minutesPlayed = 0, subbedOnAt } = stats;
  if (wasSubbedOff) {
    const came = wasSubbedOn ? (subbedOnAt ?? 0) : 0;
    return { kind: SubReason === 'Injury' ? 'injured' : 'off', minute: came + minutesPlayed };
  }
  return wasSubbedOn ? { kind: 'on', minute: subbedOnAt } : undefined;
};
