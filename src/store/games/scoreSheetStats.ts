import { StatEnum } from '@/constants/gameStatistics';
import type { FootballPlayerGameStatsRecord, ScoreSheetStats } from '@/records/games';

/** A score sheet groups its counts, and has other names for them than the statistics in lists. */
const COUNTS = {
  general: {
    YellowCard: StatEnum.YellowCard,
    Fouls: StatEnum.Fouls,
    WasFouled: StatEnum.WasFouled,
    CleanSheet: StatEnum.CleanSheet,
    DoubleDouble: StatEnum.DoubleDouble,
    TripleDouble: StatEnum.TripleDouble,
    TripleTriple: StatEnum.TripleTriple,
    ErrorLeadToShot: StatEnum.ErrorLeadToShot,
  },
  goalkeeping: {
    GoalsConceded: StatEnum.GoalsConceded,
    Saves: StatEnum.Saves,
    SavedIbox: StatEnum.SavedIbox,
    GoodHighClaim: StatEnum.GoodHighClaim,
    Punches: StatEnum.Punches,
    DiveSave: StatEnum.DivingSave,
    DiveCatch: StatEnum.DivingCatch,
    CrossNotClaimed: StatEnum.CrossNotClaimed,
    GkSmother: StatEnum.GkSmother,
    AccurateKeeperSweeper: StatEnum.KeeperSweeper,
  },
  defending: {
    EffectiveClearance: StatEnum.EffectiveClearance,
    WonTackle: StatEnum.WonTackle,
    BlockedCross: StatEnum.BlockedCross,
    OutfielderBlock: StatEnum.Block,
  },
  possession: {
    PossLostCtrl: StatEnum.PossLost,
    PossWon: StatEnum.PossWon,
    DuelLost: StatEnum.DuelLost,
    DuelWon: StatEnum.DuelWon,
    InterceptionWon: StatEnum.Interception,
    AccuratePass: StatEnum.AccuratePass,
    SuccessfulFinalThirdPasses: StatEnum.AccurateFinalThirdPass,
    AccurateLongBalls: StatEnum.AccurateLongBalls,
    LongPassToOpposite: StatEnum.AccurateLongPassToOpposite,
    MissedPass: StatEnum.MissedPass,
  },
  attack: {
    AdjustedOnTargetScoringAtt: StatEnum.ShotOnTarget,
    WonContest: StatEnum.WonContest,
    BigChanceCreated: StatEnum.BigChanceCreated,
    AdjustedTotalAttAssist: StatEnum.AttemptedAssist,
    PenAreaEntries: StatEnum.PenaltyAreaEntry,
    PenaltyKickMissed: StatEnum.PenaltyKickMissed,
    BigChanceMissed: StatEnum.BigChanceMissed,
  },
  decisive: {
    Goals: StatEnum.Goals,
    AdjustedGoalAssist: StatEnum.AdjustedGoalAssist,
    AssistPenaltyWon: StatEnum.AssistPenaltyWon,
    ClearanceOffLine: StatEnum.ClearanceOffLine,
    LastManTackle: StatEnum.LastManTackle,
    PenaltySave: StatEnum.PenaltySave,
    RedCard: StatEnum.RedCard,
    OwnGoals: StatEnum.OwnGoals,
    PenaltyConceded: StatEnum.PenaltyConceded,
    ErrorLeadToGoal: StatEnum.ErrorLeadToGoal,
  },
} satisfies Record<string, Partial<Record<keyof FootballPlayerGameStatsRecord, StatEnum>>>;

/** The statistics of a score sheet in the form that lists have them. */
export const getStatsFromScoreSheet = (stats: ScoreSheetStats): FootballPlayerGameStatsRecord => {
  const counts = Object.entries(COUNTS).flatMap(([group, names]) =>
    Object.entries(names).map(([field, name]) => {
      const entry = stats[group as keyof typeof COUNTS]?.find((stat) => stat.name === name);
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
