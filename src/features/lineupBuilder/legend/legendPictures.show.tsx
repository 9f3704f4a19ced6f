import { useMemo, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { GameScore } from '@/components/games/GameScore';
import { MatchupIndicator } from '@/components/games/MatchupIndicator';
import { WinOdds } from '@/components/games/OddsCircularProgress';
import { OppScore } from '@/components/games/OppScore';
import { PlayerOdd } from '@/components/games/PlayerOdd';
import { AAAvgScore } from '@/components/players/AAAvgScore';
import { Cost } from '@/components/players/Cost';
import { DsAvgScore } from '@/components/players/DsAvgScore';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { LineupProjection } from '@/components/players/LineupProjection';
import { PickScore } from '@/components/players/PickScore';
import { PickScoreRadarChart } from '@/components/players/PickScoreRadarChart';
import { ProjectedScore } from '@/components/players/ProjectedScore';
import { ProjectionReliabilityIcon } from '@/components/players/ProjectionReliabilityIcon';
import { Ratio } from '@/components/players/Ratio';
import { RealTime } from '@/components/players/RealTime';
import { ScoreDifference } from '@/components/players/ScoreDifference';
import { GameStatus } from '@/constants/games';
import {
  LineupBuilderBasketballTabs,
  LineupBuilderProjectionReliability,
  LineupBuilderTabs,
} from '@/constants/lineupBuilder';
import { AvailabilityStatuses } from '@/constants/playerStatuses';
import { UppercaseScarcities } from '@/constants/scarcities';
import { Sports } from '@/constants/sports';
import {
  LineupSelectionPlayer,
  type LineupSelectionPlayerProps,
} from '@/features/lineupBuilder/players/LineupSelectionPlayer';
import { MatchupWinRatio } from '@/features/lineupBuilder/players/MatchupWinRatio';
import { ProjectedGame } from '@/features/lineupBuilder/players/ProjectedGame';
import { ProjectedTime } from '@/features/lineupBuilder/players/ProjectedTime';
import { Range } from '@/features/lineupBuilder/players/Range';
import { HeaderLegend } from '@/features/lineupBuilder/selection/HeaderLegend';
import { LineupSelectionItem, type Candidate } from '@/features/lineupBuilder/selection/LineupSelectionItem';
import { NumberOfGames, StandardDeviation } from '@/features/lineupBuilder/selection/MainStats';
import { useLocale } from '@/hooks/useLocale';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { BasketballCandidateRecord, FootballCandidateRecord } from '@/records/lineupBuilder';
import {
  lineupBuilderSportUpdated,
  setLineupBuilderBasketballSelectedTab,
  setSelectedTab,
  updateLineupBuilderPreferences,
} from '@/store/lineupBuilder/lineupBuilderSlice';
import { fetchTeamsStats, filterPlayers } from '@/store/lineupBuilder/operationTypes';
import { createStore } from '@/store/store';
import { setLocale } from '@/store/user/userSlice';
import { WIDTH_WITH_PADDING, BORDER_RADIUS, SPACING } from '@/theme/sizes';

// Must be declared before the pictures below, which use these styles as soon as the module loads.
const styles = StyleSheet.create({
  picture: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  sortingBar: {
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    height: 40,
    paddingLeft: SPACING.m,
    width: '100%',
  },
  column: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    height: '100%',
    padding: SPACING.m,
    width: '100%',
  },
  // Scaled up so that the player's three lines of text align with the labels next to them.
  player: { height: 62, marginRight: 36, transform: 'scale(1.2)', transformOrigin: 'left' },
  texts: { flex: 1, height: 74, justifyContent: 'space-between' },
  text: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, height: 24 },
  pointer: { width: SPACING.m },
  parts: { transform: 'scale(1.3)' },
  letters: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 12 },
  odds: { alignItems: 'center' },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.m },
});

const { high, low, medium } = LineupBuilderProjectionReliability;

