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
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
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

// The pictures are made at once, and take them.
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
  // Larger than in the list, and its three lines beside their words.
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

const footballer: FootballCandidateRecord = {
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

const form = (average: number, actualGames: number) => ({
  average,
  actualGames,
  gamesPlayed: actualGames,
  gamesStarted: actualGames - 2,
  median: average - 3,
  decisiveScoreAverage: 42,
  allAroundAverage: 14,
});
const scores = { l5: form(58, 5), l15: form(52, 12), l40: form(49, 35) };
const footballersAnswer = filterPlayers.fulfilled(
  {
    footballPlayers: {
      breakdown: [footballer],
      vx5_scores_detailed: { p00031: { Midfielder: { all: { all: { all: scores } } } } },
    },
  },
  { arg: { competitionId: '' }, requestId: '' },
);
const goals = { home: 2.5, away: 3.3 };
const oddsAnswer = fetchTeamsStats.fulfilled(
  {
    gameweekId: '',
    gamesStats: {
      odds: { g1: { home: 2, draw: 4, away: 4 } },
      full_odds: { g1: { home_goals2500: goals, away_goals500: goals, away_goals2500: goals } },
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
].map(([team, score = 0, minutes = 0]) => ({
  game: { GameId: `${team}`, HomeTeamId: 'boston-celtics' },
  homeTeam: {},
  awayTeam: { PictureUrl: `/img/teams/${team}.png` },
  projection: { score: Number(score), minutes: Number(minutes) },
}));
const basketballer: BasketballCandidateRecord = {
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

type Action = Parameters<ReturnType<typeof createStore>['dispatch']>[0];

/** The lineup builder as these actions leave it, whatever the manager has chosen in his own. */
const Scene = ({ actions, children }: { actions: readonly Action[]; children: ReactNode }) => {
  const locale = useLocale();
  const store = useMemo(() => {
    const own = createStore();
    for (const action of [setLocale(locale), ...actions]) own.dispatch(action);
    return own;
  }, [actions, locale]);
  return <Provider store={store}>{children}</Provider>;
};

interface PictureProps {
  /** Of its file. One that ends with "_language" or "_theme" is taken in each. */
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
const wide = (name: string, ratio: number, children: ReactElement) => (
  <Picture key={name} name={name} width={WIDTH_WITH_PADDING} height={WIDTH_WITH_PADDING / ratio}>
    {children}
  </Picture>
);

const football = (tab: LineupBuilderTabs) => [
  oddsAnswer,
  footballersAnswer,
  setSelectedTab(tab),
  updateLineupBuilderPreferences({ alwaysShowCost: true, hidePlayerPicture: tab !== LineupBuilderTabs.Classic }),
];
const basketball = (tab: LineupBuilderBasketballTabs) => [
  lineupBuilderSportUpdated({ sport: Sports.VexaloBasketball }),
  setLineupBuilderBasketballSelectedTab(tab),
];
const row = (name: string, ratio: number, actions: readonly Action[], item: Candidate) =>
  wide(
    name,
    ratio,
    <Scene actions={actions}>
      <LineupSelectionItem item={item} />
    </Scene>,
  );
const sortingBar = (name: string, tab: LineupBuilderTabs) =>
  wide(
    name,
    8.575,
    <Scene actions={football(tab)}>
      <ThemedView style={styles.sortingBar}>
        <HeaderLegend />
      </ThemedView>
    </Scene>,
  );

/** The player's own column, and what stands in each of its lines. */
const PlayerColumn = ({ player }: { player: LineupSelectionPlayerProps }) => {
  const write = useWrite();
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
              {write(`app.playerColumn.${line}`)}
            </Label>
          </View>
        ))}
      </View>
    </ThemedView>
  );
};
const player: LineupSelectionPlayerProps = {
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

/** The letters that the legend's words begin with, below what they are about. */
const ProjectionParts = () => (
  <View style={styles.parts}>
    <LineupProjection projectedLineup={footballer.projected_lineup} />
    <View style={styles.letters}>
      {['A', 'B', 'C'].map((letter) => (
        <Label key={letter} size="small" colorRef="primary">
          {letter}
        </Label>
      ))}
    </View>
  </View>
);

const ChanceToWin = () => {
  const write = useWrite();
  return (
    <View style={styles.odds}>
      <Label size="small" colorRef="onSurfaceVariant">
        {write('lineupBuilder.selection.win')}
      </Label>
      <WinOdds probability={50} />
    </View>
  );
};

const small = (name: string, width: number, height: number, ...children: readonly ReactElement[]) => (
  <Picture key={name} name={name} width={width} height={height}>
    <View style={styles.line}>{children}</View>
  </Picture>
);
const reliability = { low, medium, high };
const percent = (share: string, value: number) => (
  <Label key={share} colorRef="onSurfaceVariant">
    {`${share} `}
    <Label colorRef="qualityScaleVeryGoodOnSurfaceContainer">{`${value}%`}</Label>
  </Label>
);
const radar = { form: 1, scoringHistory: 1, odds: 0, matchup: -1, lineupProjection: 1 };

/** What the legend of the lineup builder shows of its rows: `npm run legend` saves each under its name. */
export default {
  'football rows': (
    <>
      {wide('footballLegendPlayer_language', 2.15, <PlayerColumn player={player} />)}
      {sortingBar('sortingBarClassic_language', LineupBuilderTabs.Classic)}
      {sortingBar('sortingBarAdvanced_language', LineupBuilderTabs.Advanced)}
      {sortingBar('sortingBarForm_language', LineupBuilderTabs.Form)}
      {row('footballPlayerTileClassic_theme', 2.807, football(LineupBuilderTabs.Classic), footballer)}
      {row('footballPlayerTileAdvanced_language', 3.57, football(LineupBuilderTabs.Advanced), footballer)}
      {row('footballPlayerTileForm_language', 3.57, football(LineupBuilderTabs.Form), footballer)}
    </>
  ),
  'football figures': (
    <>
      {small('cost', 32, 32, <Cost key="cost" cost={54} />)}
      {small(
        'l5',
        24,
        30,
        <FootballScoreAverage key="l5" displayPercentage={false} score={58} gamesNumber={5} gamesPlayed={4} />,
      )}
      {small('pickScore', 40, 40, <PickScore key="A" pickScore="A" />)}
      {small('pickScoreRadar_language', 230, 150, <PickScoreRadarChart key="A" pickScore="A" detailed={radar} />)}
      {small('projectedLineups', 126, 76, <ProjectionParts key="parts" />)}
      {small(
        'projectedLineups2',
        88,
        24,
        ...Object.entries(reliability).map(([level, value]) => (
          <ProjectionReliabilityIcon key={level} projectedReliability={value} width={20} colorRef="onSurfaceVariant" />
        )),
      )}
      {small(
        'projectedLineups3',
        88,
        24,
        ...(['Jersey', 'Bench', 'Out'] as const).map((icon) => (
          <Icon key={icon} name={icon} width={20} colorRef="onSurfaceVariant" />
        )),
      )}
      {small(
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
      {small('odds_language', 44, 48, <ChanceToWin key="50" />)}
      {small(
        'oddsAdvanced',
        212,
        48,
        <PlayerOdd key="cs" odd="cs" probability={40} />,
        <PlayerOdd key="gs" odd="gs" probability={30} />,
        <PlayerOdd key="ga" odd="ga" probability={20} />,
      )}
      {small('matchupIndicator', 24, 24, <MatchupIndicator small key="11" score={11} />)}
      {small('pickAndDiv', 148, 16, percent('% Pick', 24), percent('% Div', 8))}
      {small('opponentScore', 24, 24, <OppScore small key="46" score={46} />)}
      {small('l40', 24, 24, <FootballScoreAverage key="49" displayStaterPercentage={false} score={49} />)}
      {small('decisiveScore', 35, 24, <DsAvgScore key="42" score={42} />)}
      {small('allAroundScoreAverage', 25, 24, <AAAvgScore key="14" score={14} />)}
      {small('median', 35, 24, <GameScore small key="49" score={49} />)}
      {small('startingHistory', 128, 20, <StartingHistory key="83" />)}
    </>
  ),
  'basketball rows': (
    <>
      {wide(
        'basketballLegendPlayer',
        2.75,
        <Scene actions={basketball(LineupBuilderBasketballTabs.Classic)}>
          <PlayerColumn
            player={{
              ...player,
              name: 'R. Castrol',
              clubPictureUrl: basketballer.team.AlternateLogo,
              playerAvatarUrl: undefined,
              mainPosition: 'G-F',
              secondaryPosition: undefined,
            }}
          />
        </Scene>,
      )}
      {row('basketballPlayerTileClassic', 2.45, basketball(LineupBuilderBasketballTabs.Classic), basketballer)}
      {row('basketballPlayerTileMinutes', 2.25, basketball(LineupBuilderBasketballTabs.Minutes), basketballer)}
      {row('basketballPlayerTileVolatility', 2.45, basketball(LineupBuilderBasketballTabs.Vol), basketballer)}
      {row('basketballPlayerTileGames', 2.45, basketball(LineupBuilderBasketballTabs.Games), basketballer)}
    </>
  ),
  'basketball figures': (
    <>
      {small('l10', 32, 32, <Cost key="35" cost={35} />)}
      {small(
        'bestProjection',
        112,
        28,
        ...[41, 28, 16].map((score) => <ProjectedScore key={score} score={score} sport={Sports.VexaloBasketball} />),
      )}
      {small(
        'diff',
        120,
        30,
        ...[6, 0, -4].map((difference) => <ScoreDifference key={difference} difference={difference} />),
      )}
      {small('ratio', 120, 30, <Ratio key="ratio" ratio={1.17} />)}
      {small('minutesAverage', 96, 32, ...[34, 22].map((minutes) => <RealTime key={minutes} minutes={minutes} />))}
      {small('minutesProjection', 32, 32, <ProjectedTime key="34" minutes={34} />)}
      {small('floorCeil', 96, 16, <Range key="range" value1={33} value2={49} />)}
      {small('volatilityProjection', 96, 20, <StandardDeviation key="8" value={8} />)}
      {small(
        'gameProjection',
        115,
        60,
        ...projections.map((projection) => (
          <ProjectedGame
            vertical
            key={projection.game.GameId}
            projection={projection}
            playerTeam={basketballer.team}
            sport={Sports.VexaloBasketball}
          />
        )),
      )}
      {small('gamesNumber', 96, 24, <NumberOfGames key="3" games={3} />)}
    </>
  ),
};
