import { BaseballPositions as PositionName, BaseballPositionsShort as Position } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { createAmericanPlayers } from '../americanPlayers';
import { BASEBALL_CLUBS } from '../teamData';

const { SS, C, CF, LF, RF, DH, SP, RP, CI, MI, OF } = Position;
const [First, Second, Third] = [Position['1B'], Position['2B'], Position['3B']];

/** Positions of the starting hitters, in batting order. */
export const HITTER_POSITIONS: readonly string[] = [CF, Second, RF, First, DH, Third, LF, SS, C];
const BENCH_POSITIONS = [C, Second, CF, First];
export const PITCHER_POSITIONS: readonly string[] = [SP, SP, SP, SP, SP, RP, RP, RP, RP];

const cornerInfielderNames = [PositionName.CornerInfielder, CI];
const middleInfielderNames = [PositionName.MiddleInfielder, MI];
const outfielderNames = [PositionName.Outfielder, OF];

export const baseballPlayers = () =>
  createAmericanPlayers({
    sport: Sports.VexaloBaseball,
    first: 3001,
    clubs: BASEBALL_CLUBS,
    squadPositions: [...HITTER_POSITIONS, ...BENCH_POSITIONS, ...PITCHER_POSITIONS],
    otherPositions: {
      [First]: [PositionName.FirstBaseman, ...cornerInfielderNames],
      [Second]: [PositionName.SecondBaseman, ...middleInfielderNames],
      [Third]: [PositionName.ThirdBaseman, ...cornerInfielderNames],
      [SS]: [PositionName.Shortstop, ...middleInfielderNames],
      [C]: [PositionName.Catcher, ...middleInfielderNames],
      [DH]: [PositionName.DesignatedHitter, ...cornerInfielderNames],
      [LF]: [PositionName.LeftFielder, ...outfielderNames],
      [CF]: [PositionName.CenterFielder, ...outfielderNames],
      [RF]: [PositionName.RightFielder, ...outfielderNames],
      [SP]: [PositionName.StartingPitcher],
      [RP]: [PositionName.ReliefPitcher],
    },
    getHeightRange: () => [170, 203],
  });
