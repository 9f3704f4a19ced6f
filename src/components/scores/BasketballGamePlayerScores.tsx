import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { SPACING } from '@/theme/sizes';
import { PlayerInGameStatus } from './PlayerInGameStatus';

type StatKey =
  | 'points'
  | 'totalRebounds'
  | 'assists'
  | 'blocks'
  | 'steals'
  | 'turnovers'
  | 'threePtMade'
  | 'threePtAtt'
  | 'fouls';
interface BasketballScoresProps {
  playerStats: Partial<Record<StatKey | 'score', number>>;
}

export const BasketballStat = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.stat}>
    <Label size="small" colorRef="onSurfaceVariant">
      {label.toUpperCase()}
    </Label>
    <Label>{value}</Label>
  </View>
);

/** Stats with a label and one or more counts each. Several counts are separated by a slash, as in "3P 4/9". */
type Stats = readonly (readonly [label: string, ...counts: StatKey[]])[];
const FIRST_LINE_STATS: Stats = [
  ['PTS', 'points'],
  ['R', 'totalRebounds'],
  ['A', 'assists'],
  ['B', 'blocks'],
];
const SECOND_LINE_STATS: Stats = [
  ['S', 'steals'],
  ['TO', 'turnovers'],
  ['3P', 'threePtMade', 'threePtAtt'],
  ['F', 'fouls'],
];

const StatsLine = ({ stats, playerStats }: BasketballScoresProps & { stats: Stats }) => {
  const localizeNumber = useLocalizeNumber();
  return (
    <View style={styles.line}>
      {stats.map(([label, ...statKeys], index) => (
        <Fragment key={label}>
          {index > 0 && <Divider height={SPACING.l} />}
          <BasketballStat
            label={label}
            value={statKeys.map((statKey) => localizeNumber(playerStats[statKey] ?? 0, 0)).join('/')}
          />
        </Fragment>
      ))}
    </View>
  );
};
export const BasketballStatsFirstLine = (props: BasketballScoresProps) => (
  <StatsLine {...props} stats={FIRST_LINE_STATS} />
);
export const BasketballStatsSecondLine = (props: BasketballScoresProps) => (
  <StatsLine {...props} stats={SECOND_LINE_STATS} />
);

/** A basketball player's score in a game and the stats behind it. */
export const BasketballGamePlayerScores = ({ playerStats }: BasketballScoresProps) => (
  <View style={styles.row}>
    <View style={styles.score}>
      <GameScore score={playerStats.score} sport={Sports.VexaloBasketball} />
      <PlayerInGameStatus playerStats={playerStats} />
    </View>
    <View style={styles.lines}>
      <BasketballStatsFirstLine playerStats={playerStats} />
      <BasketballStatsSecondLine playerStats={playerStats} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', width: '100%' },
  score: { alignItems: 'center', gap: SPACING.xs },
  lines: { gap: SPACING.xs },
  line: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, justifyContent: 'flex-end' },
  stat: { alignItems: 'center', minWidth: 26 },
});
