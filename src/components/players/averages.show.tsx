import { Sports } from '@/constants/sports';
import { AAAvgScore } from './AAAvgScore';
import { DsAvgScore } from './DsAvgScore';
import { TotalScoreCircle } from './TotalScoreCircle';

export default {
  'total scores': (
    <>
      <TotalScoreCircle score={62.4} />
      <TotalScoreCircle score={10} length={32} />
      <TotalScoreCircle score={24} length={22} />
      <TotalScoreCircle length={32} />
      <TotalScoreCircle score={-1} length={32} sport={Sports.VexaloBaseball} />
    </>
  ),
  'all-around averages': [undefined, -14, -0.4, 8, 17, 26, 34].map((score) => (
    <AAAvgScore key={`${score}`} score={score} />
  )),
  'decisive averages': [20, 35, 62, 74, 88].map((score) => <DsAvgScore key={score} score={score} small={score < 80} />),
};