const footballCandidate: FootballCandidateRecord = {
  card: {
    TokenId: '0x1',
    Scarcity: UppercaseScarcities.Limited,
    Season: 2026,
    Position: 'Midfielder',
    Power: '1.05',
  },
  player: { PlayerId: 'p00031', MatchName: 'M. Dervane', Avatar: '/img/players/p00031.png' },
  player_team: { TeamId: 'lyon', PictureUrl: '/img/teams/olympique-lyonnais-lyon.png' },
  opposing_team: { TeamId: 'paris', PictureUrl: '/img/teams/olympique-marseille-marseille.png' },
  next_game: {
    GameId: 'g1',
    GameTime: '2026-12-12T20:00Z',
    Status: GameStatus.scheduled,
    HomeTeamId: 'lyon',
    CompSlug: 'ligue-1',
  },
  positions_adjusted: [{ Position: 'centreAttMid' }],
  lineup_position: 'Midfielder',
  cost: 54,
  s15Avg: 54,
  last_5: 58,
  last_15: 52,
  last_15_played: 12,
  s5Apps: 5,
  s15Apps: 12,
  matchup_score: 11,
  opp_score_adjusted: 46,
  pick_score_group: 'A',
  pick_stats: { pick_pct: 24 },
  division_stats: { rate: 8 },
  projected_lineup: {
    guesses: 12,
    reliabilityLevel: high,
    pickPctAdjusted: 0.85,
    missPctAdjusted: 0.15,
    outPctAdjusted: 0,
  },
  availability_status: AvailabilityStatuses.Available,
};

const buildScoreAverages = (average: number, actualGames: number) => ({
  average,
  actualGames,
  gamesPlayed: actualGames,
  gamesStarted: actualGames - 2,
  median: average - 3,
  decisiveScoreAverage: 42,
  allAroundAverage: 14,
});
const scoreAverages = {
  l5: buildScoreAverages(58, 5),
  l15: buildScoreAverages(52, 12),
  l40: buildScoreAverages(49, 35),
};
const candidatesLoadedAction = filterPlayers.fulfilled(
  {
    footballPlayers: {
      breakdown: [footballCandidate],
      vx5_scores_detailed: { p00031: { Midfielder: { all: { all: { all: scoreAverages } } } } },
    },
  },
  { arg: { competitionId: '' }, requestId: '' },
);
const goalOdds = { home: 2.5, away: 3.3 };
const oddsLoadedAction = fetchTeamsStats.fulfilled(
  {
    gameweekId: '',
    gamesStats: {
      odds: { g1: { home: 2, draw: 4, away: 4 } },
      full_odds: { g1: { home_goals2500: goalOdds, away_goals500: goalOdds, away_goals2500: goalOdds } },
      standings: { 'parisligue-1': { rank: 3 } },
    },
    timestamp: '',
  },
  { arg: {}, requestId: '' },
);

const projections = [
  ['atlanta-hawks', 41, 34],
  ['chicago-bulls', 36, 33],
  ['denver-nuggets', 28, 30],
].map(([teamSlug, score = 0, minutes = 0]) => ({
  game: { GameId: `${teamSlug}`, HomeTeamId: 'boston-celtics' },
  homeTeam: {},
  awayTeam: { PictureUrl: `/img/teams/${teamSlug}.png` },
  projection: { score: Number(score), minutes: Number(minutes) },
}));
const basketballCandidate: BasketballCandidateRecord = {
  card: { TokenId: '0x2', Scarcity: UppercaseScarcities.Limited, Season: 2026, Power: '1.05' },
  player: { PlayerId: 'p10031', MatchName: 'R. Castrol', Position: 'G-F' },
  team: { TeamId: 'boston-celtics', AlternateLogo: '/img/teams/boston-celtics.png' },
  playerStatus: AvailabilityStatuses.Available,
  projections,
  average: { AverageNoDnp: 35, GamesPlayed: 31 },
  nbGames: 3,
  bestProjection: 41,
  projectionDiff: 6,
  projectionRatio: 1.17,
  downside: 33,
  upside: 49,
  floor: 25,
  ceiling: 57,
  detailedStats: { stdDev: 8 },
  bestMinutes: 34,
  minutesDiff: 3,
  bestGame: projections[0],
};

type StoreAction = Parameters<ReturnType<typeof createStore>['dispatch']>[0];

