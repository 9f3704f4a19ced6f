import { View } from 'react-native';
import { HomeOrAway } from '@/components/games/HomeOrAway';
import { LineupBuilderPlayerPositions } from '@/constants/positions';
import { MatchupWinRatio, type MatchupWinRatioProps } from './MatchupWinRatio';

const goalOdds = { home: 1.25, away: 4 };
const defaultProps: MatchupWinRatioProps = {
  hasNextGame: true,
  isNextGameHome: true,
  opposingTeamRank: 3,
  gameOdds: { home: 45, draw: 30, away: 25 },
  playerOdds: {
    gameId: '',
    gameweekId: '',
    home_goals500: goalOdds,
    away_goals500: goalOdds,
    home_goals2500: goalOdds,
  },
};

/** Wraps each matchup in a view with the height of a row, because a matchup fills its container. */
const renderInRows = (variants: Partial<MatchupWinRatioProps>[]) =>
  variants.map((props, index) => (
    <View key={index} style={{ height: 20 }}>
      <MatchupWinRatio {...defaultProps} {...props} />
    </View>
  ));

export default {
  'probability of a win, a clean sheet, or three goals': renderInRows([
    {},
    { positionSelected: LineupBuilderPlayerPositions.Goalkeeper },
    { positionSelected: LineupBuilderPlayerPositions.Forward },
  ]),
  'without odds, without a rank, small, no game': renderInRows([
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
