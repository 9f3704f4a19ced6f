import { useEffect, useState } from 'react';
import { useFilterOptionsRequest } from '@/components/filters/useFilterOptionsRequest';
import { PriceAlertTypes } from '@/constants/market';
import { useGoBack } from '@/hooks/useGoBack';
import { useT } from '@/hooks/useT';
import type { SelectAllItem } from '@/i18n/listItems';
import { getCardSpecialAttributesList } from '@/i18n/priceAlertOptions';
import type { TextKey } from '@/i18n/translate';
import { DynamicBottomSheetList } from '@/kit/sheets/DynamicBottomSheetList';
import type { ScreenProps } from '@/navigation/routeParameters';
import { areScreensRemounting } from '@/platform/navigation';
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

const getTitleKey = (isEditMode: boolean, editType?: PriceAlertTypes): TextKey => {
  if (!isEditMode) return 'notifications.priceAlerts.createPriceAlert';
  return `notifications.priceAlerts.${editType === PriceAlertTypes.Auction ? 'editAuction' : 'editOffer'}`;
};

/**
 * Form for creating or editing a price alert for a player. Call `beginPriceAlert` or `updatePriceAlertParamsToEdit`
 * before opening it.
 */
export const CreatePriceAlert = ({ route: { params } }: ScreenProps<'CreatePriceAlertModal'>) => {
  const { alertConfigId = '', editType, isEditMode = false, playerId = '', playerName } = params;
  const t = useT();
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const seasons = useAppSelector(selectAllFootballSeasonsWithClassic);
  const seasonsRequest = useFilterOptionsRequest('seasons', useAppSelector(selectAllFootballSeasonsValues));
  const [isSaving, setIsSaving] = useState(false);
  // Reset the form when it closes, because loading an alert to edit doesn't replace every field.
  useEffect(
    () => () => {
      if (!areScreensRemounting()) dispatch(resetCreatePriceAlertParams());
    },
    [dispatch],
  );

  const close = () => goBack();
  const createSelectAllItem = (
    key: 'allSeasons' | 'allEditions',
    item: Pick<SelectAllItem, 'onPress' | 'selectIsActivated'>,
  ): SelectAllItem => ({ type: 'selectAll', label: t(`filters.${key}`), ...item });
  return (
    <DynamicBottomSheetList
      mainTitle={t(getTitleKey(isEditMode, editType))}
      subtitle={playerName}
      MainComponent={CreatePriceAlertMainComponent}
      lists={[
        {
          id: 'seasons',
          title: t('filters.selectSeasons'),
          multiChoice: true,
          items: [
            createSelectAllItem('allSeasons', {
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
          title: t('filters.selectEditions'),
          multiChoice: true,
          items: [
            createSelectAllItem('allEditions', {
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
      footer={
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
