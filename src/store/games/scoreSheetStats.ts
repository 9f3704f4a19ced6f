import { SCORE_SHEET_STAT_NAMES } from '@/constants/gameStatistics';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import type { ScoreSheetStats } from '@/records/scoreSheets';

/** Converts the stats of a score sheet to the format that lists use. */
export const getStatsFromScoreSheet = (stats: ScoreSheetStats): FootballPlayerGameStatsRecord => {
  const counts = Object.entries(SCORE_SHEET_STAT_NAMES).flatMap(([group, statNames]) =>
    Object.entries(statNames).map(([field, name]) => {
      const entry = stats[group as keyof typeof SCORE_SHEET_STAT_NAMES]?.find((stat) => stat.name === name);
      return [field, entry?.stat ?? 0];
    }),
  );
  const { score, decisiveScore, allAroundScore, formationPlace = 0 } = stats;
  const scoreText = String(score);
  return {
    ...Object.fromEntries(counts),
    // Penalty saves are shown as the sum of `PenaltySave` and `PenaltySaves`. Score sheets only contain the former, so
    // a cached value of the latter must be overwritten.
    PenaltySaves: 0,
    NewScore: score,
    NewScoreGK: scoreText,
    NewScoreDF: scoreText,
    NewScoreMD: scoreText,
    NewScoreFW: scoreText,
    VX5Score: score,
    VX5ScoreGK: scoreText,
    VX5ScoreDF: scoreText,
    VX5ScoreMD: scoreText,
    VX5ScoreFW: scoreText,
    Level: decisiveScore,
    LevelGK: decisiveScore,
    LevelFD: decisiveScore,
    NewLevelGK: decisiveScore,
    NewLevelFD: decisiveScore,
    AllAroundScore: allAroundScore,
    NewAaGK: allAroundScore,
    NewAaDF: allAroundScore,
    NewAaMD: allAroundScore,
    NewAaFW: allAroundScore,
    AaGK: allAroundScore,
    AaDF: allAroundScore,
    AaMD: allAroundScore,
    AaFW: allAroundScore,
    OnGameSheet: stats.onGameSheet,
    mins_played: stats.minsPlayed,
    FullPosition: stats.position,
    FormationPlace: formationPlace,
    Started: formationPlace > 0,
    SubbedOn: stats.subbedOn,
    SubbedOff: stats.subbedOff,
  };
};
