import { Sports } from '@/constants/sports';
import { BasketballLineupCardBestScore } from './BasketballLineupCardBestScore';
import { GamesPlayed } from './GamesPlayed';

const game = (score: number, minutes: number, Status: 'scheduled' | 'closed') => ({ score, minutes, game: { Status } });

export default {
  'games of a gameweek': (
    <>
      <GamesPlayed
        sport={Sports.VexaloBasketball}
        games={[game(0, 0, 'scheduled'), game(9, 9, 'closed'), game(9, 9, 'closed')]}
      />
      <BasketballLineupCardBestScore power={1.05} games={[game(10, 0, 'closed'), game(25, 30, 'closed')]} />
      <BasketballLineupCardBestScore power={1} games={[game(0, 0, 'scheduled'), game(0, 0, 'scheduled')]} />
      <BasketballLineupCardBestScore power={1} />
    </>
  ),
};
