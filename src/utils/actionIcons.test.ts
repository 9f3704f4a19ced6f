import { FootballPositions } from '@/constants/positions';
import { getGoalIcons, getMomentumIcons, getNegativeActionIcons, getPositiveActionIcons } from './actionIcons';

const baseBar = { startMin: 0, score: 1 };
const { Defender, Goalkeeper } = FootballPositions;

test.each([
  ['no goal', getGoalIcons({ Goals: 0 }), ''],
  ['two goals', getGoalIcons({ Goals: 2, AdjustedGoalAssist: 1 }), 'Goal Goal'],
  ['three goals', getGoalIcons({ Goals: 3 }), 'Goal X3'],
  ['more goals than there are badges for', getGoalIcons({ Goals: 7 }), 'Goal X6'],
  ['three assists', getPositiveActionIcons({ AdjustedGoalAssist: 3, Goals: 1 }), 'Assist X3'],
  [
    'three good actions of different kinds',
    getPositiveActionIcons({ AdjustedGoalAssist: 1, AssistPenaltyWon: 1, LastManTackle: 1 }),
    'Assist TwoMore',
  ],
  ['nine good actions', getPositiveActionIcons({ AdjustedGoalAssist: 1, PenaltySaves: 8 }), 'Assist SixMore'],
  ['a goalkeeper’s clean sheet', getPositiveActionIcons({ CleanSheet: 1 }, Goalkeeper), 'CleanSheet'],
  ['a defender’s clean sheet', getPositiveActionIcons({ CleanSheet: 1 }, Defender), ''],
  ['three yellow cards', getNegativeActionIcons({ YellowCard: 3, Goals: 1 }), 'YellowCard TwoMore'],
  ['a yellow and a red card', getNegativeActionIcons({ YellowCard: 1, RedCard: 1 }), 'YellowCard RedCard'],
  ['a bar with a goal and an assist', getMomentumIcons({ ...baseBar, assist: 1, goal: 1 }), 'Goal Assist'],
  [
    'clearances off the line and last-man tackles, which share an icon',
    getMomentumIcons({ ...baseBar, clearanceOffLine: 2, lastManTackle: 1 }),
    'SaveOnTheLine X3',
  ],
  ['a substitution at half-time', getMomentumIcons({ ...baseBar, isHalfTime: true, subbedOn: true }), 'SubIn HalfTime'],
])('returns the icons for %s', (_, icons, expected) => expect(icons.join(' ')).toBe(expected));
