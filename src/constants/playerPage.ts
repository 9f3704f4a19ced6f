import { HomeAwayOptions } from './filters';

/** Which listings a player's live market shows. */
export const TradesSelected = { All: 0, Auctions: 1, Offers: 2 } as const;
export type TradesSelected = (typeof TradesSelected)[keyof typeof TradesSelected];

/** Filters scores by where the game was played. */
export const GameLocation = HomeAwayOptions;
export type GameLocation = HomeAwayOptions;

/** The number of recent games whose average score is used to find similar players. */
export const AverageFilter = { L5: 'L5', L15: 'L15', L40: 'L40' } as const;
export type AverageFilter = (typeof AverageFilter)[keyof typeof AverageFilter];

/** The period that the score graph covers, either a time span or the player's most recent games. */
export const VX5ScorePeriods = {
  '1m': '1m',
  '3m': '3m',
  '6m': '6m',
  '1y': '1y',
  all: 'all',
  L5: 'L5',
  L15: 'L15',
  L40: 'L40',
} as const;
export type VX5ScorePeriods = (typeof VX5ScorePeriods)[keyof typeof VX5ScorePeriods];
export const DEFAULT_VX5_SCORE_PERIOD = VX5ScorePeriods['6m'];

/** The period that the price graph covers. */
export const GraphTimeFrames = {
  '1w': '1w',
  '1m': '1m',
  '3m': '3m',
  '6m': '6m',
  '1y': '1y',
  All: 'All',
} as const;
export type GraphTimeFrames = (typeof GraphTimeFrames)[keyof typeof GraphTimeFrames];
export const DEFAULT_GRAPH_TIME_FRAME = GraphTimeFrames['1m'];

/** Whether and how a player took part in a game. */
export const InGameStatuses = {
  Started: 'started',
  SubbedIn: 'subbedIn',
  Benched: 'benched',
  NotInSquad: 'notInSquad',
} as const;
export type InGameStatuses = (typeof InGameStatuses)[keyof typeof InGameStatuses];
