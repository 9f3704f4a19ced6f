import { getPrivacyTagProps } from '@/components/watchlists/PrivacyTag';
import { useT } from '@/hooks/useT';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateManagersSelectedWatchlistId } from '@/store/results/managersChoices';
import { selectEnabledManagerWatchlists, selectManagersSelectedWatchlistId } from '@/store/results/managersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Bottom sheet for selecting the watchlist whose managers are shown. */
export const ManagersWatchlistSelector = () => {
  const t = useT();
  const dispatch = useAppDispatch();
  const watchlists = useAppSelector(selectEnabledManagerWatchlists);
  return (
    <BottomSheetListSelectorInModal
      title={t('gwCenter.managers.selectWatchlist')}
      items={watchlists.map(({ id, name, privacy }) => ({ name, value: id, tagProps: getPrivacyTagProps(privacy) }))}
      selectedItemSelector={selectManagersSelectedWatchlistId}
      onPressItem={(id) => void dispatch(updateManagersSelectedWatchlistId(id))}
    />
  );
};
