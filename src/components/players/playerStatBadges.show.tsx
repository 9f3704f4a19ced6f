import { Sports } from '@/constants/sports';
import { Cost } from './Cost';
import { ProjectedScore } from './ProjectedScore';
import { Ratio } from './Ratio';
import { ScoreDifference } from './ScoreDifference';
import { TimeDifference } from './TimeDifference';

export default {
  costs: (
    <>
      {[100, 12.5, 0, -0.3, -7].map((cost) => (
        <Cost key={cost} cost={cost} />
      ))}
      <Cost small cost={54} />
      <Cost small cost={-7} />
    </>
  ),
  'projected scores': (
    <>
      {[-2, 5, 19.9, 20, 41, 60].map((score) => (
        <ProjectedScore key={score} score={score} sport={Sports.VexaloBasketball} />
      ))}
      <ProjectedScore small score={41} sport={Sports.VexaloBasketball} />
      <ProjectedScore large score={41} sport={Sports.VexaloBasketball} />
    </>
  ),
  'differences and ratios': (
    <>
      {[-12.5, -7.5, -0.3, 0, 0.3, 1, 5, 11].map((difference) => (
        <ScoreDifference key={difference} difference={difference} />
      ))}
      <ScoreDifference />
      {[-4.5, -4, 3, 11].map((difference) => (
        <TimeDifference key={difference} timeDifference={difference} />
      ))}
      <Ratio ratio={1.256} />
      <Ratio ratio={12} />
      <Ratio />
    </>
  ),
};
