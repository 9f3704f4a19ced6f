import { StyleSheet, View } from 'react-native';
import { FootballPositions } from '@/constants/positions';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectVX5ScoreDetailedStats, selectVX5ScoresPosition } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

/** What the answer leaves out didn't happen. */
type Counts = Record<string, number | undefined>;

// Each sport's record is told by what only it holds.
export const isFootballDecisiveActions = (actions: Counts) => actions.last_man_tackles !== undefined;
export const isBasketballDecisiveActions = (actions: Counts) => actions.threePts !== undefined;

/** The icon, the key of its text, and the counts that stand beside it. */
const GOOD = [
  ['Goal', 'goal', 'goals'],
  ['Assist', 'assist', 'assists'],
  ['PenaltyWon', 'penaltyWon', 'penalties_won'],
  ['SaveOnTheLine', 'clearanceOffLine', 'last_man_tackles', 'clearances_off_line'],
] as const;
const GOOD_FOR_GOALKEEPERS = [
  ['CleanSheet', 'cleanSheet', 'clean_sheets'],
  ['PenaltySave', 'penaltySave', 'penalty_saves'],
] as const;
const BAD = [
  ['RedCard', 'redCard', 'red_cards'],
  ['OwnGoal', 'ownGoal', 'own_goals'],
  ['ErrorLeadToGoal', 'errorLedToGoal', 'errors_led_to_goal'],
  ['PenaltyFault', 'penaltyConceded', 'penalties_conceded'],
] as const;
type Action = (typeof GOOD | typeof GOOD_FOR_GOALKEEPERS | typeof BAD)[number];

interface DecisiveActionWithIconProps {
  icon: Action[0];
  name: Action[1];
  count: number;
}

export const DecisiveActionWithIcon = ({ icon, name, count }: DecisiveActionWithIconProps) => {
  const translate = useTranslate();
  const label = `${translate(`decisiveActions.${name}`, { count: 2 })}: ${count}`;
  return (
    <View accessible role="img" aria-label={upperFirst(label)} style={styles.action}>
      <Icon name={icon} width={SMALL_ICON_WIDTH} />
      <Label size="large" colorRef="onSurfaceVariant">
        {count}
      </Label>
    </View>
  );
};

interface FootballDecisiveActionsProps {
  decisiveActions: Counts;
  /** That the scores are worked out for. */
  position: string | null;
}

export const FootballDecisiveActions = ({ decisiveActions, position }: FootballDecisiveActionsProps) => {
  const row = (actions: readonly Action[]) => (
    <View style={styles.actions}>
      {actions.map(([icon, name, ...counts]) => (
        <DecisiveActionWithIcon
          key={icon}
          icon={icon}
          name={name}
          count={counts.reduce((sum, count) => sum + (decisiveActions[count] ?? 0), 0)}
        />
      ))}
    </View>
  );
  return (
    <>
      {row(position === FootballPositions.Goalkeeper ? [...GOOD, ...GOOD_FOR_GOALKEEPERS] : GOOD)}
      {row(BAD)}
    </>
  );
};

const AVERAGES = [
  ['points', 'rebounds', 'assists', 'blocks'],
  ['steals', 'turnovers', 'threePts', 'fantasyPointsPerMinutes'],
] as const;

interface DecisiveActionCountProps {
  dataIndex: (typeof AVERAGES)[number][number];
  decisiveActions: Counts;
}

export const DecisiveActionCount = ({ dataIndex, decisiveActions }: DecisiveActionCountProps) => {
  const translate = useTranslate();
  const localizeNumber = useLocalizeNumber();
  return (
    <View style={styles.average}>
      <Label size="small" colorRef="onSurfaceVariant">
        {translate(`decisiveActions.basketballShort.${dataIndex}`).toUpperCase()}
      </Label>
      <Label>{localizeNumber(decisiveActions[dataIndex] ?? 0, 1)}</Label>
    </View>
  );
};

export const BasketballDecisiveActions = ({ decisiveActions }: { decisiveActions: Counts }) => (
  <View style={styles.averages}>
    {AVERAGES.map((row) => (
      <View key={row[0]} style={styles.averagesRow}>
        {row.map((dataIndex) => (
          <DecisiveActionCount key={dataIndex} dataIndex={dataIndex} decisiveActions={decisiveActions} />
        ))}
      </View>
    ))}
  </View>
);

/** What a player did in the games shown that counts most. */
export const VX5DecisiveActions = ({ routeId }: { routeId: string }) => {
  const write = useWrite();
  const scores = useAppSelector((state) => selectVX5ScoreDetailedStats(state, routeId));
  const position = useAppSelector((state) => selectVX5ScoresPosition(state, routeId));
  const actions: Counts = (scores?.stats && scores.decisive_actions) || {};
  if (isFootballDecisiveActions(actions)) {
    return (
      <ThemedView style={styles.card}>
        <Title size="small">{write('decisiveActions.decisiveActions', { count: 2 })}</Title>
        <FootballDecisiveActions decisiveActions={actions} position={position} />
      </ThemedView>
    );
  }
  return isBasketballDecisiveActions(actions) ? (
    <ThemedView style={styles.card}>
      <BasketballDecisiveActions decisiveActions={actions} />
    </ThemedView>
  ) : null;
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', borderRadius: BORDER_RADIUS.large, padding: SPACING.m },
  actions: { flexDirection: 'row', gap: SPACING.m, marginTop: SPACING.m },
  action: { alignItems: 'center', flexDirection: 'row', gap: SPACING.s },
  averages: { gap: SPACING.m, paddingHorizontal: SPACING.xl, paddingVertical: SPACING.xxs, width: '100%' },
  averagesRow: { flexDirection: 'row' },
  average: { alignItems: 'center', flex: 1 },
});
