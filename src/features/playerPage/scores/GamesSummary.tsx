import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AAAvgScore } from '@/components/players/AAAvgScore';
import { BaseballScoreAverage } from '@/components/players/BaseballScoreAverage';
import { BasketballScoreAverage } from '@/components/players/BasketballScoreAverage';
import { DsAvgScore } from '@/components/players/DsAvgScore';
import { FootballScoreAverage } from '@/components/players/FootballScoreAverage';
import { ScoreColumns } from '@/components/scores/ScoreColumns';
import { Sports } from '@/constants/sports';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { getInGameStatuses } from '@/i18n/playerPageOptions';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { PlayerDetailedStatsRecord } from '@/records/playerPage';
import { selectPlayerStatsSport, selectVX5ScoreDetailedStats } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import type { IconName } from '@/theme/icons/iconNames';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { averageOrUndefined } from '@/utils/playerAverages';

interface GamesSummaryProps {
  detailedStats: PlayerDetailedStatsRecord;
}

interface InGameStatusProps {
  icon: IconName;
  name: string;
  /** -1 stands for an unknown number and is shown as 0. */
  numberOfGames?: number;
}

export const InGameStatus = ({ icon, name, numberOfGames = 0 }: InGameStatusProps) => {
  const count = Math.max(0, numberOfGames);
  return (
    <View accessible role="img" aria-label={`${name}: ${count}`} style={styles.status}>
      <Icon name={icon} width={SMALL_ICON_WIDTH} colorRef="onSurfaceVariant" />
      <Label colorRef="onSurfaceVariant">{count}</Label>
    </View>
  );
};

/**
 * An icon for each status (started, came on, stayed on the bench, not in the squad), with the player's number of games.
 */
export const InGameStatusIcons = ({ detailedStats }: GamesSummaryProps) => {
  const { games_played = 0, games_started = 0, games_on_bench, not_on_game_sheets } = detailedStats;
  const gameCounts = [games_started, games_played - games_started, games_on_bench, not_on_game_sheets];
  return (
    <View style={styles.statuses}>
      {getInGameStatuses().map(({ value, icon, name }, i) => (
        <InGameStatus key={value} icon={icon} name={name} numberOfGames={gameCounts[i]} />
      ))}
    </View>
  );
};

const GamesSummaryCard = ({ detailedStats, children }: GamesSummaryProps & { children: ReactNode }) => {
  const t = useT();
  return (
    <ThemedView style={styles.card}>
      <Title size="small">{t('playerPage.averageScore')}</Title>
      {children}
      <InGameStatusIcons detailedStats={detailedStats} />
    </ThemedView>
  );
};

export const FootballGamesSummary = ({ routeId }: { routeId: string }) => {
  const detailedStats = useAppSelector((state) => selectVX5ScoreDetailedStats(state, routeId));
  if (!detailedStats?.stats) return null;
  const { stats, average_no_dnp, games_played, decisive_average, all_around_average } = detailedStats;
  return (
    <GamesSummaryCard detailedStats={detailedStats}>
      <ScoreColumns
        left={<DsAvgScore score={averageOrUndefined(decisive_average)} />}
        leftCaption="scores.decisive2"
        right={<AAAvgScore score={averageOrUndefined(all_around_average)} />}
        rightCaption="scores.allAround2"
      >
        <FootballScoreAverage score={average_no_dnp} gamesPlayed={games_played} gamesNumber={stats.length} />
      </ScoreColumns>
    </GamesSummaryCard>
  );
};

export const BaseballGamesSummary = ({ detailedStats }: GamesSummaryProps) => {
  const translate = useTranslate();
  const { stats, average_no_dnp, games_played = 0 } = detailedStats;
  const playedPercentage = stats?.length ? (100 * games_played) / stats.length : 0;
  return (
    <GamesSummaryCard detailedStats={detailedStats}>
      <View style={styles.average}>
        <BaseballScoreAverage score={average_no_dnp} />
        <Label size="small" colorRef="onSurfaceVariant">
          {stats
            ? `${playedPercentage.toFixed(0)}% ${translate('games.gamesPlayed', { count: 2 })}`
            : translate('games.noGamesPlayed')}
        </Label>
      </View>
    </GamesSummaryCard>
  );
};

export const BasketballGamesSummary = ({ detailedStats }: GamesSummaryProps) => (
  <GamesSummaryCard detailedStats={detailedStats}>
    <BasketballScoreAverage score={detailedStats.average_no_dnp} minutesPlayed={detailedStats.minutes_per_game} />
  </GamesSummaryCard>
);

/** The player's average score and appearances in the displayed games. */
export const GamesSummary = ({ routeId }: { routeId: string }) => {
  const detailedStats = useAppSelector((state) => selectVX5ScoreDetailedStats(state, routeId));
  const sport = useAppSelector((state) => selectPlayerStatsSport(state, routeId));
  if (!detailedStats) return null;
  if (sport === Sports.VexaloBaseball) return <BaseballGamesSummary detailedStats={detailedStats} />;
  if (sport === Sports.VexaloBasketball) return <BasketballGamesSummary detailedStats={detailedStats} />;
  return <FootballGamesSummary routeId={routeId} />;
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', borderRadius: BORDER_RADIUS.large, gap: SPACING.m, padding: SPACING.m },
  statuses: { alignSelf: 'stretch', flexDirection: 'row', marginHorizontal: 40 },
  status: { alignItems: 'center', flex: 1, flexDirection: 'row', gap: SPACING.s, justifyContent: 'center' },
  average: { alignItems: 'center', gap: SPACING.xs },
});
