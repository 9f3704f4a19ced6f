import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import { SPACING } from '@/theme/sizes';
import { BaseballScoreAverage } from './BaseballScoreAverage';
import { BasketballScoreAverage } from './BasketballScoreAverage';
import { FootballScoreAverage } from './FootballScoreAverage';

/**
 * Three averages, from the shortest time on. Their names tell nothing of their length: in football they are over 5, 15
 * and 40 games, in basketball over 10, 40 and the season. -1 for none.
 */
export interface ScoreAveragesRecord {
  average5?: number;
  average20?: number;
  average40?: number;
  /** In football the games that he played, in basketball his minutes in a game. */
  gamesPlayedLast5?: number;
  gamesPlayedLast20?: number;
  gamesPlayedLast40?: number;
}

export interface PlayerScoreAveragesProps {
  averages: ScoreAveragesRecord;
  sport?: Sports;
  // The share of games played, in per cent; football only.
  gamesPlayed5Pct?: number;
  gamesPlayed15Pct?: number;
  gamesPlayed40Pct?: number;
  /** False leaves the figure under each football bar out. */
  displayPercentage?: boolean;
  /** False leaves the third average out. */
  include40?: boolean;
}

/** How many games each average is over; the third one of basketball is over the season. */
const GAMES: Partial<Record<Sports, [number, number, number | 'season']>> = {
  [Sports.VexaloFootball]: [5, 15, 40],
  [Sports.VexaloBasketball]: [10, 40, 'season'],
  [Sports.VexaloBaseball]: [5, 15, 40],
};

/** A player's form, as each sport shows it. */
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
  const slots = [
    { score: averages.average5, played: averages.gamesPlayedLast5, share: gamesPlayed5Pct },
    { score: averages.average20, played: averages.gamesPlayedLast20, share: gamesPlayed15Pct },
    { score: averages.average40, played: averages.gamesPlayedLast40, share: gamesPlayed40Pct },
  ];
  return (
    <View style={styles.row}>
      {GAMES[sport]?.slice(0, include40 ? 3 : 2).map((games, i) => {
        const { score, played, share } = slots[i]!;
        const label = games === 'season' ? translate('scores.season') : translate('scores.LX', { x: games });
        if (sport === Sports.VexaloBasketball) {
          return <BasketballScoreAverage key={games} label={label} score={score} minutesPlayed={played} />;
        }
        if (sport === Sports.VexaloBaseball) return <BaseballScoreAverage key={games} label={label} score={score} />;
        return (
          <FootballScoreAverage
            key={games}
            label={label}
            score={score}
            gamesNumber={Number(games)}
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
