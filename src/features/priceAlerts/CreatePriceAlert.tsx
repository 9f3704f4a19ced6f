import { useEffect, useState } from 'react';
import { useListRequest } from '@/components/filters/useListRequest';
import { PriceAlertTypes } from '@/constants/market';
import { useGoBack } from '@/hooks/useGoBack';
import { useWrite } from '@/hooks/useWrite';
import type { SelectAllItem } from '@/i18n/listItems';
import { getCardSpecialAttributesList } from '@/i18n/priceAlertOptions';
import type { TextKey } from '@/i18n/translate';
import { DynamicBottomSheetList } from '@/kit/sheets/DynamicBottomSheetList';
import type { ScreenProps } from '@/navigation/routeParameters';
import { areScreensBeginningAnew } from '@/platform/navigation';
import { selectAllFootballSeasonsValues, selectAllFootballSeasonsWithClassic } from '@/store/leagues/selectors';
import {
  resetCreatePriceAlertParams,
  toggleAllEditionsToCreatePriceAlert,
  toggleAllSeasonsToCreatePriceAlert,
  updateCreatePriceAlertEditions,
  updateCreatePriceAlertSeasons,
} from '@/store/priceAlerts/choices';
import {
  selectAllCreatePriceAlertEditionsEnabled,
  selectAllCreatePriceAlertSeasonsEnabled,
  selectCreatePriceAlertEditions,
  selectCreatePriceAlertSeasons,
} from '@/store/priceAlerts/formSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { CreatePriceAlertFloatingButtons } from './CreatePriceAlertFloatingButtons';
import { CreatePriceAlertMainComponent } from './CreatePriceAlertMainComponent';

const getTitle = (isEditMode: boolean, editType?: PriceAlertTypes): TextKey => {
  if (!isEditMode) return 'notifications.priceAlerts.createPriceAlert';
  return `notifications.priceAlerts.${editType === PriceAlertTypes.Auction ? 'editAuction' : 'editOffer'}`;
};

/** Makes a price alert on a player, or changes one that was put into the form before. */
export const CreatePriceAlert = ({ route: { params } }: ScreenProps<'CreatePriceAlertModal'>) => {
  const { alertConfigId = '', editType, isEditMode = false, playerId = '', playerName } = params;
  const write = useWrite();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const seasons = useAppSelector(selectAllFootballSeasonsWithClassic);
  const seasonsRequest = useListRequest('seasons', useAppSelector(selectAllFootballSeasonsValues));
  const [isSaving, setIsSaving] = useState(false);
  // However it goes, the next one begins with an empty form.
  useEffect(
    () => () => {
      if (!areScreensBeginningAnew()) dispatch(resetCreatePriceAlertParams());
    },
    [dispatch],
  );

  const close = () => goBack();
  const all = (
    key: 'allSeasons' | 'allEditions',
    item: Pick<SelectAllItem, 'onPress' | 'selectIsActivated'>,
  ): SelectAllItem => ({ type: 'selectAll', label: write(`filters.${key}`), ...item });
  return (
    <DynamicBottomSheetList
      mainTitle={write(getTitle(isEditMode, editType))}
      subtitle={playerName}
      MainComponent={CreatePriceAlertMainComponent}
      lists={[
        {
          id: 'seasons',
          title: write('filters.selectSeasons'),
          multiChoice: true,
          items: [
            all('allSeasons', {
              onPress: () => dispatch(toggleAllSeasonsToCreatePriceAlert()),
              selectIsActivated: selectAllCreatePriceAlertSeasonsEnabled,
            }),
            ...seasons,
          ],
          selectorFunction: selectCreatePriceAlertSeasons,
          onPressItem: (season) => dispatch(updateCreatePriceAlertSeasons(season)),
          request: seasonsRequest,
        },
        {
          id: 'editions',
          title: write('filters.selectEditions'),
          multiChoice: true,
          items: [
            all('allEditions', {
              onPress: () => dispatch(toggleAllEditionsToCreatePriceAlert()),
              selectIsActivated: selectAllCreatePriceAlertEditionsEnabled,
            }),
            ...getCardSpecialAttributesList(),
          ],
          selectorFunction: selectCreatePriceAlertEditions,
          onPressItem: (edition) => dispatch(updateCreatePriceAlertEditions(edition)),
        },
      ]}
      isSaving={isSaving}
      foot={
        <CreatePriceAlertFloatingButtons
          playerId={playerId}
          alertConfigId={alertConfigId}
          isEditMode={isEditMode}
          isSaving={isSaving}
          setIsSaving={setIsSaving}
          closeModal={close}
        />
      }
      onClose={close}
    />
  );
};
