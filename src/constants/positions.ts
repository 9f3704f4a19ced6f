/** Football positions as sent by the API. Lists sort them by `POSITIONS_ORDER`. */
export const FootballPositions = {
  Defender: 'Defender',
  Forward: 'Forward',
  Goalkeeper: 'Goalkeeper',
  Midfielder: 'Midfielder',
} as const;
export type FootballPositions = (typeof FootballPositions)[keyof typeof FootballPositions];

/** Football positions on the market, where coaches are traded too. */
export const FootballPositionsExtended = {
  Goalkeeper: 'Goalkeeper',
  Defender: 'Defender',
  Midfielder: 'Midfielder',
  Forward: 'Forward',
  Coach: 'Coach',
} as const;
export type FootballPositionsExtended = (typeof FootballPositionsExtended)[keyof typeof FootballPositionsExtended];

export const PlayerPositionsOptions = {
  All: 'all',
  Defender: 'Defender',
  Forward: 'Forward',
  Goalkeeper: 'Goalkeeper',
  Midfielder: 'Midfielder',
} as const;
export type PlayerPositionsOptions = (typeof PlayerPositionsOptions)[keyof typeof PlayerPositionsOptions];

/** The five slots of a football lineup. `SORTED_FOOTBALL_POSITIONS` has the order in which they are filled. */
export const LineupBuilderPlayerPositions = {
  Defender: 'Defender',
  Extra: 'Extra',
  Forward: 'Forward',
  Goalkeeper: 'Goalkeeper',
  Midfielder: 'Midfielder',
} as const;
export type LineupBuilderPlayerPositions =
  (typeof LineupBuilderPlayerPositions)[keyof typeof LineupBuilderPlayerPositions];

export const LineupBuilderFootPositions = {
  Defender: 'DEF',
  Forward: 'FW',
  Midfielder: 'MID',
} as const;
export type LineupBuilderFootPositions = (typeof LineupBuilderFootPositions)[keyof typeof LineupBuilderFootPositions];

/** A football player's exact position on the field. Secondary positions with other values are ignored. */
export const FootballFullPosition = {
  centreAttMid: 'centreAttMid',
  centreDef: 'centreDef',
  centreDefMid: 'centreDefMid',
  centreFwd: 'centreFwd',
  centreMid: 'centreMid',
  gk: 'gk',
  leftAttMid: 'leftAttMid',
  leftDef: 'leftDef',
  leftDefMid: 'leftDefMid',
  leftFwd: 'leftFwd',
  leftMid: 'leftMid',
  rightAttMid: 'rightAttMid',
  rightDef: 'rightDef',
  rightDefMid: 'rightDefMid',
  rightFwd: 'rightFwd',
  rightMid: 'rightMid',
} as const;
export type FootballFullPosition = (typeof FootballFullPosition)[keyof typeof FootballFullPosition];

/** A football player's position in a single game. The API sends " Substitute" with a leading space. */
export const FullPositions = {
  Substitute: ' Substitute',
  'Left Defender': 'Left Defender',
  'Right Defender': 'Right Defender',
  'Centre Defender': 'Centre Defender',
  'Left/Centre Defender': 'Left/Centre Defender',
  'Centre/Right Defender': 'Centre/Right Defender',
  'Left/Centre Midfielder': 'Left/Centre Midfielder',
  'Centre/Right Midfielder': 'Centre/Right Midfielder',
  'Centre Midfielder': 'Centre Midfielder',
  'Right Midfielder': 'Right Midfielder',
  'Left Midfielder': 'Left Midfielder',
  'Left/Centre Attacking Midfielder': 'Left/Centre Attacking Midfielder',
  'Left/Centre Defensive Midfielder': 'Left/Centre Defensive Midfielder',
  'Centre/Right Defensive Midfielder': 'Centre/Right Defensive Midfielder',
  'Centre Defensive Midfielder': 'Centre Defensive Midfielder',
  'Centre/Right Attacking Midfielder': 'Centre/Right Attacking Midfielder',
  'Centre Attacking Midfielder': 'Centre Attacking Midfielder',
  'Left Attacking Midfielder': 'Left Attacking Midfielder',
  'Right Attacking Midfielder': 'Right Attacking Midfielder',
  'Centre Striker': 'Centre Striker',
  'Left/Centre Striker': 'Left/Centre Striker',
  'Centre/Right Striker': 'Centre/Right Striker',
  'Left Striker': 'Left Striker',
  'Right Striker': 'Right Striker',
  'Centre Goalkeeper': 'Centre Goalkeeper',
} as const;
export type FullPositions = (typeof FullPositions)[keyof typeof FullPositions];

/** Abbreviated basketball positions. Players with "G-F" or "NA" are left out of a game's court diagram. */
export const BasketballPositionsShort = {
  C: 'C',
  F: 'F',
  G: 'G',
  'G-F': 'G-F',
  PF: 'PF',
  PG: 'PG',
  SF: 'SF',
  SG: 'SG',
  NA: 'NA',
} as const;
export type BasketballPositionsShort = (typeof BasketballPositionsShort)[keyof typeof BasketballPositionsShort];

export const BasketballPlayerMainPositions = {
  Center: 'Center',
  Forward: 'Forward',
  Guard: 'Guard',
} as const;
export type BasketballPlayerMainPositions =
  (typeof BasketballPlayerMainPositions)[keyof typeof BasketballPlayerMainPositions];

export const BasketballPlayerMainPositionsShort = {
  Center: 'C',
  Forward: 'F',
  Guard: 'G',
} as const;
export type BasketballPlayerMainPositionsShort =
  (typeof BasketballPlayerMainPositionsShort)[keyof typeof BasketballPlayerMainPositionsShort];

