import { StyleSheet, View } from 'react-native';
import { LineupProjection } from '@/components/players/LineupProjection';
import { Divider } from '@/kit/themed/Divider';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import { selectGameweekOfLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderFootballPositionSelected } from '@/store/lineupBuilder/selectors';
import { selectGameOdds, selectTeamRank, selectVx5Odds } from '@/store/lineupBuilder/teamsStatsSelectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';
import { MatchupWinRatio } from './MatchupWinRatio';
import { MissingOdds } from './MissingOdds';

export interface FootballSecondaryClassicStatsProps {
  item: FootballCandidateRecord;
  /** The chance of a win, whatever position is being filled. */
  displayWinRatio?: boolean;
  noGameOdds?: boolean;
}

/** The lower line of a football candidate: whether he will play, and against whom. */
export const FootballSecondaryClassicStats = ({
  item,
  displayWinRatio = false,
  noGameOdds = false,
}: FootballSecondaryClassicStatsProps) => {
  const { next_game: game, opposing_team: opponent } = item;
  const position = useAppSelector(selectLineupBuilderFootballPositionSelected);
  const gameweekId = useAppSelector((state) => selectGameweekOfLineup(state)?.id ?? '');
  const rank = useAppSelector((state) => selectTeamRank(state, gameweekId, opponent.TeamId, game.CompSlug));
  const gameOdds = useAppSelector((state) => selectGameOdds(state, game.GameId));
  const playerOdds = useAppSelector((state) => selectVx5Odds(state, game.GameId));
  const hasNextGame = game.GameId !== '';
  return (
    <View style={styles.line}>
      {hasNextGame && (
        <>
          <LineupProjection projectedLineup={item.projected_lineup} />
          <Divider colorRef="transparentInverseSurfaceLow" height={SPACING.m} />
        </>
      )}
      <MatchupWinRatio
        hasNextGame={hasNextGame}
        isNextGameHome={isCandidateAtHome(item)}
        opposingTeamPictureUrl={opponent.PictureUrl}
        opposingTeamName={opponent.DisplayName}
        opposingTeamRank={rank}
        gameOdds={noGameOdds ? undefined : gameOdds}
        playerOdds={playerOdds}
        positionSelected={displayWinRatio ? undefined : position}
      />
      {hasNextGame && !rank && !gameOdds && <MissingOdds />}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, maxWidth: '100%' },
});
