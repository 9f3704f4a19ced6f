import { StyleSheet, View } from 'react-native';
import { getPriceGraphPeriods } from '@/i18n/playerPageOptions';
import { SelectableChip } from '@/kit/buttons/SelectableChip';
import { setPriceGraphDetails } from '@/store/priceGraph/operations';
import { selectPriceGraphTimeFrame } from '@/store/priceGraph/selectors';
import { useAppDispatch } from '@/store/store';
import { SPACING } from '@/theme/sizes';

/** Chips that select the period of a price graph. */
export const TimeFramesBoxes = ({ id }: { id: string }) => {
  const dispatch = useAppDispatch();
  return getPriceGraphPeriods().map(({ name, value }) => (
    <SelectableChip
      key={value}
      title={name.toUpperCase()}
      isSelectedSelector={(state) => selectPriceGraphTimeFrame(state, id) === value}
      onPress={() => void dispatch(setPriceGraphDetails({ timeFrame: value, routeId: id }))}
    />
  ));
};

/** A row of chips that select the period, for portrait screens. */
export const PriceGraphPreviewHeader = ({ routeId }: { routeId: string }) => (
  <View role="radiogroup" style={styles.row}>
    <TimeFramesBoxes id={routeId} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    // A larger gap between the rows makes it easier to tap the right chip
    columnGap: SPACING.s,
    rowGap: SPACING.m,
    marginBottom: SPACING.s,
    width: '100%',
  },
});
