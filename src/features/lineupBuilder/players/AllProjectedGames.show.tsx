import { View } from 'react-native';
import { Sports } from '@/constants/sports';
import type { GameProjectionRecord } from '@/records/lineupBuilder';
import { AllProjectedGames } from './AllProjectedGames';
import { ProjectedGame } from './ProjectedGame';

const playerTeam = { TeamId: 'boston-celtics' };
const projections = [12, 27, 41, 60].map((score, i): GameProjectionRecord => ({
  game: { GameId: `${i}`, HomeTeamId: 'boston-celtics' },
  homeTeam: {},
  awayTeam: {},
  projection: { score, minutes: 12 * i },
}));
const player = { projections, playerTeam };

export default {
  'the next three, with minutes, the best one marked': (
    <>
      <AllProjectedGames {...player} />
      <AllProjectedGames {...player} displayMinutes />
      <AllProjectedGames {...player} highlightBestProjection bestProjectedGameId="1" />
    </>
  ),
  'in columns': (
    <>
      <View style={{ width: 120 }}>
        <AllProjectedGames {...player} isColumn displayMinutesAndScore />
      </View>
      <View style={{ width: 80 }}>
        <AllProjectedGames {...player} isColumn smallColumn smallItems />
      </View>
      <ProjectedGame vertical projection={projections[0]} playerTeam={playerTeam} sport={Sports.VexaloBaseball} />
    </>
  ),
  'no game': (
    <>
      <AllProjectedGames playerTeam={playerTeam} />
      <ProjectedGame playerTeam={playerTeam} sport={Sports.VexaloBaseball} />
    </>
  ),
};
