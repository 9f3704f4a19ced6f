/** Prefixes of the WebSocket channels. A game's channel is the prefix, an underscore and the game's id. */
export const WebsocketChannels = {
  BasketballGames: 'nba_games',
  BaseballGames: 'mlb_games',
} as const;
export type WebsocketChannels = (typeof WebsocketChannels)[keyof typeof WebsocketChannels];

/** Events sent on the WebSocket channels. */
export const WebsocketEvents = {
  BasketballLiveEvent: 'nba_live_event',
  BasketballLiveStats: 'nba_live_stats',
  BaseballLiveEvent: 'mlb_live_event',
  BaseballNewPitch: 'mlb_live_new_pitch',
  BaseballNewAtBat: 'mlb_live_new_at_bat',
  BaseballNewLineup: 'mlb_live_new_lineup',
} as const;
export type WebsocketEvents = (typeof WebsocketEvents)[keyof typeof WebsocketEvents];

/** Goal, own goal, penalty goal, red card, second yellow card and yellow card. */
export const GameEventTypes = {
  G: 'G',
  OG: 'OG',
  PG: 'PG',
  RC: 'RC',
  Y2C: 'Y2C',
  YC: 'YC',
} as const;
export type GameEventTypes = (typeof GameEventTypes)[keyof typeof GameEventTypes];

export const GameEventReasons = {
  Argument: 'Argument',
  Dissent: 'Dissent',
  Foul: 'Foul',
  Injury: 'Injury',
  NotRetreating: 'Not Retreating',
  Tactical: 'Tactical',
} as const;
export type GameEventReasons = (typeof GameEventReasons)[keyof typeof GameEventReasons];

export const SubReason = {
  TACTICAL: 'TACTICAL',
  INJURY: 'INJURY',
} as const;
export type SubReason = (typeof SubReason)[keyof typeof SubReason];

export const BasketballPlayTypes = {
  ChallengeReview: 'challengereview',
  ChallengeTimeout: 'challengetimeout',
  ClearPathFoul: 'clearpathfoul',
  DeadBall: 'deadball',
  DefaultViolation: 'defaultviolation',
  DefensiveGoalTending: 'defensivegoaltending',
  Delay: 'delay',
  DoubleLane: 'doublelane',
  Ejection: 'ejection',
  EndPeriod: 'endperiod',
  FlagrantOne: 'flagrantone',
  FlagrantTwo: 'flagranttwo',
  FreeThrowMade: 'freethrowmade',
  FreeThrowMiss: 'freethrowmiss',
  JumpBall: 'jumpball',
  JumpBallViolation: 'jumpballviolation',
  KickBall: 'kickball',
  LaneViolation: 'lane',
  LineupChange: 'lineupchange',
  OffensiveFoul: 'offensivefoul',
  OfficialTimeout: 'officialtimeout',
  OpenInbound: 'openinbound',
  OpenTip: 'opentip',
  PersonalFoul: 'personalfoul',
  Possession: 'possession',
  Rebound: 'rebound',
  RequestReview: 'requestreview',
  Review: 'review',
  ShootingFoul: 'shootingfoul',
  Stoppage: 'stoppage',
  TeamTimeout: 'teamtimeout',
  TechnicalFoul: 'technicalfoul',
  ThreePointMade: 'threepointmade',
  ThreePointMiss: 'threepointmiss',
  Turnover: 'turnover',
  TVTimeout: 'tvtimeout',
  TwoPointMade: 'twopointmade',
  TwoPointMiss: 'twopointmiss',
} as const;
export type BasketballPlayTypes = (typeof BasketballPlayTypes)[keyof typeof BasketballPlayTypes];

/** Halves of an inning. The away team bats in the top half (`T`), the home team in the bottom half (`B`). */
export const BaseballHalf = {
  B: 'B',
  T: 'T',
} as const;
export type BaseballHalf = (typeof BaseballHalf)[keyof typeof BaseballHalf];

/**
 * Outcomes of a pitch. The first letter of a code is its kind: a = batter or runner advances, b = ball, k = strike, o =
 * out, r = ruling pending.
 */
