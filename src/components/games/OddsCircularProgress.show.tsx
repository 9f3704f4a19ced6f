import { CleanSheetOdds, Concede3GoalsOdds, WinOdds } from './OddsCircularProgress';

const chances = [undefined, 0, 1, 20, 30, 40, 50, 60, 69.6, 70, 100];

export default {
  'to win': (
    <>
      {chances.map((chance) => (
        <WinOdds key={chance ?? ''} probability={chance} />
      ))}
    </>
  ),
  'to keep a clean sheet': (
    <>
      {chances.map((chance) => (
        <CleanSheetOdds key={chance ?? ''} probability={chance} />
      ))}
    </>
  ),
  'to concede three goals': (
    <>
      {[0, 4, 10, 20, 30, 39, 40].map((chance) => (
        <Concede3GoalsOdds key={chance} probability={chance} />
      ))}
    </>
  ),
};
