import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import { PriceAlertTypes } from '@/constants/market';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { getCreatePriceAlertTypes, getPriceAlertFilterAccepterCurrencyList } from '@/i18n/priceAlertOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { Icon } from '@/kit/icons/Icon';
import type { MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { Body } from '@/kit/text/Body';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { MainRoutes } from '@/navigation/routeParameters';
import { selectAreNotificationsAllowed, selectCanCreateMarketNotifications } from '@/store/notifications/selectors';
import { useGetPlayerPricesQuery } from '@/store/players/playersApi';
import { selectPlayerPricesById } from '@/store/players/selectors';
import {
  selectCreatePriceAlertEditionsLabel,
  selectCreatePriceAlertParams,
  selectCreatePriceAlertParamsAcceptedCurrency,
  selectCreatePriceAlertSeasonsLabel,
} from '@/store/priceAlerts/formSelectors';
import { setCreatePriceAlertParams } from '@/store/priceAlerts/priceAlertFormSlice';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT } from '@/theme/buttonSizes';
import { BORDER_RADIUS, SPACING } from '@/theme/scales';
import { CreatePriceAlertFixedPrice } from './CreatePriceAlertFixedPrice';
import { CreatePriceAlertMarketPrice } from './CreatePriceAlertMarketPrice';
import { MarketNotificationsStatus } from './MarketNotificationsStatus';
import { PriceAlertDurationsBeforeEndSelector } from './PriceAlertDurationsBeforeEndSelector';

/** The form itself. While the market sends no notifications, it can only be looked at. */
export const CreatePriceAlertMainComponent = ({ openList }: MainComponentProps) => {
  const { playerId = '', isEditMode = false } = useRoute<RouteProp<MainRoutes, 'CreatePriceAlertModal'>>().params;
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const areNotificationsAllowed = useAppSelector(selectAreNotificationsAllowed);
  const disabled = !useAppSelector(selectCanCreateMarketNotifications);
  const { type } = useAppSelector(selectCreatePriceAlertParams);
  const seasons = useAppSelector(selectCreatePriceAlertSeasonsLabel);
  const editions = useAppSelector(selectCreatePriceAlertEditionsLabel);
  const prices = useAppSelector((state) => selectPlayerPricesById(state, playerId));
  useGetPlayerPricesQuery({ playerId });

  const isOffer = type === PriceAlertTypes.Offer;
  return (
    <ScrollViewInDynamicList extraFooterHeight={FLOATING_BUTTON_TOTAL_HEIGHT}>
      {areNotificationsAllowed && <MarketNotificationsStatus />}
      <AllNotificationsStatus />
      {!isEditMode && (
        <>
          <ScreenSectionTitle withTopMargin={false} label={write('notifications.priceAlerts.alertType')} />
          <SegmentedButton
            disabled={disabled}
            data={getCreatePriceAlertTypes()}
            selector={(state) => selectCreatePriceAlertParams(state).type}
            onPressItem={(chosen) => void dispatch(setCreatePriceAlertParams({ type: chosen }))}
          />
          <Body size="small" colorRef="onSurfaceVariant">
            {translate(`notifications.priceAlerts.${type}Description`)}
          </Body>
        </>
      )}
      <ScreenSectionTitle withTopMargin={!isEditMode} label={write('notifications.priceAlerts.cardProperties')} />
      <SegmentedButtonScarcitySelector
        disabled={disabled}
        selectedItemsSelector={(state) => selectCreatePriceAlertParams(state).scarcity}
        onPressItem={(scarcity) => void dispatch(setCreatePriceAlertParams({ scarcity }))}
      />
      <SubModalButton disabled={disabled} title={seasons} onPress={() => openList({ listIndex: 0 })} />
      <SubModalButton disabled={disabled} title={editions} onPress={() => openList({ listIndex: 1 })} />
      <ScreenSectionTitle label={write(`notifications.priceAlerts.${type}Price`)} />
      <ThemedView style={styles.note}>
        <Icon name="Info" colorRef="onSurfaceVariant" />
        <Body size="small" colorRef="onSurfaceVariant" style={styles.noteText}>
          {write('notifications.priceAlerts.dynamicPrices')}
        </Body>
      </ThemedView>
      <CreatePriceAlertFixedPrice disabled={disabled} floor={prices?.floor} />
      <CreatePriceAlertMarketPrice disabled={disabled} priceType="floor" table={prices?.floor} />
      <CreatePriceAlertMarketPrice disabled={disabled} priceType="last_avg" table={prices?.last_avg} />
      {isOffer ? (
        <>
          <ScreenSectionTitle label={write('notifications.priceAlerts.purchaseOption')} />
          <SegmentedButton
            disabled={disabled}
            data={getPriceAlertFilterAccepterCurrencyList()}
            selector={selectCreatePriceAlertParamsAcceptedCurrency}
            onPressItem={(acceptedCurrency) => void dispatch(setCreatePriceAlertParams({ acceptedCurrency }))}
          />
        </>
      ) : (
        <PriceAlertDurationsBeforeEndSelector disabled={disabled} />
      )}
    </ScrollViewInDynamicList>
  );
};

const styles = StyleSheet.create({
  note: {
    alignItems: 'center',
    borderRadius: BORDER_RADIUS.small,
    flexDirection: 'row',
    gap: SPACING.s,
    padding: SPACING.m,
  },
  noteText: { flex: 1 },
});
