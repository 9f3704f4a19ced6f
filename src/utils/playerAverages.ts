import type { PlayerInfoRecord } from '@/records/players';

/** The API sends -1 for what it doesn't know. */
export const valueOrZero = <Value extends number | undefined>(value: Value): Value | 0 => (value === -1 ? 0 : value);

/** A player's form for `PlayerScoreAverages`, whose second average is over 15 games. */
export const getPlayerAverages = ({ averages }: Pick<PlayerInfoRecord, 'averages'>) => ({
  average5: valueOrZero(averages?.avg_5),
  average20: valueOrZero(averages?.avg_15),
  average40: valueOrZero(averages?.avg_40),
  gamesPlayedLast5: valueOrZero(averages?.gms_5),
  gamesPlayedLast20: valueOrZero(averages?.gms_15),
  gamesPlayedLast40: valueOrZero(averages?.gms_40),
});
