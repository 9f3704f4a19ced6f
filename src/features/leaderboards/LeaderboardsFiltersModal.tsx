import { StyleSheet, View } from 'react-native';
import { Sports } from '@/constants/sports';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { BottomSheetHeader } from '@/kit/sheets/BottomSheetHeader';
import { SwipeableBottomModal } from '@/kit/sheets/SwipeableBottomModal';
import { selectGameweekCenterSport } from '@/store/gameweeks/gameweekCenterSelectors';
import { toggleCanBeatMeFilter, toggleUnfinishedLineupsFilter } from '@/store/results/leaderboardsOperations';
import {
  selectLeaderboardsCanBeatMe,
  selectLeaderBoardFiltersSubtitle,
  selectLeaderboardsUnfinishedLineupsOnly,
} from '@/store/results/leaderboardsSelectors';
import { toggleShowDetails } from '@/store/results/leaderboardsSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { MAIN_CONTAINER_PADDING, FILTERS_ROW_GAP } from '@/theme/sizes';
import { ShowLineupsToggle } from './ShowLineupsToggle';

/** Bottom sheet with the leaderboard's filters. Changes apply immediately. */
export const LeaderboardsFiltersModal = () => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const sport = useAppSelector(selectGameweekCenterSport);
  const close = () => goBack();
  return (
    <SwipeableBottomModal goBack={close}>
      <BottomSheetHeader
        displayDragIndicator
        title={t('filters.filters')}
        subtitle={useAppSelector(selectLeaderBoardFiltersSubtitle)}
        closeBottomSheet={close}
      />
      <View style={styles.fields}>
        {sport === Sports.VexaloBasketball && <ShowLineupsToggle onToggle={() => dispatch(toggleShowDetails())} />}
        {sport === Sports.VexaloFootball && (
          <>
            <BottomSheetToggle
              title={translate('gwCenter.filters.canBeatMe')}
              valueSelector={selectLeaderboardsCanBeatMe}
              onToggle={() => dispatch(toggleCanBeatMeFilter())}
            />
            <BottomSheetToggle
              title={translate('gwCenter.filters.unfinishedLineups')}
              valueSelector={selectLeaderboardsUnfinishedLineupsOnly}
              onToggle={() => dispatch(toggleUnfinishedLineupsFilter())}
            />
          </>
        )}
      </View>
    </SwipeableBottomModal>
  );
};

const styles = StyleSheet.create({ fields: { gap: FILTERS_ROW_GAP, padding: MAIN_CONTAINER_PADDING } });
