import { getPrivacyTagProps } from '@/components/watchlists/PrivacyTag';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateManagersSelectedWatchlistId } from '@/store/results/managersChoices';
import {
  selectActivatedManagersWatchlists,
  selectManagersSelectedWatchlistId,
} from '@/store/results/managersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Whose results are shown. */
export const ManagersWatchlistSelector = () => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const watchlists = useAppSelector(selectActivatedManagersWatchlists);
  return (
    <BottomSheetListSelectorInModal
      title={write('gwCenter.managers.selectWatchlist')}
      items={watchlists.map(({ id, name, privacy }) => ({ name, value: id, tagProps: getPrivacyTagProps(privacy) }))}
      selectedItemSelector={selectManagersSelectedWatchlistId}
      onPressItem={(id) => void dispatch(updateManagersSelectedWatchlistId(id))}
    />
  );
};
