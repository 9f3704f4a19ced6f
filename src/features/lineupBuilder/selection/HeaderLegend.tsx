import { StyleSheet, View } from 'react-native';
import { LegendLabel } from '@/components/players/LegendLabel';
import {
  LineupBuilderBaseballSortOrders as BaseballOrders,
  LineupBuilderBasketballSortOrders as BasketballOrders,
  LineupBuilderBasketballTabs as BasketballTabs,
  LineupBuilderSortOrders as Orders,
  LineupBuilderTabs as Tabs,
} from '@/constants/lineupBuilder';
import { Sports } from '@/constants/sports';
import { useTranslate } from '@/hooks/useTranslate';
import type { TextKey } from '@/i18n/translate';
import { Label } from '@/kit/text/Label';
import { sortCandidates } from '@/store/lineupBuilder/actions';
import { selectLineupBuilderSelectedCompetitionRules } from '@/store/lineupBuilder/selectedLineup';
import {
  selectCardsSortOrder,
  selectHighlighPowerAdjusted,
  selectLineupBuilderPlayersPreferences,
  selectLineupBuilderBasketballSelectedTab,
  selectLineupBuilderSelectedSecondaryTab,
  selectLineupBuilderSelectedTab,
  selectLineupBuilderSport,
  selectPowerAdjustedEnabled,
} from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { LINEUP_BUILDER_RIGHT_LEGEND_WIDTH } from '@/theme/lineupBuilderSizes';
import { upperFirst } from '@/utils/upperFirst';

/** The name of a column's title among the texts. */
export type ColumnTitle =
  Extract<TextKey, `lineupBuilder.selection.legendTitle.${string}`> extends `${string}legendTitle.${infer Name}`
    ? Name
    : never;
type Order = Orders | BasketballOrders | BaseballOrders;

interface Column {
  title: ColumnTitle;
  /** In the order in which presses go through them; none for a column that nothing is sorted by. */
  orders: readonly Order[];
  /** The second of two values in one column, which its orders also sort by. */
  secondTitle?: ColumnTitle;
  number?: number;
  /** The power of the card counts in it. */
  highlighted?: boolean;
  isLarge?: boolean;
  isUpperCase?: boolean;
}

const football = (title: ColumnTitle, down: Orders, up: Orders): Column => ({ title, orders: [down, up] });
const FOOTBALL: Record<Tabs, readonly Column[]> = {
  [Tabs.Classic]: [
    football('cost', Orders.Cost_DESC, Orders.Cost_ASC),
    football('l5', Orders.L5_DESC, Orders.L5_ASC),
    football('l15', Orders.L15_DESC, Orders.L15_ASC),
    football('pickScore', Orders.Score_DESC, Orders.Score_ASC),
  ],
  [Tabs.Advanced]: [
    football('proj', Orders.Proj_DESC, Orders.Proj_ASC),
    football('oppScore', Orders.Opp_Score_DESC, Orders.Opp_Score_ASC),
    football('matchupInd', Orders.Matchup_DESC, Orders.Matchup_ASC),
    football('odds', Orders.Odd_DESC, Orders.Odd_ASC),
  ],
  [Tabs.Form]: [
    football('l15', Orders.Form_Last_DESC, Orders.Form_Last_ASC),
    football('dsAvg', Orders.Ds_Avg_DESC, Orders.Ds_Avg_ASC),
    football('aaAvg', Orders.Av_avg_DESC, Orders.Av_Avg_ASC),
    football('median', Orders.Median_DESC, Orders.Median_ASC),
  ],
};

const basketball = (
  title: ColumnTitle,
  order:
    | 'L10'
    | 'BestProj'
    | 'Diff'
    | 'Ratio'
    | 'Vol'
    | 'NumberOfGames'
    | 'L10Minutes'
    | 'ProjectedMinutes'
    | 'MinutesDiff',
  look: Partial<Column> = {},
): Column => ({ title, orders: [BasketballOrders[`${order}Desc`], BasketballOrders[`${order}Asc`]], ...look });
const pair = (
  title: ColumnTitle,
  first: 'Down' | 'Floor',
  secondTitle: ColumnTitle,
  second: 'Up' | 'Ceiling',
): Column => ({
  title,
  secondTitle,
  highlighted: true,
  isLarge: true,
  orders: [
    BasketballOrders[`${first}Desc`],
    BasketballOrders[`${second}Desc`],
    BasketballOrders[`${first}Asc`],
    BasketballOrders[`${second}Asc`],
  ],
});
const highlighted = true;
const BASKETBALL: Record<BasketballTabs, readonly Column[]> = {
  [BasketballTabs.Classic]: [
    basketball('l10', 'L10'),
    basketball('bestProj', 'BestProj', { highlighted }),
    basketball('diff', 'Diff'),
    basketball('ratio', 'Ratio'),
  ],
  [BasketballTabs.Vol]: [
    pair('dwn', 'Down', 'up', 'Up'),
    pair('flr', 'Floor', 'ceil', 'Ceiling'),
    basketball('vol', 'Vol', { isLarge: true }),
  ],
  [BasketballTabs.Games]: [
    ...[1, 2, 3].map((number): Column => ({ title: 'gmProj', number, orders: [], highlighted })),
    basketball('nbGms', 'NumberOfGames'),
  ],
  [BasketballTabs.Minutes]: [
    basketball('l10', 'L10Minutes'),
    basketball('bestProj', 'ProjectedMinutes'),
    basketball('diff', 'MinutesDiff'),
  ],
};
const BASEBALL: readonly Column[] = [
  { title: 'l15', orders: [BaseballOrders.L15Desc, BaseballOrders.L15Asc] },
  { title: 'proj', orders: [BaseballOrders.BestProjDesc, BaseballOrders.BestProjAsc], highlighted, isUpperCase: true },
  { title: 'nbGms', orders: [BaseballOrders.NumberOfGamesDesc, BaseballOrders.NumberOfGamesAsc] },
];

