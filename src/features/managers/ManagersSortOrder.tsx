import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import {
  getManagersGameweekPerformanceSortOrders,
  getManagersTournamentPerformanceSortOrders,
} from '@/i18n/managersSortOrders';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateManagersGameweekSortOrder, updateManagersTournamentSortOrder } from '@/store/results/managersChoices';
import { selectIsWholeGameweekShown } from '@/store/results/managersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The order of the managers: in their whole gameweek, or in one tournament. */
export const ManagersSortOrder = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const sheet = {
    title: write('gwCenter.managers.selectSortOrder'),
    onClose: () => goBack(),
  };
  return useAppSelector(selectIsWholeGameweekShown) ? (
    <BottomSheetListSelectorInModal
      {...sheet}
      items={getManagersGameweekPerformanceSortOrders()}
      selectedItemSelector={(state) => state.managers.gameweekPerformanceSortOrder}
      onPressItem={(order) => void dispatch(updateManagersGameweekSortOrder(order))}
    />
  ) : (
    <BottomSheetListSelectorInModal
      {...sheet}
      items={getManagersTournamentPerformanceSortOrders()}
      selectedItemSelector={(state) => state.managers.tournamentPerformanceSortOrder}
      onPressItem={(order) => void dispatch(updateManagersTournamentSortOrder(order))}
    />
  );
};
