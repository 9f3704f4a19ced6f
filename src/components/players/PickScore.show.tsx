import { PickScoreGroups } from '@/constants/games';
import { PickScore } from './PickScore';

const { Undefined, NoGame, NoValue, ...grades } = PickScoreGroups;

export default {
  grades: Object.values(grades).map((grade) => <PickScore key={grade} pickScore={grade} />),
  'pending, no game': (
    <>
      <PickScore pickScore={Undefined} />
      <PickScore pickScore={NoValue} />
      <PickScore pickScore={NoGame} />
      <PickScore dataIsDefined={false} />
    </>
  ),
};
