import { FootballPositions } from '@/constants/positions';
import { getGoalMarks, getMomentumMarks, getNegativeMarks, getPositiveMarks } from './actionMarks';

const bar = { startMin: 0, score: 1 };
const { Defender, Goalkeeper } = FootballPositions;

test.each([
  ['no goal', getGoalMarks({ Goals: 0 }), ''],
  ['two goals', getGoalMarks({ Goals: 2, AdjustedGoalAssist: 1 }), 'Goal Goal'],
  ['three goals', getGoalMarks({ Goals: 3 }), 'Goal X3'],
  ['more goals than there are badges for', getGoalMarks({ Goals: 7 }), 'Goal X6'],
  ['three assists', getPositiveMarks({ AdjustedGoalAssist: 3, Goals: 1 }), 'Assist X3'],
  [
    'three good actions of different kinds',
    getPositiveMarks({ AdjustedGoalAssist: 1, AssistPenaltyWon: 1, LastManTackle: 1 }),
    'Assist TwoMore',
  ],
  ['nine good actions', getPositiveMarks({ AdjustedGoalAssist: 1, PenaltySaves: 8 }), 'Assist SixMore'],
  ['a goalkeeper’s clean sheet', getPositiveMarks({ CleanSheet: 1 }, Goalkeeper), 'CleanSheet'],
  ['a defender’s clean sheet', getPositiveMarks({ CleanSheet: 1 }, Defender), ''],
  ['three yellow cards', getNegativeMarks({ YellowCard: 3, Goals: 1 }), 'YellowCard TwoMore'],
  ['a yellow and a red card', getNegativeMarks({ YellowCard: 1, RedCard: 1 }), 'YellowCard RedCard'],
  ['a bar with a goal and an assist', getMomentumMarks({ ...bar, assist: 1, goal: 1 }), 'Goal Assist'],
  [
    'saves on the line, by either name',
    getMomentumMarks({ ...bar, clearanceOffLine: 2, lastManTackle: 1 }),
    'SaveOnTheLine X3',
  ],
  ['half time, at which he came on', getMomentumMarks({ ...bar, isHalfTime: true, subbedOn: true }), 'SubIn HalfTime'],
])('%s', (_, marks, shown) => expect(marks.join(' ')).toBe(shown));
