import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import { MatchupIndicator } from '@/components/games/MatchupIndicator';
import { CleanSheetOdds } from '@/components/games/OddsCircularProgress';
import { OppScore } from '@/components/games/OppScore';
import { PlayerOdd } from '@/components/games/PlayerOdd';
import { AAAvgScore } from '@/components/players/AAAvgScore';
import { DsAvgScore } from '@/components/players/DsAvgScore';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { ProjectionReliabilityIcon } from '@/components/players/ProjectionReliabilityIcon';
import { RealTime } from '@/components/players/RealTime';
import { StatCell } from '@/components/players/StatCell';
import { StatChip } from '@/components/players/StatChip';
import { TimeDifference } from '@/components/players/TimeDifference';
import { TotalScoreCircle } from '@/components/players/TotalScoreCircle';
import { LineupBuilderBasketballTabs, LineupBuilderTabs } from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { BasketballClassicStats } from '@/features/lineupBuilder/players/BasketballClassicStats';
import { FootballClassicStats } from '@/features/lineupBuilder/players/FootballClassicStats';
import { MissingOdds } from '@/features/lineupBuilder/players/MissingOdds';
import { ProjectedGame } from '@/features/lineupBuilder/players/ProjectedGame';
import { ProjectedTime } from '@/features/lineupBuilder/players/ProjectedTime';
import { Range } from '@/features/lineupBuilder/players/Range';
import { useT } from '@/hooks/useT';
import { displayPercentOrDashes } from '@/i18n/displayValues';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { ThemedView } from '@/kit/themed/ThemedView';
import type {
  BaseballCandidateRecord,
  BasketballCandidateRecord,
  FootballCandidateRecord,
} from '@/records/lineupBuilder';
import { selectPlayerVx5Odd, selectPlayerVx5Score } from '@/store/lineupBuilder/candidateScores';
import { selectAreAveragesPowerAdjusted } from '@/store/lineupBuilder/selectedLineup';
import {
  selectHidePlayerPicture,
  selectLineupBuilderBasketballSelectedTab,
  selectLineupBuilderSelectedSecondaryTab,
  selectLineupBuilderSelectedTab,
  selectPowerAdjustedEnabled,
} from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { SMALL_ICON_WIDTH, BORDER_RADIUS } from '@/theme/sizes';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';
import { isFootballCandidate, isBasketballCandidate } from '@/utils/lineupCosts';
import { roundHalfAwayFromZero } from '@/utils/numbers';
import { getDecisiveEvent } from '@/utils/odds';
import { averageOrUndefined } from '@/utils/playerAverages';
import type { ColumnTitleKey } from './HeaderLegend';

export type AnyCandidateRecord = FootballCandidateRecord | BasketballCandidateRecord | BaseballCandidateRecord;

/** Row of stats. Its columns match the titles in `HeaderLegend`. */
const StatsRow = ({ children }: { children: ReactNode }) => <View style={rowStyles.statsContainer}>{children}</View>;

const useGetColumnTitle = () => {
  const t = useT();
  return (title: ColumnTitleKey, number = 0) => t(`lineupBuilder.selection.legendTitle.${title}`, { number });
};

export const NumberOfGames = ({ games }: { games: number }) => (
  <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.box}>
    <Label colorRef="onSurfaceVariant">{games}</Label>
  </ThemedView>
);

// Football

/** Shows how likely the player is to start, as predicted by the community. */
const ProjectedPlayingStatus = ({ item: { projected_lineup } }: { item: FootballCandidateRecord }) => {
  const { guesses, reliabilityLevel, pickPctAdjusted } = projected_lineup;
  const hasGuesses = guesses > 0;
  return (
    <View style={styles.status}>
      <View style={styles.icons}>
        <Icon name={hasGuesses ? 'Jersey' : 'Help'} width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />
        <ProjectionReliabilityIcon
          projectedReliability={reliabilityLevel}
          width={SMALL_ICON_WIDTH}
          colorRef="onSurfaceVariant"
        />
      </View>
      <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.share}>
        <Label size="small" colorRef="onSurfaceVariant">
          {hasGuesses ? displayPercentOrDashes(String(roundHalfAwayFromZero(100 * pickPctAdjusted))) : '-'}
        </Label>
      </ThemedView>
    </View>
  );
};

