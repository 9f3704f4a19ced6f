import { getPrivacyTagProps } from '@/components/watchlists/PrivacyTag';
import { useGoBack } from '@/hooks/useGoBack';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetListSelectorInModal } from '@/kit/sheets/BottomSheetListSelectorInModal';
import { updateManagersSelectedWatchlistId } from '@/store/results/managersChoices';
import {
  selectActivatedManagersWatchlists,
  selectManagersSelectedWatchlistId,
} from '@/store/results/managersSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';

/** Whose results are shown. */
export const ManagersWatchlistSelector = () => {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const watchlists = useAppSelector(selectActivatedManagersWatchlists);
  return (
    <BottomSheetListSelectorInModal
      title={upperFirst(translate('gwCenter.managers.selectWatchlist'))}
      items={watchlists.map(({ id, name, privacy }) => ({ name, value: id, tagProps: getPrivacyTagProps(privacy) }))}
      selectedItemSelector={selectManagersSelectedWatchlistId}
      onPressItem={(id) => void dispatch(updateManagersSelectedWatchlistId(id))}
      onClose={() => goBack('ManagersWatchlistSelector')}
    />
  );
};
