import { BaseballPositions as Word, BaseballPositionsShort as Position } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { makeAmericans } from '../americans';
import { BASEBALL_CLUBS } from '../clubs';

const { SS, C, CF, LF, RF, DH, SP, RP, CI, MI, OF } = Position;
const [First, Second, Third] = [Position['1B'], Position['2B'], Position['3B']];

/** Nine field, in the order in which they bat. */
export const FIELD: readonly string[] = [CF, Second, RF, First, DH, Third, LF, SS, C];
const BENCH = [C, Second, CF, First];
export const PITCHERS: readonly string[] = [SP, SP, SP, SP, SP, RP, RP, RP, RP];

const corner = [Word.CornerInfielder, CI];
const middle = [Word.MiddleInfielder, MI];
const outfield = [Word.Outfielder, OF];

export const baseballPlayers = () =>
  makeAmericans({
    sport: Sports.VexaloBaseball,
    first: 3001,
    clubs: BASEBALL_CLUBS,
    squad: [...FIELD, ...BENCH, ...PITCHERS],
    otherPositions: {
      [First]: [Word.FirstBaseman, ...corner],
      [Second]: [Word.SecondBaseman, ...middle],
      [Third]: [Word.ThirdBaseman, ...corner],
      [SS]: [Word.Shortstop, ...middle],
      [C]: [Word.Catcher, ...middle],
      [DH]: [Word.DesignatedHitter, ...corner],
      [LF]: [Word.LeftFielder, ...outfield],
      [CF]: [Word.CenterFielder, ...outfield],
      [RF]: [Word.RightFielder, ...outfield],
      [SP]: [Word.StartingPitcher],
      [RP]: [Word.ReliefPitcher],
    },
    heightsOf: () => [170, 203],
  });