interface DecisiveActionsOddsProps {
  playerOdd?: number;
  secondaryPosition?: string;
  hasGame: boolean;
}

/** Odds of the event that counts most for the player's position, such as a clean sheet. */
const DecisiveActionsOdds = ({ playerOdd, secondaryPosition, hasGame }: DecisiveActionsOddsProps) => {
  const decisiveEvent = getDecisiveEvent(secondaryPosition);
  const odds = decisiveEvent ? (
    <PlayerOdd odd={decisiveEvent} probability={playerOdd} />
  ) : (
    <CleanSheetOdds probability={-1} />
  );
  return playerOdd || !hasGame ? odds : <MissingOdds none={odds} />;
};

const FootballAdvancedStats = ({ item }: { item: FootballCandidateRecord }) => {
  const getTitle = useGetColumnTitle();
  const { next_game: game, positions_adjusted } = item;
  const position = positions_adjusted?.[0]?.Position;
  const odds = useAppSelector((state) => selectPlayerVx5Odd(state, game.GameId, position, isCandidateAtHome(item)));
  return (
    <StatsRow>
      <StatCell title={getTitle('proj')}>
        <ProjectedPlayingStatus item={item} />
      </StatCell>
      <StatCell title={getTitle('oppScore')}>
        <OppScore small score={item.opp_score_adjusted} />
      </StatCell>
      <StatCell title={getTitle('matchupInd')}>
        <MatchupIndicator small score={item.matchup_score} dataIsDefined={!!game.GameId} />
      </StatCell>
      <StatCell title={getTitle('odds')}>
        <DecisiveActionsOdds playerOdd={odds} secondaryPosition={position} hasGame={!!game.GameId} />
      </StatCell>
    </StatsRow>
  );
};

const FootballFormStats = ({ item }: { item: FootballCandidateRecord }) => {
  const getTitle = useGetColumnTitle();
  const period = useAppSelector(selectLineupBuilderSelectedSecondaryTab);
  const isPowerAdjusted = useAppSelector(selectAreAveragesPowerAdjusted);
  const form = useAppSelector((state) => selectPlayerVx5Score(state, item));
  const power = isPowerAdjusted ? Number(item.card.Power ?? 1) : 1;
  // Multiplies an average by the card's power if that preference is enabled. Returns `undefined` if the average is
  // unknown, or if the player hasn't played in the last 15 games.
  const applyPower = (value?: number) => {
    const average = item.last_15_played === 0 ? undefined : averageOrUndefined(value);
    return average === undefined ? undefined : average * power;
  };
  return (
    <StatsRow>
      <StatCell title={getTitle(period)}>
        <FootballScoreAverage displayStaterPercentage={false} score={applyPower(form.average)} />
      </StatCell>
      <StatCell title={getTitle('dsAvg')}>
        <DsAvgScore score={applyPower(form.decisiveScoreAverage)} />
      </StatCell>
      <StatCell title={getTitle('aaAvg')}>
        <AAAvgScore score={applyPower(form.allAroundAverage)} />
      </StatCell>
      <StatCell title={getTitle('median')}>
        <GameScore small score={applyPower(form.median)} />
      </StatCell>
    </StatsRow>
  );
};

// Basketball

export const StandardDeviation = ({ value }: { value?: number }) => (
  <StatChip
    width={32}
    text={value === undefined ? '-' : `±${roundHalfAwayFromZero(value)}`}
    backgroundColorRef="surfaceDim"
    colorRef="onSurfaceVariant"
  />
);

const BasketballVolatilityStats = ({ item }: { item: BasketballCandidateRecord }) => {
  const getTitle = useGetColumnTitle();
  const power = useAppSelector(selectPowerAdjustedEnabled) ? Number(item.card.Power ?? 1) : 1;
  const applyPower = (value?: number) => (value === undefined ? undefined : value * power);
  return (
    <StatsRow>
      <StatCell large title={`${getTitle('dwn')} - ${getTitle('up')}`}>
        <Range lowerBound={applyPower(item.downside)} upperBound={applyPower(item.upside)} />
      </StatCell>
      <StatCell large title={`${getTitle('flr')} - ${getTitle('ceil')}`}>
        <Range lowerBound={applyPower(item.floor)} upperBound={applyPower(item.ceiling)} />
      </StatCell>
      <StatCell large title={getTitle('vol')}>
        <StandardDeviation value={item.detailedStats?.stdDev} />
      </StatCell>
    </StatsRow>
  );
};

