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
import { setCandidateSortOrder } from '@/store/lineupBuilder/actions';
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

/** Last part of a column title's translation key. */
export type ColumnTitleKey =
  Extract<TextKey, `lineupBuilder.selection.legendTitle.${string}`> extends `${string}legendTitle.${infer Key}`
    ? Key
    : never;
type Order = Orders | BasketballOrders | BaseballOrders;

interface Column {
  title: ColumnTitleKey;
  /** Sort orders that taps on the title cycle through. Empty if the column can't be sorted. */
  orders: readonly Order[];
  /** Title of the second value, if the column shows two. `orders` then contains the sort orders for both values. */
  secondTitle?: ColumnTitleKey;
  number?: number;
  /** Whether the title is highlighted while the column's values include the card's power. */
  highlighted?: boolean;
  isLarge?: boolean;
  isUpperCase?: boolean;
}

const createFootballColumn = (title: ColumnTitleKey, descending: Orders, ascending: Orders): Column => ({
  title,
  orders: [descending, ascending],
});
const FOOTBALL_COLUMNS: Record<Tabs, readonly Column[]> = {
  [Tabs.Classic]: [
    createFootballColumn('cost', Orders.Cost_DESC, Orders.Cost_ASC),
    createFootballColumn('l5', Orders.L5_DESC, Orders.L5_ASC),
    createFootballColumn('l15', Orders.L15_DESC, Orders.L15_ASC),
    createFootballColumn('pickScore', Orders.Score_DESC, Orders.Score_ASC),
  ],
  [Tabs.Advanced]: [
    createFootballColumn('proj', Orders.Proj_DESC, Orders.Proj_ASC),
    createFootballColumn('oppScore', Orders.Opp_Score_DESC, Orders.Opp_Score_ASC),
    createFootballColumn('matchupInd', Orders.Matchup_DESC, Orders.Matchup_ASC),
    createFootballColumn('odds', Orders.Odd_DESC, Orders.Odd_ASC),
  ],
  [Tabs.Form]: [
    createFootballColumn('l15', Orders.Form_Last_DESC, Orders.Form_Last_ASC),
    createFootballColumn('dsAvg', Orders.Ds_Avg_DESC, Orders.Ds_Avg_ASC),
    createFootballColumn('aaAvg', Orders.Av_avg_DESC, Orders.Av_Avg_ASC),
    createFootballColumn('median', Orders.Median_DESC, Orders.Median_ASC),
  ],
};

const createBasketballColumn = (
  title: ColumnTitleKey,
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
  options: Partial<Column> = {},
): Column => ({ title, orders: [BasketballOrders[`${order}Desc`], BasketballOrders[`${order}Asc`]], ...options });
const createTwoValueColumn = (
  title: ColumnTitleKey,
  firstValue: 'Down' | 'Floor',
  secondTitle: ColumnTitleKey,
  secondValue: 'Up' | 'Ceiling',
): Column => ({
  title,
  secondTitle,
  highlighted: true,
  isLarge: true,
  orders: [
    BasketballOrders[`${firstValue}Desc`],
    BasketballOrders[`${secondValue}Desc`],
    BasketballOrders[`${firstValue}Asc`],
    BasketballOrders[`${secondValue}Asc`],
  ],
});
const highlighted = true;
const BASKETBALL_COLUMNS: Record<BasketballTabs, readonly Column[]> = {
  [BasketballTabs.Classic]: [
    createBasketballColumn('l10', 'L10'),
    createBasketballColumn('bestProj', 'BestProj', { highlighted }),
    createBasketballColumn('diff', 'Diff'),
    createBasketballColumn('ratio', 'Ratio'),
  ],
  [BasketballTabs.Vol]: [
    createTwoValueColumn('dwn', 'Down', 'up', 'Up'),
    createTwoValueColumn('flr', 'Floor', 'ceil', 'Ceiling'),
    createBasketballColumn('vol', 'Vol', { isLarge: true }),
  ],
  [BasketballTabs.Games]: [
    ...[1, 2, 3].map((number): Column => ({ title: 'gmProj', number, orders: [], highlighted })),
    createBasketballColumn('nbGms', 'NumberOfGames'),
  ],
  [BasketballTabs.Minutes]: [
    createBasketballColumn('l10', 'L10Minutes'),
    createBasketballColumn('bestProj', 'ProjectedMinutes'),
    createBasketballColumn('diff', 'MinutesDiff'),
  ],
};
const BASEBALL_COLUMNS: readonly Column[] = [
  { title: 'l15', orders: [BaseballOrders.L15Desc, BaseballOrders.L15Asc] },
  { title: 'proj', orders: [BaseballOrders.BestProjDesc, BaseballOrders.BestProjAsc], highlighted, isUpperCase: true },
  { title: 'nbGms', orders: [BaseballOrders.NumberOfGamesDesc, BaseballOrders.NumberOfGamesAsc] },
];

