import { StyleSheet, View } from 'react-native';
import { GameScore } from '@/components/games/GameScore';
import type { GameStatus } from '@/constants/games';
import { FootballPositions } from '@/constants/positions';
import { Sports } from '@/constants/sports';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayLocalizedScoreOrDash } from '@/i18n/displayValues';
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
  /** The player's position. Without it, no decisive actions are shown. */
  position?: string;
  stats?: FootballPlayerGameStatsRecord;
}

/** A football player's score in a game, with its decisive and all-around parts and the decisive actions. */
export const ScoringTile = ({
  vx5Score,
  decisiveScore,
  allAroundScore,
  position,
  stats,
  ...statusProps
}: ScoringTileProps) => {
  const translate = useTranslate();
  const t = useT();
  const localizeNumber = useLocalizeNumber();
  const partialScores = [
    { name: translate('scores.decisive'), score: displayLocalizedScoreOrDash(localizeNumber(decisiveScore, 0)) },
    { name: translate('scores.allAround'), score: displayLocalizedScoreOrDash(localizeNumber(allAroundScore, 1)) },
  ];
  return (
    <ThemedView style={styles.tile}>
      <View style={styles.row}>
        <Label size="large" colorRef="onSurfaceVariant">
          {t('scores.total')}
        </Label>
        <GameScore {...statusProps} score={vx5Score} sport={Sports.VexaloFootball} />
      </View>
      <Divider />
      {partialScores.map(({ name, score }) => (
        <View key={name} style={styles.row}>
          <Label colorRef="onSurfaceVariant">{upperFirst(name)}</Label>
          <Label colorRef="onSurfaceVariant">{score}</Label>
        </View>
      ))}
      <DecisiveActions stats={stats} position={position} />
    </ThemedView>
  );
};

type GameStats = FootballPlayerGameStatsRecord;

/** Translation key, icon and count of each decisive action. */
const DECISIVE_ACTIONS = [
  ['goal', 'Goal', ({ Goals }: GameStats) => Goals],
  ['assist', 'Assist', ({ AdjustedGoalAssist }: GameStats) => AdjustedGoalAssist],
  ['penaltyWon', 'PenaltyWon', ({ AssistPenaltyWon }: GameStats) => AssistPenaltyWon],
  ['clearanceOffLine', 'SaveOnTheLine', ({ ClearanceOffLine }: GameStats) => ClearanceOffLine],
  ['cleanSheet', 'CleanSheet', ({ CleanSheet }: GameStats) => CleanSheet],
  ['penaltySave', 'PenaltySave', ({ PenaltySaves = 0, PenaltySave = 0 }: GameStats) => PenaltySaves + PenaltySave],
  ['lastManTackle', 'SaveOnTheLine', ({ LastManTackle }: GameStats) => LastManTackle],
  ['redCard', 'RedCard', ({ RedCard }: GameStats) => RedCard],
  ['ownGoal', 'OwnGoal', ({ OwnGoals }: GameStats) => OwnGoals],
  ['penaltyConceded', 'PenaltyFault', ({ PenaltyConceded }: GameStats) => PenaltyConceded],
  ['errorLedToGoal', 'ErrorLeadToGoal', ({ ErrorLeadToGoal }: GameStats) => ErrorLeadToGoal],
] as const;
/** Actions that happen at most once, so they are shown without a number. */
const UNCOUNTED_ACTIONS: readonly string[] = ['cleanSheet', 'redCard'];

interface DecisiveActionsProps {
  stats?: GameStats;
  /** The player's position. Clean sheets are only shown for goalkeepers. */
  position?: string;
}

const DecisiveActions = ({ stats, position }: DecisiveActionsProps) => {
  const t = useT();
  if (!stats || !position) return null;
  const tags = DECISIVE_ACTIONS.flatMap(([key, icon, getCount]) => {
    const count = getCount(stats) ?? 0;
    if (count <= 0 || (key === 'cleanSheet' && position !== FootballPositions.Goalkeeper)) return [];
    const name = t(`decisiveActions.${key}`, { count });
    return { key, icon, label: UNCOUNTED_ACTIONS.includes(key) ? name : `${name} (${count})` };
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
