import { View } from 'react-native';
import { HomeOrAway } from '@/components/games/HomeOrAway';
import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { MatchupWinRatio, type MatchupWinRatioProps } from './MatchupWinRatio';

const goals = { home: 1.25, away: 4 };
const game: MatchupWinRatioProps = {
  hasNextGame: true,
  isNextGameHome: true,
  opposingTeamRank: 3,
  gameOdds: { home: 45, draw: 30, away: 25 },
  playerOdds: { gameId: '', gameweekId: '', home_goals500: goals, away_goals500: goals, home_goals2500: goals },
};

/** As high as the line that it stands in. */
const inLines = (games: Partial<MatchupWinRatioProps>[]) =>
  games.map((props, i) => (
    <View key={i} style={{ height: 20 }}>
      <MatchupWinRatio {...game} {...props} />
    </View>
  ));

export default {
  'the chance of a win, of a clean sheet, of three goals': inLines([
    {},
    { positionSelected: LineupBuilderPlayerPositions.Goalkeeper },
    { positionSelected: LineupBuilderPlayerPositions.Forward },
  ]),
  'without odds, without a rank, small, no game': inLines([
    { isNextGameHome: false, gameOdds: undefined },
    { opposingTeamRank: 0 },
    { small: true },
    { hasNextGame: false },
  ]),
  'at home and away': (
    <>
      <HomeOrAway home xl />
      <HomeOrAway large />
      <HomeOrAway home />
      <HomeOrAway small />
    </>
  ),
};
