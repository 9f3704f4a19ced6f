import type { PlayerInfoRecord } from '@/records/players';
import type { PlayerFinderResultRecord } from '@/records/scouting';

// These functions replace -1, which the API sends for missing values.
export const valueOrZero = <Value extends number | undefined>(value: Value): Value | 0 => (value === -1 ? 0 : value);
export const averageOrUndefined = (average?: number | null): number | undefined =>
  average == null || average === -1 ? undefined : average;

/**
 * Returns a player's averages in the format that `PlayerScoreAverages` expects. Despite its name, `average20` covers 15
 * games, or 40 in basketball.
 */
export const getPlayerAverages = ({ averages }: Pick<PlayerInfoRecord, 'averages'>) => ({
  average5: valueOrZero(averages?.avg_5),
  average20: valueOrZero(averages?.avg_15),
  average40: valueOrZero(averages?.avg_40),
  gamesPlayedLast5: valueOrZero(averages?.gms_5),
  gamesPlayedLast20: valueOrZero(averages?.gms_15),
  gamesPlayedLast40: valueOrZero(averages?.gms_40),
});

type FinderResult = Pick<PlayerFinderResultRecord, 'scores_5' | 'scores_15' | 'scores_40'>;
/** Like `getPlayerAverages`, but for players in search results and watchlists. */
export const getFinderResultAverages = ({ scores_5, scores_15, scores_40 }: FinderResult) => ({
  average5: scores_5?.AverageNoDnp,
  average20: scores_15?.AverageNoDnp,
  average40: scores_40?.AverageNoDnp,
  gamesPlayedLast5: scores_5?.GamesPlayed ?? 0,
  gamesPlayedLast20: scores_15?.GamesPlayed ?? 0,
  gamesPlayedLast40: scores_40?.GamesPlayed ?? 0,
});