export const BasketballPlayerMainPositionsOptions = {
  All: 'all',
  Center: 'C',
  Forward: 'F',
  Guard: 'G',
} as const;
export type BasketballPlayerMainPositionsOptions =
  (typeof BasketballPlayerMainPositionsOptions)[keyof typeof BasketballPlayerMainPositionsOptions];

/** Names of baseball positions, as sent by the filters of the player rankings and the lineup builder. */
export const BaseballPositions = {
  Catcher: 'Catcher',
  CenterFielder: 'Center Fielder',
  CornerInfielder: 'Corner Infielder',
  DesignatedHitter: 'Designated Hitter',
  ExtraHitter: 'Extra Hitter',
  FirstBaseman: '1st Baseman',
  Flex: 'Flex',
  LeftFielder: 'Left Fielder',
  MiddleInfielder: 'Middle Infielder',
  Outfielder: 'Outfielder',
  ReliefPitcher: 'Relief Pitcher',
  RightFielder: 'Right Fielder',
  SecondBaseman: '2nd Baseman',
  Shortstop: 'Shortstop',
  StartingPitcher: 'Starting Pitcher',
  ThirdBaseman: '3rd Baseman',
} as const;
export type BaseballPositions = (typeof BaseballPositions)[keyof typeof BaseballPositions];

/** Codes of baseball positions and lineup slots, as sent by the API. */
export const BaseballPositionsShort = {
  H: 'H',
  SP: 'SP',
  EXH: 'EXH',
  RP: 'RP',
  CI: 'CI',
  MI: 'MI',
  OF: 'OF',
  '1B': '1B',
  '2B': '2B',
  '3B': '3B',
  SS: 'SS',
  C: 'C',
  RF: 'RF',
  CF: 'CF',
  LF: 'LF',
  DH: 'DH',
} as const;
export type BaseballPositionsShort = (typeof BaseballPositionsShort)[keyof typeof BaseballPositionsShort];

/** Options of the market's baseball position filter. */
export const BaseballPositionsAuctions = {
  '1B': '1B',
  '2B': '2B',
  '3B': '3B',
  C: 'C',
  CF: 'CF',
  DH: 'DH',
  LF: 'LF',
  RF: 'RF',
  RP: 'RP',
  SP: 'SP',
  SS: 'SS',
} as const;
export type BaseballPositionsAuctions = (typeof BaseballPositionsAuctions)[keyof typeof BaseballPositionsAuctions];

/** Options of all baseball position filters except the market's. */
export const MainBaseballPositionsShort = {
  SP: 'SP',
  RP: 'RP',
  OF: 'OF',
  CI: 'CI',
  MI: 'MI',
} as const;
export type MainBaseballPositionsShort = (typeof MainBaseballPositionsShort)[keyof typeof MainBaseballPositionsShort];

export const BaseballPlayerPositionsOptions = {
  All: 'all',
  Catcher: 'C',
  CenterFielder: 'CF',
  CornerInfielder: 'Corner Infielder',
  DesignatedHitter: 'DH',
  ExtraHitter: 'Extra Hitter',
  FirstBaseman: '1B',
  Flex: 'Flex',
  LeftFielder: 'LF',
  MiddleInfielder: 'Middle Infielder',
  Outfielder: 'Outfielder',
  ReliefPitcher: 'Relief Pitcher',
  RightFielder: 'RF',
  SecondBaseman: '2B',
  Shortstop: 'SS',
  StartingPitcher: 'Starting Pitcher',
  ThirdBaseman: '3B',
} as const;
export type BaseballPlayerPositionsOptions =
  (typeof BaseballPlayerPositionsOptions)[keyof typeof BaseballPlayerPositionsOptions];

/** The seven slots of a baseball lineup. `SORTED_BASEBALL_POSITIONS` has the order in which they are filled. */
export const LineupBaseballPositions = {
  StartingPitcher: 'Starting Pitcher',
  ReliefPitcher: 'Relief Pitcher',
  Flex: 'Flex',
  CornerInfielder: 'Corner Infielder',
  MiddleInfielder: 'Middle Infielder',
  Outfielder: 'Outfielder',
  ExtraHitter: 'Extra Hitter',
} as const;
export type LineupBaseballPositions = (typeof LineupBaseballPositions)[keyof typeof LineupBaseballPositions];

/** The order of positions in lists, from goalkeeper to forward. */
export const POSITIONS_ORDER: readonly FootballPositions[] = [
  FootballPositions.Goalkeeper,
  FootballPositions.Defender,
  FootballPositions.Midfielder,
  FootballPositions.Forward,
];

/** Slots of a football lineup in the order in which they are filled. */
export const SORTED_FOOTBALL_POSITIONS: readonly LineupBuilderPlayerPositions[] = [
  LineupBuilderPlayerPositions.Goalkeeper,
  LineupBuilderPlayerPositions.Defender,
  LineupBuilderPlayerPositions.Midfielder,
  LineupBuilderPlayerPositions.Forward,
  LineupBuilderPlayerPositions.Extra,
];
/** Slots of a baseball lineup in the order in which they are filled. */
export const SORTED_BASEBALL_POSITIONS: readonly LineupBaseballPositions[] = [
  LineupBaseballPositions.StartingPitcher,
  LineupBaseballPositions.ReliefPitcher,
  LineupBaseballPositions.CornerInfielder,
  LineupBaseballPositions.MiddleInfielder,
  LineupBaseballPositions.Outfielder,
  LineupBaseballPositions.ExtraHitter,
  LineupBaseballPositions.Flex,
];
