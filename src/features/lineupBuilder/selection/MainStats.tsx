import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import { MatchupIndicator } from '@/components/games/MatchupIndicator';
import { CleanSheetOdds } from '@/components/games/OddsCircularProgress';
import { OppScore } from '@/components/games/OppScore';
import { PlayerOdd } from '@/components/games/PlayerOdd';
import { AAAvgScore } from '@/components/players/AAAvgScore';
import { DsAvgScore } from '@/components/players/DsAvgScore';
import { FigureChip } from '@/components/players/FigureChip';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { lineupSelectionItemStyles as rowStyles } from '@/components/players/lineupSelectionItemStyles';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { ProjectionReliabilityIcon } from '@/components/players/ProjectionReliabilityIcon';
import { RealTime } from '@/components/players/RealTime';
import { StatsColumn } from '@/components/players/StatsColumn';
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
import { useWrite } from '@/hooks/useWrite';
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
import { selectLineupBuilderPowerAdjusted } from '@/store/lineupBuilder/selectedLineup';
import {
  selectLineupBuilderBasketballSelectedTab,
  selectLineupBuilderSelectedSecondaryTab,
  selectLineupBuilderSelectedTab,
  selectPowerAdjustedEnabled,
} from '@/store/lineupBuilder/selectors';
import { useAppSelector } from '@/store/store';
import { SMALL_ICON_WIDTH, BORDER_RADIUS } from '@/theme/sizes';
import { isCandidateAtHome } from '@/utils/isCandidateAtHome';
import { isFootballCandidate, isBasketballCandidate } from '@/utils/lineupCosts';
import { roundAway } from '@/utils/numbers';
import { getDecisiveEvent } from '@/utils/odds';
import { knownAverage } from '@/utils/playerAverages';
import type { ColumnTitle } from './HeaderLegend';

export type AnyCandidate = FootballCandidateRecord | BasketballCandidateRecord | BaseballCandidateRecord;

/** As `HeaderLegend` names them. */
const Columns = ({ children }: { children: ReactNode }) => <View style={rowStyles.statsContainer}>{children}</View>;

const useColumnTitle = () => {
  const write = useWrite();
  return (title: ColumnTitle, number = 0) => write(`lineupBuilder.selection.legendTitle.${title}`, { number });
};

export const NumberOfGames = ({ games }: { games: number }) => (
  <ThemedView backgroundColorRef="surfaceContainerHigh" style={styles.box}>
    <Label colorRef="onSurfaceVariant">{games}</Label>
  </ThemedView>
);

// Football