/** Renders its children with a separate store, which only receives the locale and the given actions. */
const SeparateStoreProvider = ({ actions, children }: { actions: readonly StoreAction[]; children: ReactNode }) => {
  const locale = useLocale();
  const store = useMemo(() => {
    const separateStore = createStore();
    for (const action of [setLocale(locale), ...actions]) separateStore.dispatch(action);
    return separateStore;
  }, [actions, locale]);
  return <Provider store={store}>{children}</Provider>;
};

interface PictureProps {
  /** File name. If it ends with "_language" or "_theme", the picture is saved once per language or theme. */
  name: string;
  width: number;
  height: number;
  children: ReactNode;
}
const Picture = ({ name, width, height, children }: PictureProps) => (
  <View testID={`legend ${name}`} style={[styles.picture, { height, width }]}>
    {children}
  </View>
);
const renderFullWidthPicture = (name: string, ratio: number, children: ReactElement) => (
  <Picture key={name} name={name} width={WIDTH_WITH_PADDING} height={WIDTH_WITH_PADDING / ratio}>
    {children}
  </Picture>
);

const getFootballSetupActions = (tab: LineupBuilderTabs) => [
  oddsLoadedAction,
  candidatesLoadedAction,
  setSelectedTab(tab),
  updateLineupBuilderPreferences({ alwaysShowCost: true, hidePlayerPicture: tab !== LineupBuilderTabs.Classic }),
];
const getBasketballSetupActions = (tab: LineupBuilderBasketballTabs) => [
  lineupBuilderSportUpdated({ sport: Sports.VexaloBasketball }),
  setLineupBuilderBasketballSelectedTab(tab),
];
const renderPlayerRow = (name: string, ratio: number, actions: readonly StoreAction[], candidate: Candidate) =>
  renderFullWidthPicture(
    name,
    ratio,
    <SeparateStoreProvider actions={actions}>
      <LineupSelectionItem item={candidate} />
    </SeparateStoreProvider>,
  );
const renderSortingBar = (name: string, tab: LineupBuilderTabs) =>
  renderFullWidthPicture(
    name,
    8.575,
    <SeparateStoreProvider actions={getFootballSetupActions(tab)}>
      <ThemedView style={styles.sortingBar}>
        <HeaderLegend />
      </ThemedView>
    </SeparateStoreProvider>,
  );

/** The player column, with a label next to each line. */
const LabeledPlayerColumn = ({ player }: { player: LineupSelectionPlayerProps }) => {
  const t = useT();
  return (
    <ThemedView style={styles.column}>
      <View style={styles.player}>
        <LineupSelectionPlayer {...player} />
      </View>
      <View style={styles.texts}>
        {(['name', 'team', 'card'] as const).map((line) => (
          <View key={line} style={styles.text}>
            <Divider colorRef="primary" style={styles.pointer} />
            <Label size="small" colorRef="onSurfaceVariant">
              {t(`app.playerColumn.${line}`)}
            </Label>
          </View>
        ))}
      </View>
    </ThemedView>
  );
};
const playerProps: LineupSelectionPlayerProps = {
  name: 'M. Dervane',
  availabilityStatus: { status: AvailabilityStatuses.Available },
  clubPictureUrl: '/img/teams/olympique-lyonnais-lyon.png',
  playerAvatarUrl: '/img/players/p00031.png',
  mainPosition: 'Midfielder',
  secondaryPosition: 'centreAttMid',
  power: '1.05',
  scarcity: 'limited',
  season: 2026,
};

const StartingHistory = () => {
  const translate = useTranslate();
  return (
    <View style={styles.line}>
      <Label colorRef="onSurfaceVariant">{translate('lineupBuilder.selection.l15')}</Label>
      <Icon name="Jersey" width={16} colorRef="onSurfaceVariant" />
      <Label colorRef="onSurfaceVariant">83%</Label>
    </View>
  );
};

/** A lineup projection with the letters A to C, which the legend's descriptions refer to. */
const LabeledProjection = () => (
  <View style={styles.parts}>
    <LineupProjection projectedLineup={footballCandidate.projected_lineup} />
    <View style={styles.letters}>
      {['A', 'B', 'C'].map((letter) => (
        <Label key={letter} size="small" colorRef="primary">
          {letter}
        </Label>
      ))}
    </View>
  </View>
);

