import { StyleSheet, View } from 'react-native';
import { FootballPositions } from '@/constants/positions';
import { useLocalizeNumber } from '@/hooks/useLocalizeNumber';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { Icon } from '@/kit/icons/Icon';
import { Label } from '@/kit/text/Label';
import { Title } from '@/kit/text/Title';
import { ThemedView } from '@/kit/themed/ThemedView';
import { selectVX5ScoreDetailedStats, selectVX5ScoresPosition } from '@/store/playerPage/selectors';
import { useAppSelector } from '@/store/store';
import { SMALL_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { upperFirst } from '@/utils/upperFirst';

/** Totals of a football player's actions, or averages of a basketball player's stats. Missing fields count as 0. */
type ActionStats = Record<string, number | undefined>;

// Football and basketball actions are each recognized by a field that other sports don't have.
export const isFootballDecisiveActions = (actions: ActionStats) => actions.last_man_tackles !== undefined;
export const isBasketballDecisiveActions = (actions: ActionStats) => actions.threePts !== undefined;

/** Icon and translation key of each action, followed by the fields whose counts are added up. */
const POSITIVE_ACTIONS = [
  ['Goal', 'goal', 'goals'],
  ['Assist', 'assist', 'assists'],
  ['PenaltyWon', 'penaltyWon', 'penalties_won'],
  ['SaveOnTheLine', 'clearanceOffLine', 'last_man_tackles', 'clearances_off_line'],
] as const;
const GOALKEEPER_ACTIONS = [
  ['CleanSheet', 'cleanSheet', 'clean_sheets'],
  ['PenaltySave', 'penaltySave', 'penalty_saves'],
] as const;
const NEGATIVE_ACTIONS = [
  ['RedCard', 'redCard', 'red_cards'],
  ['OwnGoal', 'ownGoal', 'own_goals'],
  ['ErrorLeadToGoal', 'errorLedToGoal', 'errors_led_to_goal'],
  ['PenaltyFault', 'penaltyConceded', 'penalties_conceded'],
] as const;
type DecisiveAction = (typeof POSITIVE_ACTIONS | typeof GOALKEEPER_ACTIONS | typeof NEGATIVE_ACTIONS)[number];

interface DecisiveActionWithIconProps {
  icon: DecisiveAction[0];
  name: DecisiveAction[1];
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
  decisiveActions: ActionStats;
  /** The position that the scores are calculated for. */
  position: string | null;
}

export const FootballDecisiveActions = ({ decisiveActions, position }: FootballDecisiveActionsProps) => {
  const renderRow = (actions: readonly DecisiveAction[]) => (
    <View style={styles.actions}>
      {actions.map(([icon, name, ...fields]) => (
        <DecisiveActionWithIcon
          key={icon}
          icon={icon}
          name={name}
          count={fields.reduce((sum, field) => sum + (decisiveActions[field] ?? 0), 0)}
        />
      ))}
    </View>
  );
  return (
    <>
      {renderRow(
        position === FootballPositions.Goalkeeper ? [...POSITIVE_ACTIONS, ...GOALKEEPER_ACTIONS] : POSITIVE_ACTIONS,
      )}
      {renderRow(NEGATIVE_ACTIONS)}
    </>
  );
};

const BASKETBALL_STAT_ROWS = [
  ['points', 'rebounds', 'assists', 'blocks'],
  ['steals', 'turnovers', 'threePts', 'fantasyPointsPerMinutes'],
] as const;

interface DecisiveActionCountProps {
  dataIndex: (typeof BASKETBALL_STAT_ROWS)[number][number];
  decisiveActions: ActionStats;
}

/** One of a basketball player's averages, such as points or rebounds. */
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

export const BasketballDecisiveActions = ({ decisiveActions }: { decisiveActions: ActionStats }) => (
  <View style={styles.averages}>
    {BASKETBALL_STAT_ROWS.map((row) => (
      <View key={row[0]} style={styles.averagesRow}>
        {row.map((dataIndex) => (
          <DecisiveActionCount key={dataIndex} dataIndex={dataIndex} decisiveActions={decisiveActions} />
        ))}
      </View>
    ))}
  </View>
);

/** A football player's decisive actions in the displayed games, or a basketball player's averages. */
export const VX5DecisiveActions = ({ routeId }: { routeId: string }) => {
  const t = useT();
  const detailedStats = useAppSelector((state) => selectVX5ScoreDetailedStats(state, routeId));
  const position = useAppSelector((state) => selectVX5ScoresPosition(state, routeId));
  const actions: ActionStats = (detailedStats?.stats && detailedStats.decisive_actions) || {};
  if (isFootballDecisiveActions(actions)) {
    return (
      <ThemedView style={styles.card}>
        <Title size="small">{t('decisiveActions.decisiveActions', { count: 2 })}</Title>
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