export const BaseballPitchOutcome = {
  aBK: 'Balk',
  aCI: 'Catcher Interference',
  aD: 'Double',
  aDAD3: 'Double - Adv 3rd',
  aDAD4: 'Double - Adv Home',
  aFCAD2: 'Fielders Choice - Adv 2nd',
  aFCAD3: 'Fielders Choice - Adv 3rd',
  aFCAD4: 'Fielders Choice - Adv Home',
  aHBP: 'Hit By Pitch',
  aHR: 'Homerun',
  aIBB: 'Intentional Walk',
  aKLAD1: 'Strike Looking - Adv 1st',
  aKLAD2: 'Strike Looking - Adv 2nd',
  aKLAD3: 'Strike Looking - Adv 3rd',
  aKLAD4: 'Strike Looking - Adv Home',
  aKSAD1: 'Strike Swinging - Adv 1st',
  aKSAD2: 'Strike Swinging - Adv 2nd',
  aKSAD3: 'Strike Swinging - Adv 3rd',
  aKSAD4: 'Strike Swinging - Adv Home',
  aROE: 'Reached On Error',
  aROEAD2: 'Reached On Error - Adv 2nd',
  aROEAD3: 'Reached On Error - Adv 3rd',
  aROEAD4: 'Reached On Error - Adv Home',
  aS: 'Single',
  aSAD2: 'Single - Adv 2nd',
  aSAD3: 'Single - Adv 3rd',
  aSAD4: 'Single - Adv Home',
  aSBAD1: 'Sacrifice Bunt - Adv 1st',
  aSBAD2: 'Sacrifice Bunt - Adv 2nd',
  aSBAD3: 'Sacrifice Bunt - Adv 3rd',
  aSBAD4: 'Sacrifice Bunt - Adv Home',
  aSFAD1: 'Sacrifice Fly - Adv 1st',
  aSFAD2: 'Sacrifice Fly - Adv 2nd',
  aSFAD3: 'Sacrifice Fly - Adv 3rd',
  aSFAD4: 'Sacrifice Fly - Adv Home',
  aT: 'Triple',
  aTAD4: 'Triple - Adv Home',
  bAB: 'Enforced Ball',
  bB: 'Ball',
  bDB: 'Dirt Ball',
  bIB: 'Intentional Ball',
  bPO: 'Pitchout',
  kAK: 'Enforced Strike',
  kF: 'Foul Ball',
  kFT: 'Foul Tip',
  kKL: 'Strike Looking',
  kKS: 'Strike Swinging',
  oBI: 'Hitter Interference',
  oDT2: 'Double - Tagged out at 2nd',
  oDT3: 'Double - Out at 3rd',
  oDT4: 'Double - Out at Home',
  oFC: 'Fielders Choice',
  oFCT2: 'Fielders Choice - Out at 2nd',
  oFCT3: 'Fielders Choice - Out at 3rd',
  oFCT4: 'Fielders Choice - Out at Home',
  oFO: 'Fly Out',
  oGO: 'Ground Out',
  oKLT1: 'Strike Looking - Out at 1st',
  oKLT2: 'Strike Looking - Out at 2nd',
  oKLT3: 'Strike Looking - Out at 3rd',
  oKLT4: 'Strike Looking - Out at Home',
  oKST1: 'Strike Swinging - Out at 1st',
  oKST2: 'Strike Swinging - Out at 2nd',
  oKST3: 'Strike Swinging - Out at 3rd',
  oKST4: 'Strike Swinging - Out at Home',
  oLO: 'Line Out',
  oOBB: 'Out of Batters Box',
  oOP: 'Out on Appeal',
  oPO: 'Pop Out',
  oROET2: 'Reached On Error - Out at 2nd',
  oROET3: 'Reached On Error - Out at 3rd',
  oROET4: 'Reached On Error - Out at Home',
  oSB: 'Sacrifice Bunt',
  oSBT2: 'Sacrifice Bunt - Out at 2nd',
  oSBT3: 'Sacrifice Bunt - Out at 3rd',
  oSBT4: 'Sacrifice Bunt - Out at Home',
  oSF: 'Sacrifice Fly',
  oSFT2: 'Sacrifice Fly - Out at 2nd',
  oSFT3: 'Sacrifice Fly - Out at 3rd',
  oSFT4: 'Sacrifice Fly - Out at Home',
  oST1: 'Single - Tagged out at 1st',
  oST2: 'Single - Out at 2nd',
  oST3: 'Single - Out at 3rd',
  oST4: 'Single - Out at Home',
  oTT3: 'Triple - Tagged out at 3rd',
  oTT4: 'Triple - Out at Home',
  rPABC: 'Ruling Pending, At Bat Continues',
  rPABO: 'Ruling Pending, At Bat Over',
} as const;
export type BaseballPitchOutcome = (typeof BaseballPitchOutcome)[keyof typeof BaseballPitchOutcome];

