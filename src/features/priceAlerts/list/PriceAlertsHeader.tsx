import { StyleSheet, View } from 'react-native';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { IconButton } from '@/kit/buttons/IconButton';
import { PullDownButton } from '@/kit/buttons/PullDownButton';
import { selectPriceAlertsActiveFilters, selectPriceAlertsTypeLabel } from '@/store/priceAlerts/listSelectors';
import { useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, SPACING } from '@/theme/sizes';

/** Header of the list of price alerts, with a type picker, a filter button and a menu button. */
export const PriceAlertsHeader = () => {
  const push = useNavigationPush();
  const typeLabel = useAppSelector(selectPriceAlertsTypeLabel);
  return (
    <View style={styles.row}>
      <PullDownButton
        fullWidth
        spaceBetween
        neutralOpaqueBackground
        label={typeLabel}
        onPress={() => push('PriceAlertsTypePickerModal')}
      />
      <IconButton
        filled
        neutral
        icon="FilterAlt"
        notificationCountSelector={selectPriceAlertsActiveFilters}
        onPress={() => push('PriceAlertsFiltersModal')}
      />
      <IconButton filled neutral icon="MoreHoriz" onPress={() => push('AllPriceAlertsOptions')} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: SPACING.s,
    paddingBottom: SPACING.l,
    paddingHorizontal: MAIN_CONTAINER_PADDING,
  },
});
