import { Sports } from '@/constants/sports';
import { FootballScoreAverage } from './FootballScoreAverage';
import { PlayerScoreAverages } from './PlayerScoreAverages';

export default {
  football: (
    <>
      <PlayerScoreAverages
        averages={{
          average5: 74.6,
          average20: 48.3,
          average40: 12,
          gamesPlayedLast5: 5,
          gamesPlayedLast20: 1,
          gamesPlayedLast40: 30,
        }}
      />
      <PlayerScoreAverages
        include40={false}
        displayPercentage={false}
        averages={{ average5: -1, average20: 31 }}
        gamesPlayed5Pct={0}
        gamesPlayed15Pct={60}
      />
    </>
  ),
  basketball: (
    <PlayerScoreAverages
      sport={Sports.VexaloBasketball}
      averages={{ average5: 60, average20: 20, average40: -1, gamesPlayedLast5: 31.6, gamesPlayedLast20: 0 }}
    />
  ),
  baseball: (
    <PlayerScoreAverages sport={Sports.VexaloBaseball} averages={{ average5: -1, average20: 2.6, average40: 20 }} />
  ),
  'single averages': (
    <>
      <FootballScoreAverage score={62} displayStaterPercentage={false} />
      <FootballScoreAverage score={0} gamesNumber={5} gamesPlayed={0} />
      <FootballScoreAverage />
    </>
  ),
};
