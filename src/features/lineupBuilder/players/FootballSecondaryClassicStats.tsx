import { StyleSheet, View } from 'react-native';
import { LineupProjection } from '@/components/players/LineupProjection';
import { Divider } from '@/kit/themed/Divider';
import type { FootballCandidateRecord } from '@/records/lineupBuilder';
import { selectGameweekOfSelectedLineup } from '@/store/lineupBuilder/selectedLineup';
import { selectLineupBuilderFootballPositionSelected } from '@/store/lineupBuilder/selectors';
import { selectGameOdds, selectTeamRank, selectVx5Odds } from '@/store/lineupBuilder/teamStatsSelectors';
import { useAppSelector } from '@/store/store';
import { SPACING } from '@/theme/sizes';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';
import { MatchupWinRatio } from './MatchupWinRatio';
import { MissingOdds } from './MissingOdds';

export interface FootballSecondaryClassicStatsProps {
  item: FootballCandidateRecord;
  /** Whether to show the odds of a win regardless of the selected position. */
  displayWinRatio?: boolean;
  noGameOdds?: boolean;
}

/** Second line of a football candidate's row, with the player's chances of playing and next opponent. */
export const FootballSecondaryClassicStats = ({
  item,
  displayWinRatio = false,
  noGameOdds = false,
}: FootballSecondaryClassicStatsProps) => {
  const { next_game: nextGame, opposing_team: opponent } = item;
  const selectedPosition = useAppSelector(selectLineupBuilderFootballPositionSelected);
  const gameweekId = useAppSelector((state) => selectGameweekOfSelectedLineup(state)?.id ?? '');
  const opponentRank = useAppSelector((state) => selectTeamRank(state, gameweekId, opponent.TeamId, nextGame.CompSlug));
  const gameOdds = useAppSelector((state) => selectGameOdds(state, nextGame.GameId));
  const playerOdds = useAppSelector((state) => selectVx5Odds(state, nextGame.GameId));
  const hasNextGame = nextGame.GameId !== '';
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
        opposingTeamRank={opponentRank}
        gameOdds={noGameOdds ? undefined : gameOdds}
        playerOdds={playerOdds}
        positionSelected={displayWinRatio ? undefined : selectedPosition}
      />
      {hasNextGame && !opponentRank && !gameOdds && <MissingOdds />}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s, maxWidth: '100%' },
});