/** Whether the community expects him to start. */
const ProjectedPlayingStatus = ({ item: { projected_lineup } }: { item: FootballCandidateRecord }) => {
  const { guesses, reliabilityLevel, pickPctAdjusted } = projected_lineup;
  const isKnown = guesses > 0;
  return (
    <View style={styles.status}>
      <View style={styles.icons}>
        <Icon name={isKnown ? 'Jersey' : 'Help'} width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />
        <ProjectionReliabilityIcon
          projectedReliability={reliabilityLevel}
          width={SMALL_ICON_WIDTH}
          colorRef="onSurfaceVariant"
        />
      </View>
      <ThemedView backgroundColorRef="surfaceContainerLow" style={styles.share}>
        <Label size="small" colorRef="onSurfaceVariant">
          {isKnown ? displayPercentOrDashes(String(roundAway(100 * pickPctAdjusted))) : '-'}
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

/** How likely is what counts for his place on the field. */
const DecisiveActionsOdds = ({ playerOdd, secondaryPosition, hasGame }: DecisiveActionsOddsProps) => {
  const event = getDecisiveEvent(secondaryPosition);
  const odds = event ? <PlayerOdd odd={event} probability={playerOdd} /> : <CleanSheetOdds probability={-1} />;
  return playerOdd || !hasGame ? odds : <MissingOdds none={odds} />;
};

const FootballAdvancedStats = ({ item }: { item: FootballCandidateRecord }) => {
  const title = useColumnTitle();
  const { next_game: game, positions_adjusted } = item;
  const position = positions_adjusted?.[0]?.Position;
  const odds = useAppSelector((state) => selectPlayerVx5Odd(state, game.GameId, position, isCandidateAtHome(item)));
  return (
    <Columns>
      <StatsColumn title={title('proj')}>
        <ProjectedPlayingStatus item={item} />
      </StatsColumn>
      <StatsColumn title={title('oppScore')}>
        <OppScore small score={item.opp_score_adjusted} />
      </StatsColumn>
      <StatsColumn title={title('matchupInd')}>
        <MatchupIndicator small score={item.matchup_score} dataIsDefined={!!game.GameId} />
      </StatsColumn>
      <StatsColumn title={title('odds')}>
        <DecisiveActionsOdds playerOdd={odds} secondaryPosition={position} hasGame={!!game.GameId} />
      </StatsColumn>
    </Columns>
  );
};

const FootballFormStats = ({ item }: { item: FootballCandidateRecord }) => {
  const title = useColumnTitle();
  const window = useAppSelector(selectLineupBuilderSelectedSecondaryTab);
  const isPowerAdjusted = useAppSelector(selectLineupBuilderPowerAdjusted);
  const form = useAppSelector((state) => selectPlayerVx5Score(state, item));
  const power = isPowerAdjusted ? Number(item.card.Power ?? 1) : 1;
  // Whoever has not played has no form.
  const figure = (value?: number) => {
    const known = item.last_15_played === 0 ? undefined : knownAverage(value);
    return known === undefined ? undefined : known * power;
  };
  return (
    <Columns>
      <StatsColumn title={title(window)}>
        <FootballScoreAverage displayStaterPercentage={false} score={figure(form.average)} />
      </StatsColumn>
      <StatsColumn title={title('dsAvg')}>
        <DsAvgScore score={figure(form.decisiveScoreAverage)} />
      </StatsColumn>
      <StatsColumn title={title('aaAvg')}>
        <AAAvgScore score={figure(form.allAroundAverage)} />
      </StatsColumn>
      <StatsColumn title={title('median')}>
        <GameScore small score={figure(form.median)} />
      </StatsColumn>
    </Columns>
  );
};

// Basketball

export const StandardDeviation = ({ value }: { value?: number }) => (
  <FigureChip
    width={32}
    text={value === undefined ? '-' : `±${roundAway(value)}`}
    backgroundColorRef="surfaceDim"
    colorRef="onSurfaceVariant"
  />
);

const BasketballVolatilityStats = ({ item }: { item: BasketballCandidateRecord }) => {
  const title = useColumnTitle();
  const power = useAppSelector(selectPowerAdjustedEnabled) ? Number(item.card.Power ?? 1) : 1;
  const times = (value?: number) => (value === undefined ? undefined : value * power);
  return (
    <Columns>
      <StatsColumn large title={`${title('dwn')} - ${title('up')}`}>
        <Range value1={times(item.downside)} value2={times(item.upside)} />
      </StatsColumn>
      <StatsColumn large title={`${title('flr')} - ${title('ceil')}`}>
        <Range value1={times(item.floor)} value2={times(item.ceiling)} />
      </StatsColumn>
      <StatsColumn large title={title('vol')}>
        <StandardDeviation value={item.detailedStats?.stdDev} />
      </StatsColumn>
    </Columns>
  );
};

const BasketballGamesStats = ({ item }: { item: BasketballCandidateRecord }) => {
  const title = useColumnTitle();
  const game = (place: number) => (
    <ProjectedGame
      vertical
      projection={item.projections?.[place]}
      playerTeam={item.team}
      cardPower={item.card.Power}
      sport={Sports.VexaloBasketball}
    />
  );
  return (
    <Columns>
      <StatsColumn title={title('gmProj', 1)}>{game(0)}</StatsColumn>
      <StatsColumn title={title('gmProj', 2)}>{game(1)}</StatsColumn>
      <StatsColumn title={title('gmProj', 3)}>{game(2)}</StatsColumn>
      <StatsColumn title={title('nbGms')}>
        <NumberOfGames games={item.projections?.length ?? 0} />
      </StatsColumn>
    </Columns>
  );
};

const BasketballMinutesStats = ({ item }: { item: BasketballCandidateRecord }) => {
  const title = useColumnTitle();
  return (
    <Columns>
      <StatsColumn title={title('l10')}>
        <RealTime minutes={item.average.GamesPlayed} />
      </StatsColumn>
      <StatsColumn title={title('bestProj')}>
        <ProjectedTime minutes={item.bestMinutes ?? 0} />
      </StatsColumn>
      <StatsColumn title={title('diff')}>
        <TimeDifference timeDifference={item.minutesDiff ?? 0} />
      </StatsColumn>
    </Columns>
  );
};

// Baseball

const BaseballClassicStats = ({ item }: { item: BaseballCandidateRecord }) => {
  const title = useColumnTitle();
  // A week of games is coloured like one of basketball.
  const projected = { score: item.totalProjected, power: item.card.Power, sport: Sports.VexaloBasketball };
  return (
    <Columns>
      <StatsColumn title={title('l15')}>
        <TotalScoreCircle length={30} sport={Sports.VexaloBaseball} score={item.average.AverageNoDnp} />
      </StatsColumn>
      <StatsColumn title={title('proj')}>
        <ProjectedScore large {...projected} />
      </StatsColumn>
      <StatsColumn title={title('nbGms')}>
        <NumberOfGames games={item.projections?.length ?? 0} />
      </StatsColumn>
    </Columns>
  );
};

const FOOTBALL = {
  [LineupBuilderTabs.Classic]: FootballClassicStats,
  [LineupBuilderTabs.Advanced]: FootballAdvancedStats,
  [LineupBuilderTabs.Form]: FootballFormStats,
};
const BASKETBALL = {
  [LineupBuilderBasketballTabs.Classic]: BasketballClassicStats,
  [LineupBuilderBasketballTabs.Vol]: BasketballVolatilityStats,
  [LineupBuilderBasketballTabs.Games]: BasketballGamesStats,
  [LineupBuilderBasketballTabs.Minutes]: BasketballMinutesStats,
};

/** The figures of a candidate that the chosen tab is about. */
export const MainStats = ({ item }: { item: AnyCandidate }) => {
  const Football = FOOTBALL[useAppSelector(selectLineupBuilderSelectedTab)];
  const Basketball = BASKETBALL[useAppSelector(selectLineupBuilderBasketballSelectedTab)];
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
