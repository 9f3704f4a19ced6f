import type { FootballPlayerStatsByGameRecord } from '@/records/games';

export interface Substitution {
  kind: 'on' | 'off' | 'injured';
  /**
   * Minute of the substitution. `undefined` if the player is still on and the response doesn't say when they came on.
   */
  minute?: number;
}

/** Returns a player's last substitution in a game. */
export const getLastSubstitution = ({
  wasSubbedOn,
  wasSubbedOff,
  stats = {},
}: Pick<FootballPlayerStatsByGameRecord, 'wasSubbedOn' | 'wasSubbedOff' | 'stats'>): Substitution | undefined => {
  const { SubReason, mins_played: minutesPlayed = 0, subbedOnAt } = stats;
  if (wasSubbedOff) {
    const startMinute = wasSubbedOn ? (subbedOnAt ?? 0) : 0;
    return { kind: SubReason === 'Injury' ? 'injured' : 'off', minute: startMinute + minutesPlayed };
  }
  return wasSubbedOn ? { kind: 'on', minute: subbedOnAt } : undefined;
};
