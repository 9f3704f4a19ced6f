import { HomeAwayOptions } from './filters';

/** What the live market of a player shows. */
export const TradesSelected = { All: 0, Auctions: 1, Offers: 2 } as const;
export type TradesSelected = (typeof TradesSelected)[keyof typeof TradesSelected];

/** Where the games took place that scores are shown of. */
export const GameLocation = HomeAwayOptions;
export type GameLocation = HomeAwayOptions;

/** The last games by whose averages similar players are searched for. */
export const AverageFilter = { L5: 'L5', L15: 'L15', L40: 'L40' } as const;
export type AverageFilter = (typeof AverageFilter)[keyof typeof AverageFilter];

/** How far back scores are shown: by time, or by his last games. */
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

/** How far back prices are shown. */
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

/** What became of a player in a game. */
export const InGameStatuses = {
  Started: 'started',
  SubbedIn: 'subbedIn',
  Benched: 'benched',
  NotInSquad: 'notInSquad',
} as const;
export type InGameStatuses = (typeof InGameStatuses)[keyof typeof InGameStatuses];
