import { View } from 'react-native';
import { Sports } from '@/constants/sports';
import type { GameProjectionRecord } from '@/records/lineupBuilder';
import { AllProjectedGames } from './AllProjectedGames';
import { ProjectedGame } from './ProjectedGame';

const playerTeam = { TeamId: 'boston-celtics' };
const projections = [12, 27, 41, 60].map((score, index): GameProjectionRecord => ({
  game: { GameId: `${index}`, HomeTeamId: 'boston-celtics' },
  homeTeam: {},
  awayTeam: {},
  projection: { score, minutes: 12 * index },
}));
const playerProps = { projections, playerTeam };

export default {
  'next three games: default, with minutes, with the best game highlighted': (
    <>
      <AllProjectedGames {...playerProps} />
      <AllProjectedGames {...playerProps} displayMinutes />
      <AllProjectedGames {...playerProps} highlightBestProjection bestProjectedGameId="1" />
    </>
  ),
  'in columns': (
    <>
      <View style={{ width: 120 }}>
        <AllProjectedGames {...playerProps} isColumn displayMinutesAndScore />
      </View>
      <View style={{ width: 80 }}>
        <AllProjectedGames {...playerProps} isColumn smallColumn smallItems />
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
