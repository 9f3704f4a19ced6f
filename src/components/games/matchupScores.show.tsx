import { MatchupIndicator } from './MatchupIndicator';
import { OppScore } from './OppScore';

export default {
  'opponent scores': (
    <>
      {[undefined, 0, 25, 34, 46, 54, 60.4].map((score) => (
        <OppScore key={score ?? ''} score={score} />
      ))}
      <OppScore small score={46} />
    </>
  ),
  indicators: (
    <>
      {[undefined, -25, -20, -5, 6, 11, 20].map((score) => (
        <MatchupIndicator key={score ?? ''} score={score} />
      ))}
      <MatchupIndicator small score={11} />
    </>
  ),
};
