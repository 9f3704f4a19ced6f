import type { PlayerFinderResultRecord } from '@/records/scouting';

/** The API sends -1 for an average that there is not. */
export const knownAverage = (average?: number | null): number | undefined =>
  average == null || average === -1 ? undefined : average;

type FoundPlayer = Pick<PlayerFinderResultRecord, 'scores_5' | 'scores_15' | 'scores_40'>;
/** As searches for players send them, for `PlayerScoreAverages`. */
export const getFinderAverages = ({ scores_5, scores_15, scores_40 }: FoundPlayer) => ({
  average5: scores_5?.AverageNoDnp,
  average20: scores_15?.AverageNoDnp,
  average40: scores_40?.AverageNoDnp,
  gamesPlayedLast5: scores_5?.GamesPlayed ?? 0,
  gamesPlayedLast20: scores_15?.GamesPlayed ?? 0,
  gamesPlayedLast40: scores_40?.GamesPlayed ?? 0,
});
