import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import {
  getManagersGameweekPerformanceSortOrders,
  getManagersTournamentPerformanceSortOrders,
} from '@/i18n/managersSortOrders';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateManagersGameweekSortOrder, updateManagersTournamentSortOrder } from '@/store/results/managersChoices';
import { selectIsWholeGameweekShown } from '@/store/results/managersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Bottom sheet for sorting the managers. The whole gameweek and single tournaments have separate sort orders. */
export const ManagersSortOrder = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const sheetProps = {
    title: t('gwCenter.managers.selectSortOrder'),
    onClose: () => goBack(),
  };
  return useAppSelector(selectIsWholeGameweekShown) ? (
    <BottomSheetListSelectorInModal
      {...sheetProps}
      items={getManagersGameweekPerformanceSortOrders()}
      selectedItemSelector={(state) => state.managers.gameweekPerformanceSortOrder}
      onPressItem={(sortOrder) => void dispatch(updateManagersGameweekSortOrder(sortOrder))}
    />
  ) : (
    <BottomSheetListSelectorInModal
      {...sheetProps}
      items={getManagersTournamentPerformanceSortOrders()}
      selectedItemSelector={(state) => state.managers.tournamentPerformanceSortOrder}
      onPressItem={(sortOrder) => void dispatch(updateManagersTournamentSortOrder(sortOrder))}
    />
  );
};