const BasketballGamesStats = ({ item }: { item: BasketballCandidateRecord }) => {
  const getTitle = useGetColumnTitle();
  const isPictureHidden = useAppSelector(selectHidePlayerPicture);
  const renderProjectedGame = (index: number) => (
    <ProjectedGame
      vertical
      small={isPictureHidden} // rows without pictures are lower
      projection={item.projections?.[index]}
      playerTeam={item.team}
      cardPower={item.card.Power}
      sport={Sports.VexaloBasketball}
    />
  );
  return (
    <StatsRow>
      <StatCell title={getTitle('gmProj', 1)}>{renderProjectedGame(0)}</StatCell>
      <StatCell title={getTitle('gmProj', 2)}>{renderProjectedGame(1)}</StatCell>
      <StatCell title={getTitle('gmProj', 3)}>{renderProjectedGame(2)}</StatCell>
      <StatCell title={getTitle('nbGms')}>
        <NumberOfGames games={item.projections?.length ?? 0} />
      </StatCell>
    </StatsRow>
  );
};

const BasketballMinutesStats = ({ item }: { item: BasketballCandidateRecord }) => {
  const getTitle = useGetColumnTitle();
  return (
    <StatsRow>
      <StatCell title={getTitle('l10')}>
        <RealTime minutes={item.average.GamesPlayed} />
      </StatCell>
      <StatCell title={getTitle('bestProj')}>
        <ProjectedTime minutes={item.bestMinutes ?? 0} />
      </StatCell>
      <StatCell title={getTitle('diff')}>
        <TimeDifference timeDifference={item.minutesDiff ?? 0} />
      </StatCell>
    </StatsRow>
  );
};

// Baseball

const BaseballClassicStats = ({ item }: { item: BaseballCandidateRecord }) => {
  const getTitle = useGetColumnTitle();
  // Uses basketball's color scale, because the score is the total of several games.
  const scoreProps = { score: item.totalProjected, power: item.card.Power, sport: Sports.VexaloBasketball };
  return (
    <StatsRow>
      <StatCell title={getTitle('l15')}>
        <TotalScoreCircle length={30} sport={Sports.VexaloBaseball} score={item.average.AverageNoDnp} />
      </StatCell>
      <StatCell title={getTitle('proj')}>
        <ProjectedScore large {...scoreProps} />
      </StatCell>
      <StatCell title={getTitle('nbGms')}>
        <NumberOfGames games={item.projections?.length ?? 0} />
      </StatCell>
    </StatsRow>
  );
};

const FOOTBALL_STATS_BY_TAB = {
  [LineupBuilderTabs.Classic]: FootballClassicStats,
  [LineupBuilderTabs.Advanced]: FootballAdvancedStats,
  [LineupBuilderTabs.Form]: FootballFormStats,
};
const BASKETBALL_STATS_BY_TAB = {
  [LineupBuilderBasketballTabs.Classic]: BasketballClassicStats,
  [LineupBuilderBasketballTabs.Vol]: BasketballVolatilityStats,
  [LineupBuilderBasketballTabs.Games]: BasketballGamesStats,
  [LineupBuilderBasketballTabs.Minutes]: BasketballMinutesStats,
};

/** A candidate's stats for the selected tab. */
export const MainStats = ({ item }: { item: AnyCandidateRecord }) => {
  const Football = FOOTBALL_STATS_BY_TAB[useAppSelector(selectLineupBuilderSelectedTab)];
  const Basketball = BASKETBALL_STATS_BY_TAB[useAppSelector(selectLineupBuilderBasketballSelectedTab)];
  if (isBasketballCandidate(item)) return <Basketball item={item} />;
  return isFootballCandidate(item) ? <Football item={item} /> : <BaseballClassicStats item={item} />;
};

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS['extra-small'],
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
  status: { alignItems: 'center' },
  icons: { flexDirection: 'row' },
  share: { alignItems: 'center', borderRadius: BORDER_RADIUS['extra-small'], width: 34 },
});
