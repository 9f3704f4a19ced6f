import { ImpactScore } from './ImpactScore';

export default {
  scores: [undefined, 79, 79.5, 80, 98.6, 99, 100].map((score) => <ImpactScore key={score ?? ''} score={score} />),
  sizes: (['small', 'medium', 'large'] as const).map((size) => <ImpactScore key={size} size={size} score={88} />),
};
