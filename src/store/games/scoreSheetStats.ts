import { SCORE_SHEET_STATISTICS } from '@/constants/gameStatistics';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import type { ScoreSheetStats } from '@/records/scoreSheets';

/** The statistics of a score sheet in the form that lists have them. */
export const getStatsFromScoreSheet = (stats: ScoreSheetStats): FootballPlayerGameStatsRecord => {
  const counts = Object.entries(SCORE_SHEET_STATISTICS).flatMap(([group, names]) =>
    Object.entries(names).map(([field, name]) => {
      const entry = stats[group as keyof typeof SCORE_SHEET_STATISTICS]?.find((stat) => stat.name === name);
      return [field, entry?.stat ?? 0];
    }),
  );
  const { score, decisiveScore, allAroundScore, formationPlace = 0 } = stats;
  const text = String(score);
  return {
    ...Object.fromEntries(counts),
    // Lists count penalty saves in two fields, and add them up.
    PenaltySaves: 0,
    NewScore: score,
    NewScoreGK: text,
    NewScoreDF: text,
    NewScoreMD: text,
    NewScoreFW: text,
    VX5Score: score,
    VX5ScoreGK: text,
    VX5ScoreDF: text,
    VX5ScoreMD: text,
    VX5ScoreFW: text,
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
