import { Sports } from '@/constants/sports';
import { BasketballLineupCardBestScore } from './BasketballLineupCardBestScore';
import { GamesPlayed } from './GamesPlayed';

const createGame = (score: number, minutes: number, Status: 'scheduled' | 'closed') => ({
  score,
  minutes,
  game: { Status },
});

export default {
  'games of a gameweek': (
    <>
      <GamesPlayed
        sport={Sports.VexaloBasketball}
        games={[createGame(0, 0, 'scheduled'), createGame(9, 9, 'closed'), createGame(9, 9, 'closed')]}
      />
      <BasketballLineupCardBestScore power={1.05} games={[createGame(10, 0, 'closed'), createGame(25, 30, 'closed')]} />
      <BasketballLineupCardBestScore power={1} games={[createGame(0, 0, 'scheduled'), createGame(0, 0, 'scheduled')]} />
      <BasketballLineupCardBestScore power={1} />
    </>
  ),
};
