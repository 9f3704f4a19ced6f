import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { TotalScoreCircle } from '@/components/players/TotalScoreCircle';
import { PlayerInGameStatus } from '@/components/scores/PlayerInGameStatus';
import { NOT_STARTED_GAME_STATUSES } from '@/constants/games';
import { BaseballPositionsShort } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { useGamesAutoRefresh } from '@/hooks/useGamesAutoRefresh';
import { useGoBack } from '@/hooks/useGoBack';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useLineupsAutoRefresh } from '@/hooks/useStandingsAutoRefresh';
import { Body } from '@/kit/text/Body';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { ScreenProps } from '@/navigation/routeParameters';
import type { BaseballStatsRecord } from '@/records/baseballGames';
import type { AmericanPlayerLineupRecord, StatsGameFields } from '@/records/games';
import {
  selectBaseballPlayerGameStats,
  selectBaseballPlayersStatsByGameByIds,
  selectBaseballPlayerStatsByGameById,
  selectGameweekOfGame,
} from '@/store/games/selectors';
import { selectGameweekCenterSelectedGameWeekId } from '@/store/gameweeks/gameweekCenterSelectors';
import { selectLiveBaseballGameResultById } from '@/store/liveGames/baseballSelectors';
import { useAppSelector, type RootState } from '@/store/store';
import { selectVexaloSlug } from '@/store/user/selectors';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { AmericanGameResult } from './AmericanGameResult';
import { AmericanPlayerStatsModal } from './AmericanPlayerStatsModal';
import { BaseballDetailedStats } from './DetailedStats';
import { BaseballGameweekGames } from './GameweekGames';
import { LineupsContainer } from './LineupsContainer';
import { getFormattedBasketballStat } from './scoringLines';

/** Stats of baseball players, one player at a time. */
export const BaseballPlayersStatsModal = ({ route }: ScreenProps<'BaseballPlayersStats'>) => {
  const { playersIds, initialPlayerId, showAllGames = false } = route.params;
  const goBack = useGoBack();
  // Read without subscribing, because only the selected player's stats have to update.
  const players = selectBaseballPlayersStatsByGameByIds(useStore<RootState>().getState(), playersIds);
  return (
    <AmericanPlayerStatsModal closeModal={() => goBack()} players={players} initialPlayerId={initialPlayerId}>
      {(id) => <BaseballPlayersStatsContainer statsByGameId={id} showAllGames={showAllGames} />}
    </AmericanPlayerStatsModal>
  );
};

const PITCHER_POSITIONS: readonly (string | undefined)[] = [BaseballPositionsShort.SP, BaseballPositionsShort.RP];

interface BaseballPlayersStatsContainerProps {
  statsByGameId: string;
  /** Whether the user can choose between all of the player's games in the gameweek. */
  showAllGames: boolean;
}
const BaseballPlayersStatsContainer = ({ statsByGameId, showAllGames }: BaseballPlayersStatsContainerProps) => {
  const playerRecord = useAppSelector((state) => selectBaseballPlayerStatsByGameById(state, statsByGameId));
  const [selectedGameId, setSelectedGameId] = useState('');
  const allGames = useAppSelector((state) => selectBaseballPlayerGameStats(state, statsByGameId));
  const games = showAllGames ? allGames : [];
  const stats = games.find(({ GameId }) => GameId === selectedGameId) ?? games[0] ?? playerRecord?.stats ?? {};
  const result = useAppSelector((state) => selectLiveBaseballGameResultById(state, stats.GameId ?? ''));
  useGamesAutoRefresh(
    (games.length ? games : [stats]).map(({ GameId = '' }) => GameId),
    Sports.VexaloBaseball,
  );
  const lineups = useLineupsWithStandings(playerRecord?.manager_details?.lineups ?? [], stats.GameId);
  if (!playerRecord) return null;
  const { player } = playerRecord;
  const isPlayerBatting = !PITCHER_POSITIONS.includes(player.Position);
  // Old games have no `game` record. Without a status, a game counts as started.
  const status = result?.status ?? stats.game?.Status;
  const hasStarted = !status || !NOT_STARTED_GAME_STATUSES.includes(status);
  return (
    <>
      {games.length > 0 && (
        <BaseballGameweekGames
          games={games}
          playerTeamId={player.TeamId}
          selectedGameId={stats.GameId}
          setSelectedGameId={setSelectedGameId}
        />
      )}
      {hasStarted && <BaseballGamePlayerScores playerStats={stats} isPlayerBatting={isPlayerBatting} />}
      {result && <AmericanGameResult result={result} sport={Sports.VexaloBaseball} />}
      <BaseballDetailedStats playerStats={stats} isPlayerBatting={isPlayerBatting} />
      <LineupsContainer lineups={lineups} score={hasStarted ? stats.Score : undefined} />
    </>
  );
};

