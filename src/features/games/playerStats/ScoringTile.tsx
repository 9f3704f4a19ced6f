import { StyleSheet, View } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import type { GameStatus } from '@/constants/games';
import { FootballPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import { Label } from '@/kit/text/Label';
import { Divider } from '@/kit/themed/Divider';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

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

type Sheet = FootballPlayerGameStatsRecord;

/** The key of its text, its icon, and how often it happened. */
const ACTIONS = [
  ['goal', 'Goal', ({ Goals }: Sheet) => Goals],
  ['assist', 'Assist', ({ AdjustedGoalAssist }: Sheet) => AdjustedGoalAssist],
  ['penaltyWon', 'PenaltyWon', ({ AssistPenaltyWon }: Sheet) => AssistPenaltyWon],
  ['clearanceOffLine', 'SaveOnTheLine', ({ ClearanceOffLine }: Sheet) => ClearanceOffLine],
  ['cleanSheet', 'CleanSheet', ({ CleanSheet }: Sheet) => CleanSheet],
  ['penaltySave', 'PenaltySave', ({ PenaltySaves = 0, PenaltySave = 0 }: Sheet) => PenaltySaves + PenaltySave],
  ['lastManTackle', 'SaveOnTheLine', ({ LastManTackle }: Sheet) => LastManTackle],
  ['redCard', 'RedCard', ({ RedCard }: Sheet) => RedCard],
  ['ownGoal', 'OwnGoal', ({ OwnGoals }: Sheet) => OwnGoals],
  ['penaltyConceded', 'PenaltyFault', ({ PenaltyConceded }: Sheet) => PenaltyConceded],
  ['errorLedToGoal', 'ErrorLeadToGoal', ({ ErrorLeadToGoal }: Sheet) => ErrorLeadToGoal],
] as const;
/** They happen once at most. */
const UNCOUNTED: readonly string[] = ['cleanSheet', 'redCard'];

interface DecisiveActionsProps {
  stats?: Sheet;
  /** Only goalkeepers are praised for a clean sheet. */
  position?: string;
}

/** In words, what a football player did in a game that counts most. */
const DecisiveActions = ({ stats, position }: DecisiveActionsProps) => {
  const write = useWrite();
  if (!stats || !position) return null;
  const tags = ACTIONS.flatMap(([key, icon, countIn]) => {
    const count = countIn(stats) ?? 0;
    if (count <= 0 || (key === 'cleanSheet' && position !== FootballPositions.Goalkeeper)) return [];
    const name = write(`decisiveActions.${key}`, { count });
    return { key, icon, label: UNCOUNTED.includes(key) ? name : `${name} (${count})` };
  });
  return tags.length ? (
    <View style={styles.tags}>
      {tags.map(({ key, icon, label }) => (
        <DefaultTag key={key} neutral={key !== 'goal'} icon={icon} label={label} />
      ))}
    </View>
  ) : null;
};

const styles = StyleSheet.create({
  tile: { borderRadius: BORDER_RADIUS.large, gap: SPACING.m, padding: SPACING.l, width: '100%' },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.xxs, justifyContent: 'center' },
});