const getPitchOutcomesOfKinds = (...kinds: string[]): ReadonlySet<string> =>
  new Set(Object.entries(BaseballPitchOutcome).flatMap(([code, text]) => (kinds.includes(code.charAt(0)) ? text : [])));
/** Outcomes that are shown as balls. They include hits and other outcomes that let a player advance. */
export const LIVE_BASEBALL_PITCH_BALL: ReadonlySet<string> = new Set([
  ...getPitchOutcomesOfKinds('a', 'b'),
  BaseballPitchOutcome.rPABO,
]);
export const LIVE_BASEBALL_PITCH_STRIKE = getPitchOutcomesOfKinds('k');
export const LIVE_BASEBALL_PITCH_OUT = getPitchOutcomesOfKinds('o');

/** A baseball player's current role in the game. */
export const BaseballPlayersSummaryPosition = {
  AT_BAT: 'AT_BAT',
  FIRST_BASE: 'FIRST_BASE',
  SECOND_BASE: 'SECOND_BASE',
  THIRD_BASE: 'THIRD_BASE',
  /** The next batter. */
  ON_DECK: 'ON_DECK',
  PITCHING: 'PITCHING',
  SUBSTITUTED: 'SUBSTITUTED',
} as const;
export type BaseballPlayersSummaryPosition =
  (typeof BaseballPlayersSummaryPosition)[keyof typeof BaseballPlayersSummaryPosition];

/**
 * Types of events in a football game's live commentary. Some of them differ from their translation key, see
 * `getCommentaryTitleKey`.
 */
export const FootballLiveCommentaryType = {
  Assist: 'assist',
  AttemptBlocked: 'attempt blocked',
  AttemptSaved: 'attempt saved',
  Comment: 'comment',
  CommentAuto: 'comment_auto',
  CommentImportant: 'comment_important',
  CommentMixed: 'comment_mixed',
  ContentiousRefereeDecisions: 'contentious referee decisions',
  Corner: 'corner',
  DeletedAfterReview: 'deleted after review',
  End1: 'end 1',
  End10: 'end 10',
  End11: 'end 11',
  End12: 'end 12',
  End13: 'end 13',
  End14: 'end 14',
  End16: 'end 16',
  End2: 'end 2',
  End3: 'end 3',
  End4: 'end 4',
  End5: 'end 5',
  EndDelay: 'end delay',
  FreeKickLost: 'free kick lost',
  FreeKickWon: 'free kick won',
  Fulltime: 'full time',
  Goal: 'goal',
  Halftime: 'half time',
  HalftimeSummary: 'half_time_summary',
  Highlight: 'highlight',
  KickOf: 'kick off',
  Lineup: 'lineup',
  Miss: 'miss',
  Offside: 'offside',
  OwnGoal: 'own goal',
  Penalty: 'penalty',
  PenaltyGoal: 'penalty goal',
  PenaltyLost: 'penalty lost',
  PenaltyMiss: 'penalty miss',
  PenaltySave: 'penalty save',
  PenaltySaved: 'penalty saved',
  PenaltyWon: 'penalty won',
  PenaltySoGoal: 'penalty_so goal',
  PenaltySoMiss: 'penalty_so miss',
  PlayerRetired: 'player retired',
  Post: 'post',
  PostMatchSummary: 'post_match summary',
  Postponed: 'postponed',
  PreKickOff: 'pre kick off',
  RedCard: 'red card',
  SecondHalf: 'second half',
  SecondYellowRedCard: 'second_yellow red card',
  SecondYellowCard: 'secondyellow card',
  Start: 'start',
  StartDelay: 'start delay',
  Stats: 'stats',
  Substitution: 'substitution',
  TeamNews: 'team news',
  Var: 'var',
  VARCanceledGoal: 'VAR cancelled goal',
  VarCheck: 'varCheck',
  YellowCard: 'yellow card',
} as const;
export type FootballLiveCommentaryType = (typeof FootballLiveCommentaryType)[keyof typeof FootballLiveCommentaryType];
