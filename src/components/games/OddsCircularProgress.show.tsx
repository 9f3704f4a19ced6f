import { CleanSheetOdds, Concede3GoalsOdds, WinOdds } from './OddsCircularProgress';

const probabilities = [undefined, 0, 1, 20, 30, 40, 50, 60, 69.6, 70, 100];

export default {
  'odds of winning': (
    <>
      {probabilities.map((probability) => (
        <WinOdds key={probability ?? ''} probability={probability} />
      ))}
    </>
  ),
  'odds of a clean sheet': (
    <>
      {probabilities.map((probability) => (
        <CleanSheetOdds key={probability ?? ''} probability={probability} />
      ))}
    </>
  ),
  'odds of conceding three goals': (
    <>
      {[0, 4, 10, 20, 30, 39, 40].map((probability) => (
        <Concede3GoalsOdds key={probability} probability={probability} />
      ))}
    </>
  ),
};
