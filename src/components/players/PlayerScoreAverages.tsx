import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { SPACING } from '@/theme/sizes';
import { BaseballScoreAverage } from './BaseballScoreAverage';
import { BasketballScoreAverage } from './BasketballScoreAverage';
import { FootballScoreAverage } from './FootballScoreAverage';

/**
 * A player's three average scores, shortest period first. The field names don't match the periods: in football and
 * baseball, the averages cover 5, 15 and 40 games, in basketball 10 games, 40 games and the season. An average of -1 is
 * shown as a dash.
 */
export interface ScoreAveragesRecord {
  average5?: number;
  average20?: number;
  average40?: number;
  /** Games played in football, minutes per game in basketball. */
  gamesPlayedLast5?: number;
  gamesPlayedLast20?: number;
  gamesPlayedLast40?: number;
}

export interface PlayerScoreAveragesProps {
  averages: ScoreAveragesRecord;
  sport?: Sports;
  // Percentages of games played, only for football.
  gamesPlayed5Pct?: number;
  gamesPlayed15Pct?: number;
  gamesPlayed40Pct?: number;
  /** Whether to show the percentage of games played below its bar, in football. */
  displayPercentage?: boolean;
  /** Whether to show the third average. */
  include40?: boolean;
}

/** The number of games that each average covers. */
const GAMES_PER_AVERAGE: Partial<Record<Sports, [number, number, number | 'season']>> = {
  [Sports.VexaloFootball]: [5, 15, 40],
  [Sports.VexaloBasketball]: [10, 40, 'season'],
  [Sports.VexaloBaseball]: [5, 15, 40],
};

/** A player's recent average scores, in the visual style of their sport. */
export const PlayerScoreAverages = ({
  averages,
  sport = Sports.VexaloFootball,
  gamesPlayed5Pct,
  gamesPlayed15Pct,
  gamesPlayed40Pct,
  displayPercentage,
  include40 = true,
}: PlayerScoreAveragesProps) => {
  const translate = useTranslate();
  const columns = [
    { score: averages.average5, played: averages.gamesPlayedLast5, share: gamesPlayed5Pct },
    { score: averages.average20, played: averages.gamesPlayedLast20, share: gamesPlayed15Pct },
    { score: averages.average40, played: averages.gamesPlayedLast40, share: gamesPlayed40Pct },
  ];
  return (
    <View style={styles.row}>
      {GAMES_PER_AVERAGE[sport]?.slice(0, include40 ? 3 : 2).map((period, index) => {
        const { score, played, share } = columns[index]!;
        const label = period === 'season' ? translate('scores.season') : translate('scores.LX', { x: period });
        if (sport === Sports.VexaloBasketball) {
          return <BasketballScoreAverage key={period} label={label} score={score} minutesPlayed={played} />;
        }
        if (sport === Sports.VexaloBaseball) return <BaseballScoreAverage key={period} label={label} score={score} />;
        return (
          <FootballScoreAverage
            key={period}
            label={label}
            score={score}
            gamesNumber={Number(period)}
            gamesPlayed={played}
            gamesPlayedPct={share}
            displayPercentage={displayPercentage}
          />
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', flexDirection: 'row', gap: SPACING.m, justifyContent: 'center' },
});
