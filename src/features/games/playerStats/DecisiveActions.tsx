import { StyleSheet, View } from 'react-native';
import { FootballPositions } from '@/constants/positions';
import { useWrite } from '@/hooks/useWrite';
import { DefaultTag } from '@/kit/buttons/DefaultTag';
import type { FootballPlayerGameStatsRecord } from '@/records/games';
import { SPACING } from '@/theme/scales';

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

export interface DecisiveActionsProps {
  stats?: Sheet;
  /** Only goalkeepers are praised for a clean sheet. */
  position?: string;
}

/** In words, what a football player did in a game that counts most. */
export const DecisiveActions = ({ stats, position }: DecisiveActionsProps) => {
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
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.xxs, justifyContent: 'center' },
});