/** A press sorts by the column, and the next ones go through its other orders. */
const SortTitle = ({ column, leftAligned = false }: { column: Column; leftAligned?: boolean }) => {
  const { title, secondTitle, number = 0, orders, isLarge, isUpperCase } = column;
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const order = useAppSelector(selectCardsSortOrder);
  const isPowerAdjusted = useAppSelector(selectPowerAdjustedEnabled);
  const place = orders.indexOf(order);
  const isDescending = /desc$/i.test(order);
  const textOf = (name: ColumnTitle) => {
    const text = translate(`lineupBuilder.selection.legendTitle.${name}`, { number });
    return isUpperCase ? text.toUpperCase() : upperFirst(text);
  };
  return (
    <LegendLabel
      title={secondTitle ? `${textOf(title)} - ${textOf(secondTitle)}` : textOf(title)}
      isAsc={place >= 0 && !isDescending}
      isDesc={place >= 0 && isDescending}
      disabled={!orders.length}
      keepColorWhenDisabled
      highlighted={column.highlighted && isPowerAdjusted}
      largeColumn={isLarge}
      leftAligned={leftAligned}
      onPress={() => dispatch(sortCandidates(orders[(place + 1) % orders.length] as Order))}
    />
  );
};

const PLAYER: Partial<Record<Sports, Column>> = {
  [Sports.VexaloFootball]: { title: 'player', orders: [Orders.Name_ASC, Orders.Name_DESC] },
  [Sports.VexaloBasketball]: { title: 'player', orders: [BasketballOrders.NameAsc, BasketballOrders.NameDesc] },
  [Sports.VexaloBaseball]: { title: 'player', orders: [BaseballOrders.NameAsc, BaseballOrders.NameDesc] },
};

const PowerAdjusted = () => {
  const translate = useTranslate();
  const isCounted = useAppSelector(selectHighlighPowerAdjusted);
  if (!useAppSelector(selectPowerAdjustedEnabled)) return null;
  return (
    <Label size="small" colorRef={isCounted ? 'primary' : 'onSurfaceVariant'}>
      {`(• ${translate('lineupBuilder.selection.powerAdj')})`}
    </Label>
  );
};

const useColumns = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const tab = useAppSelector(selectLineupBuilderSelectedTab);
  const window = useAppSelector(selectLineupBuilderSelectedSecondaryTab);
  const basketballTab = useAppSelector(selectLineupBuilderBasketballSelectedTab);
  const isCapped = !!useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.isCapped;
  const { alwaysShowCost } = useAppSelector(selectLineupBuilderPlayersPreferences);
  if (sport === Sports.VexaloBasketball) return BASKETBALL[basketballTab];
  if (sport === Sports.VexaloBaseball) return BASEBALL;
  const columns = FOOTBALL[tab];
  if (tab === Tabs.Form) return columns.map((column, index) => (index ? column : { ...column, title: window }));
  return columns.filter(({ title }) => title !== 'cost' || isCapped || alwaysShowCost);
};

/** The titles above the candidates' columns. */
export const HeaderLegend = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const player = PLAYER[sport];
  return (
    <>
      <View style={styles.left}>
        {player && <SortTitle leftAligned column={player} />}
        {sport !== Sports.VexaloFootball && <PowerAdjusted />}
      </View>
      <View style={styles.right}>
        {useColumns().map((column) => (
          <SortTitle key={column.title + (column.number ?? '')} column={column} />
        ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  left: { alignItems: 'center', flex: 1, flexDirection: 'row' },
  right: { flexDirection: 'row', justifyContent: 'flex-end', width: LINEUP_BUILDER_RIGHT_LEGEND_WIDTH },
});
