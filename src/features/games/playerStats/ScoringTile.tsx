import { StyleSheet, View } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import type { GameStatus } from '@/constants/games';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { upperFirst } from '@/utils/upperFirst';
import { DecisiveActions } from './DecisiveActions';

export interface ScoringTileProps {
  vx5Score?: number;
  decisiveScore?: number;
  allAroundScore?: number;
  gameStatus?: GameStatus;
  onBench?: boolean;
  outOfGameSheet?: boolean;
  /** The player's own. */
  position?: string;
  stats?: FootballPlayerGameStatsRecord;
}

/** A football player's score in a game, its two parts, and the actions that count most. */
export const ScoringTile = ({
  vx5Score,
  decisiveScore,
  allAroundScore,
  position,
  stats,
  ...game
}: ScoringTileProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const localizeNumber = useLocalizeNumber();
  const parts = [
    { name: translate('scores.decisive'), score: localizeNumber(decisiveScore, 0) },
    { name: translate('scores.allAround'), score: localizeNumber(allAroundScore, 1) },
  ];
  return (
    <ThemedView style={styles.tile}>
      <View style={styles.row}>
        <Label size="large" colorRef="onSurfaceVariant">
          {write('scores.total')}
        </Label>
        <GameScore {...game} score={vx5Score} sport={Sports.VexaloFootball} />
      </View>
      <Divider />
      {parts.map(({ name, score }) => (
        <View key={name} style={styles.row}>
          <Label colorRef="onSurfaceVariant">{upperFirst(name)}</Label>
          <Label colorRef="onSurfaceVariant">{score}</Label>
        </View>
      ))}
      <DecisiveActions stats={stats} position={position} />
    </ThemedView>
  );
};

const styles = StyleSheet.create({
  tile: { borderRadius: BORDER_RADIUS.large, gap: SPACING.m, padding: SPACING.l, width: '100%' },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
});
