import { StyleSheet, View } from 'react-native';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { toggleLongTermLeaderboardsFilter } from '@/store/results/longTermLeaderboardsOperations';
import { selectLongTermLeaderboardsFilters } from '@/store/results/longTermLeaderboardsSelectors';
import { updateLongTermLeaderboardsFilters } from '@/store/results/longTermLeaderboardsSlice';
import { useAppDispatch } from '@/store/store';
import { MAIN_CONTAINER_PADDING, FILTERS_ROW_GAP } from '@/theme/sizes';

/** Filters of a month-long league's leaderboard. Changes apply immediately. */
export const LongTermLeaderboardsFiltersModal = () => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const close = () => goBack();
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader noBorder title={t('filters.filters')} closeBottomSheet={close} />
      <View style={styles.fields}>
        <BottomSheetToggle
          title={translate('gwCenter.filters.showTopScores')}
          valueSelector={(state) => selectLongTermLeaderboardsFilters(state).showTopScores}
          onToggle={(showTopScores) => dispatch(updateLongTermLeaderboardsFilters({ showTopScores }))}
        />
        <BottomSheetToggle
          title={translate('gwCenter.filters.canBeatMe')}
          valueSelector={(state) => selectLongTermLeaderboardsFilters(state).canBeatMe}
          onToggle={() => dispatch(toggleLongTermLeaderboardsFilter('canBeatMe'))}
        />
        <BottomSheetToggle
          title={translate('gwCenter.filters.unfinishedLineups')}
          valueSelector={(state) => selectLongTermLeaderboardsFilters(state).unfinishedLineupsOnly}
          onToggle={() => dispatch(toggleLongTermLeaderboardsFilter('unfinishedLineupsOnly'))}
        />
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({ fields: { gap: FILTERS_ROW_GAP, padding: MAIN_CONTAINER_PADDING } });