const WinProbability = () => {
  const t = useT();
  return (
    <View style={styles.odds}>
      <Label size="small" colorRef="onSurfaceVariant">
        {t('lineupBuilder.selection.win')}
      </Label>
      <WinOdds probability={50} />
    </View>
  );
};

const renderSmallPicture = (name: string, width: number, height: number, ...children: readonly ReactElement[]) => (
  <Picture key={name} name={name} width={width} height={height}>
    <View style={styles.line}>{children}</View>
  </Picture>
);
const reliabilityLevels = { low, medium, high };
const renderLabeledPercentage = (label: string, value: number) => (
  <Label key={label} colorRef="onSurfaceVariant">
    {`${label} `}
    <Label colorRef="qualityScaleVeryGoodOnSurfaceContainer">{`${value}%`}</Label>
  </Label>
);
const radarValues = { form: 1, scoringHistory: 1, odds: 0, matchup: -1, lineupProjection: 1 };

/** The pictures in the lineup builder's legend. `npm run legend` saves each one under its name. */
export default {
  'football rows': (
    <>
      {renderFullWidthPicture('footballLegendPlayer_language', 2.15, <LabeledPlayerColumn player={playerProps} />)}
      {renderSortingBar('sortingBarClassic_language', LineupBuilderTabs.Classic)}
      {renderSortingBar('sortingBarAdvanced_language', LineupBuilderTabs.Advanced)}
      {renderSortingBar('sortingBarForm_language', LineupBuilderTabs.Form)}
      {renderPlayerRow(
        'footballPlayerTileClassic_theme',
        2.807,
        getFootballSetupActions(LineupBuilderTabs.Classic),
        footballCandidate,
      )}
      {renderPlayerRow(
        'footballPlayerTileAdvanced_language',
        3.57,
        getFootballSetupActions(LineupBuilderTabs.Advanced),
        footballCandidate,
      )}
      {renderPlayerRow(
        'footballPlayerTileForm_language',
        3.57,
        getFootballSetupActions(LineupBuilderTabs.Form),
        footballCandidate,
      )}
    </>
  ),
  'football stats': (
    <>
      {renderSmallPicture('cost', 32, 32, <Cost key="cost" cost={54} />)}
      {renderSmallPicture(
        'l5',
        24,
        30,
        <FootballScoreAverage key="l5" displayPercentage={false} score={58} gamesNumber={5} gamesPlayed={4} />,
      )}
      {renderSmallPicture('pickScore', 40, 40, <PickScore key="A" pickScore="A" />)}
      {renderSmallPicture(
        'pickScoreRadar_language',
        230,
        150,
        <PickScoreRadarChart key="A" pickScore="A" detailed={radarValues} />,
      )}
      {renderSmallPicture('projectedLineups', 126, 76, <LabeledProjection key="parts" />)}
      {renderSmallPicture(
        'projectedLineups2',
        88,
        24,
        ...Object.entries(reliabilityLevels).map(([level, value]) => (
          <ProjectionReliabilityIcon key={level} projectedReliability={value} width={20} colorRef="onSurfaceVariant" />
        )),
      )}
      {renderSmallPicture(
        'projectedLineups3',
        88,
        24,
        ...(['Jersey', 'Bench', 'Out'] as const).map((icon) => (
          <Icon key={icon} name={icon} width={20} colorRef="onSurfaceVariant" />
        )),
      )}
      {renderSmallPicture(
        'matchup',
        88,
        18,
        <MatchupWinRatio
          key="paris"
          hasNextGame
          isNextGameHome
          opposingTeamPictureUrl="/img/teams/olympique-marseille-marseille.png"
          opposingTeamRank={3}
        />,
      )}
      {renderSmallPicture('odds_language', 44, 48, <WinProbability key="50" />)}
      {renderSmallPicture(
        'oddsAdvanced',
        212,
        48,
        <PlayerOdd key="cs" odd="cs" probability={40} />,
        <PlayerOdd key="gs" odd="gs" probability={30} />,
        <PlayerOdd key="ga" odd="ga" probability={20} />,
      )}
      {renderSmallPicture('matchupIndicator', 24, 24, <MatchupIndicator small key="11" score={11} />)}
      {renderSmallPicture(
        'pickAndDiv',
        148,
        16,
        renderLabeledPercentage('% Pick', 24),
        renderLabeledPercentage('% Div', 8),
      )}
      {renderSmallPicture('opponentScore', 24, 24, <OppScore small key="46" score={46} />)}
      {renderSmallPicture('l40', 24, 24, <FootballScoreAverage key="49" displayStaterPercentage={false} score={49} />)}
      {renderSmallPicture('decisiveScore', 35, 24, <DsAvgScore key="42" score={42} />)}
      {renderSmallPicture('allAroundScoreAverage', 25, 24, <AAAvgScore key="14" score={14} />)}
      {renderSmallPicture('median', 35, 24, <GameScore small key="49" score={49} />)}
      {renderSmallPicture('startingHistory', 128, 20, <StartingHistory key="83" />)}
    </>
  ),
  'basketball rows': (
    <>
      {renderFullWidthPicture(
        'basketballLegendPlayer',
        2.75,
        <SeparateStoreProvider actions={getBasketballSetupActions(LineupBuilderBasketballTabs.Classic)}>
          <LabeledPlayerColumn
            player={{
              ...playerProps,
              name: 'R. Castrol',
              clubPictureUrl: basketballCandidate.team.AlternateLogo,
              playerAvatarUrl: undefined,
              mainPosition: 'G-F',
              secondaryPosition: undefined,
            }}
          />
        </SeparateStoreProvider>,
      )}
      {renderPlayerRow(
        'basketballPlayerTileClassic',
        2.45,
        getBasketballSetupActions(LineupBuilderBasketballTabs.Classic),
        basketballCandidate,
      )}
      {renderPlayerRow(
        'basketballPlayerTileMinutes',
        2.25,
        getBasketballSetupActions(LineupBuilderBasketballTabs.Minutes),
        basketballCandidate,
      )}
      {renderPlayerRow(
        'basketballPlayerTileVolatility',
        2.45,
        getBasketballSetupActions(LineupBuilderBasketballTabs.Vol),
        basketballCandidate,
      )}
      {renderPlayerRow(
        'basketballPlayerTileGames',
        2.45,
        getBasketballSetupActions(LineupBuilderBasketballTabs.Games),
        basketballCandidate,
      )}
    </>
  ),
  'basketball stats': (
    <>
      {renderSmallPicture('l10', 32, 32, <Cost key="35" cost={35} />)}
      {renderSmallPicture(
        'bestProjection',
        112,
        28,
        ...[41, 28, 16].map((score) => <ProjectedScore key={score} score={score} sport={Sports.VexaloBasketball} />),
      )}
      {renderSmallPicture(
        'diff',
        120,
        30,
        ...[6, 0, -4].map((difference) => <ScoreDifference key={difference} difference={difference} />),
      )}
      {renderSmallPicture('ratio', 120, 30, <Ratio key="ratio" ratio={1.17} />)}
      {renderSmallPicture(
        'minutesAverage',
        96,
        32,
        ...[34, 22].map((minutes) => <RealTime key={minutes} minutes={minutes} />),
      )}
      {renderSmallPicture('minutesProjection', 32, 32, <ProjectedTime key="34" minutes={34} />)}
      {renderSmallPicture('floorCeil', 96, 16, <Range key="range" lowerBound={33} upperBound={49} />)}
      {renderSmallPicture('volatilityProjection', 96, 20, <StandardDeviation key="8" value={8} />)}
      {renderSmallPicture(
        'gameProjection',
        115,
        60,
        ...projections.map((projection) => (
          <ProjectedGame
            vertical
            key={projection.game.GameId}
            projection={projection}
            playerTeam={basketballCandidate.team}
            sport={Sports.VexaloBasketball}
          />
        )),
      )}
      {renderSmallPicture('gamesNumber', 96, 24, <NumberOfGames key="3" games={3} />)}
    </>
  ),
};