/** Returns the given lineups, with their current rank and score if they belong to the selected gameweek. */
const useLineupsWithStandings = (lineups: readonly AmericanPlayerLineupRecord[], gameId = '') => {
  const gameweek = useAppSelector((state) => selectGameweekOfGame(state, Sports.VexaloBaseball, gameId));
  const isSelected = useAppSelector(selectGameweekCenterSelectedGameWeekId) === gameweek?.id;
  useLineupsAutoRefresh(useAppSelector(selectVexaloSlug) ?? '', lineups.length ? gameweek : undefined);
  const lineupsById = useAppSelector((state) => state.baseballLineupsResults.entities);
  return lineups.map((playerLineup) => {
    const { rank, score } = (isSelected && lineupsById[playerLineup.lineup.lineupId]?.lineup) || playerLineup.lineup;
    return { ...playerLineup, lineup: { ...playerLineup.lineup, rank, score } };
  });
};

/** Stats that the table can show. In a `LabeledStat`, `isNegative` marks a stat that counts against the player. */
type StatField = Exclude<keyof BaseballStatsRecord, keyof StatsGameFields>;
type LabeledStat = readonly [label: string, field: StatField, isNegative?: boolean];
const BATTING_STATS: readonly (readonly LabeledStat[])[] = [
  [
    ['R', 'Run'],
    ['RBI', 'Rbi'],
    ['1B', 'Single'],
    ['2B', 'Double'],
    ['3B', 'Triple'],
    ['HR', 'HomeRun'],
  ],
  [
    ['BB', 'Walk'],
    ['K', 'BattingStrikeout', true],
    ['SB', 'StolenBase'],
    ['CS', 'CaughtStealing', true],
    ['HBP', 'Hbp'],
  ],
];
const PITCHING: readonly (readonly LabeledStat[])[] = [
  [
    ['IP', 'InningsPitched'],
    ['K', 'Strikeout'],
    ['H', 'HitAllowed', true],
    ['ER', 'EarnedRun', true],
    ['BB', 'WalkAllowed', true],
  ],
  [
    ['W', 'Win'],
    ['RA', 'ReliefAppearance'],
    ['S', 'Save'],
    ['H', 'Hold'],
    ['HBP', 'HbpIssued', true],
  ],
];

interface BaseballGamePlayerScoresProps {
  playerStats: BaseballStatsRecord;
  isPlayerBatting: boolean;
}
const BaseballGamePlayerScores = ({ playerStats, isPlayerBatting }: BaseballGamePlayerScoresProps) => (
  <ThemedView style={styles.scores}>
    <View style={styles.score}>
      <TotalScoreCircle length={52} score={playerStats.Score} sport={Sports.VexaloBaseball} />
      <PlayerInGameStatus playerStats={playerStats} />
    </View>
    <Divider height="auto" style={styles.upright} />
    <View style={styles.lines}>
      {(isPlayerBatting ? BATTING_STATS : PITCHING).map((cells, rowIndex) => (
        <Fragment key={rowIndex}>
          {rowIndex > 0 && <Divider />}
          <View style={styles.line}>
            {cells.map(([label, field, isNegative = false]) => (
              <BaseballStat key={label} label={label} value={playerStats[field]} isNegativeValue={isNegative} />
            ))}
          </View>
        </Fragment>
      ))}
    </View>
  </ThemedView>
);

interface BaseballStatProps {
  label: string;
  value?: number | boolean | string;
  isNegativeValue: boolean;
}
const BaseballStat = ({ label, value, isNegativeValue }: BaseballStatProps) => {
  const localizeNumber = useLocalizeNumber();
  const numericValue = getFormattedBasketballStat(value);
  return (
    <View style={styles.cell}>
      <Body size="small" colorRef="onSurfaceVariant">
        {label}
      </Body>
      <Label
        size="large"
        colorRef={isNegativeValue && numericValue > 0 ? 'qualityScaleVeryBadOnSurfaceContainer' : 'onSurface'}
      >
        {value === undefined ? '-' : localizeNumber(numericValue, 0)}
      </Label>
    </View>
  );
};

const styles = StyleSheet.create({
  scores: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.large,
    flexDirection: 'row',
    gap: SPACING.m,
    padding: SPACING.m,
  },
  score: { alignItems: 'center', gap: SPACING.s },
  upright: { alignSelf: 'stretch' },
  lines: { flex: 1, gap: SPACING.s },
  line: { flexDirection: 'row', justifyContent: 'space-evenly' },
  cell: { alignItems: 'center', flex: 1 },
});