/** Column title. Each tap switches to the column's next sort order. */
const SortableColumnTitle = ({ column, leftAligned = false }: { column: Column; leftAligned?: boolean }) => {
  const { title, secondTitle, number = 0, orders, isLarge, isUpperCase } = column;
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const order = useAppSelector(selectCardsSortOrder);
  const isPowerAdjusted = useAppSelector(selectPowerAdjustedEnabled);
  const orderIndex = orders.indexOf(order);
  const isDescending = /desc$/i.test(order);
  const getTitleText = (name: ColumnTitleKey) => {
    const text = translate(`lineupBuilder.selection.legendTitle.${name}`, { number });
    return isUpperCase ? text.toUpperCase() : upperFirst(text);
  };
  // Only the value that the list is sorted by has a colored title.
  const getTwoTitles = (secondName: ColumnTitleKey) =>
    [`${getTitleText(title)} - `, getTitleText(secondName)].map((text, index) => (
      <Label key={text} size="small" colorRef={orderIndex % 2 === index ? 'primary' : 'onSurface'}>
        {text}
      </Label>
    ));
  return (
    <LegendLabel
      title={secondTitle ? getTwoTitles(secondTitle) : getTitleText(title)}
      isAsc={orderIndex >= 0 && !isDescending}
      isDesc={orderIndex >= 0 && isDescending}
      disabled={!orders.length}
      keepColorWhenDisabled
      highlighted={column.highlighted && isPowerAdjusted}
      largeColumn={isLarge}
      leftAligned={leftAligned}
      onPress={() => dispatch(setCandidateSortOrder(orders[(orderIndex + 1) % orders.length] as Order))}
    />
  );
};

const PLAYER_COLUMN_BY_SPORT: Partial<Record<Sports, Column>> = {
  [Sports.VexaloFootball]: { title: 'player', orders: [Orders.Name_ASC, Orders.Name_DESC] },
  [Sports.VexaloBasketball]: { title: 'player', orders: [BasketballOrders.NameAsc, BasketballOrders.NameDesc] },
  [Sports.VexaloBaseball]: { title: 'player', orders: [BaseballOrders.NameAsc, BaseballOrders.NameDesc] },
};

const PowerAdjusted = () => {
  const translate = useTranslate();
  const isHighlighted = useAppSelector(selectHighlighPowerAdjusted);
  if (!useAppSelector(selectPowerAdjustedEnabled)) return null;
  return (
    <Label size="small" colorRef={isHighlighted ? 'primary' : 'onSurfaceVariant'}>
      {`(• ${translate('lineupBuilder.selection.powerAdj')})`}
    </Label>
  );
};

const useStatColumns = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const footballTab = useAppSelector(selectLineupBuilderSelectedTab);
  const period = useAppSelector(selectLineupBuilderSelectedSecondaryTab);
  const basketballTab = useAppSelector(selectLineupBuilderBasketballSelectedTab);
  const isCapped = !!useAppSelector(selectLineupBuilderSelectedCompetitionRules)?.isCapped;
  const { alwaysShowCost } = useAppSelector(selectLineupBuilderPlayersPreferences);
  if (sport === Sports.VexaloBasketball) return BASKETBALL_COLUMNS[basketballTab];
  if (sport === Sports.VexaloBaseball) return BASEBALL_COLUMNS;
  const columns = FOOTBALL_COLUMNS[footballTab];
  if (footballTab === Tabs.Form) return columns.map((column, index) => (index ? column : { ...column, title: period }));
  return columns.filter(({ title }) => title !== 'cost' || isCapped || alwaysShowCost);
};

/** Column titles above the list of candidates. */
export const HeaderLegend = () => {
  const sport = useAppSelector(selectLineupBuilderSport);
  const playerColumn = PLAYER_COLUMN_BY_SPORT[sport];
  return (
    <>
      <View style={styles.left}>
        {playerColumn && <SortableColumnTitle leftAligned column={playerColumn} />}
        {sport !== Sports.VexaloFootball && <PowerAdjusted />}
      </View>
      <View style={styles.right}>
        {useStatColumns().map((column) => (
          <SortableColumnTitle key={column.title + (column.number ?? '')} column={column} />
        ))}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  left: { alignItems: 'center', flex: 1, flexDirection: 'row' },
  right: { flexDirection: 'row', justifyContent: 'flex-end', width: LINEUP_BUILDER_RIGHT_LEGEND_WIDTH },
});
