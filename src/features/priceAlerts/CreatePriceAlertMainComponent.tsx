import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { SegmentedButtonScarcitySelector } from '@/components/filters/SegmentedButtonScarcitySelector';
import { AllNotificationsStatus } from '@/components/notifications/AllNotificationsStatus';
import { PriceAlertTypes } from '@/constants/market';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import {
  getCreatePriceAlertTypes,
  getPriceAlertFilterAccepterCurrencyList,
  getPriceAlertDurationsBeforeEnd,
} from '@/i18n/priceAlertOptions';
import { SegmentedButton } from '@/kit/buttons/SegmentedButton';
import { BottomSheetEmbeddedList } from '@/kit/filters/BottomSheetEmbeddedList';
import { Icon } from '@/kit/icons/Icon';
import { RequestResult } from '@/kit/lists/RequestResult';
import type { MainComponentProps } from '@/kit/sheets/DynamicBottomSheetList';
import { ScrollViewInDynamicList } from '@/kit/sheets/ScrollViewInDynamicList';
import { SubModalButton } from '@/kit/sheets/SubModalButton';
import { Body } from '@/kit/text/Body';
import { ErrorText } from '@/kit/text/ErrorText';
import { ScreenSectionTitle } from '@/kit/text/ScreenSectionTitle';
import { ThemedView } from '@/kit/themed/ThemedView';
import type { MainParamList } from '@/navigation/routeParameters';
import { selectAreNotificationsAllowed, selectCanCreateMarketNotifications } from '@/store/notifications/selectors';
import { useGetPlayerPricesQuery } from '@/store/players/playersApi';
import { selectPlayerPricesById } from '@/store/players/selectors';
import { togglePriceAlertDuration } from '@/store/priceAlerts/choices';
import {
  selectCreatePriceAlertEditionsLabel,
  selectCreatePriceAlertParams,
  selectCreatePriceAlertParamsAcceptedCurrency,
  selectCreatePriceAlertSeasonsLabel,
} from '@/store/priceAlerts/formSelectors';
import { setCreatePriceAlertParams } from '@/store/priceAlerts/priceAlertFormSlice';
import { useAppDispatch, useAppSelector, type RootState } from '@/store/store';
import { FLOATING_BUTTON_TOTAL_HEIGHT, SMALL_BUTTON_ICON_WIDTH, BORDER_RADIUS, SPACING } from '@/theme/sizes';
import { CreatePriceAlertFixedPrice } from './CreatePriceAlertFixedPrice';
import { CreatePriceAlertMarketPrice } from './CreatePriceAlertMarketPrice';
import { MarketNotificationsStatus } from './MarketNotificationsStatus';

/** The fields of the price alert form. They are disabled while the device can't receive market notifications. */
export const CreatePriceAlertMainComponent = ({ openList }: MainComponentProps) => {
  const { playerId = '', isEditMode = false } = useRoute<RouteProp<MainParamList, 'CreatePriceAlertModal'>>().params;
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const areNotificationsAllowed = useAppSelector(selectAreNotificationsAllowed);
  const disabled = !useAppSelector(selectCanCreateMarketNotifications);
  const { type } = useAppSelector(selectCreatePriceAlertParams);
  const seasonsLabel = useAppSelector(selectCreatePriceAlertSeasonsLabel);
  const editionsLabel = useAppSelector(selectCreatePriceAlertEditionsLabel);
  const prices = useAppSelector((state) => selectPlayerPricesById(state, playerId));
  const pricesRequest = useGetPlayerPricesQuery({ playerId });

  const isOffer = type === PriceAlertTypes.Offer;
  return (
    <ScrollViewInDynamicList showsVerticalScrollIndicator={false} extraFooterHeight={FLOATING_BUTTON_TOTAL_HEIGHT}>
      {areNotificationsAllowed && <MarketNotificationsStatus />}
      <AllNotificationsStatus />
      {!isEditMode && (
        <>
          <ScreenSectionTitle withTopMargin={false} label={t('notifications.priceAlerts.alertType')} />
          <SegmentedButton
            disabled={disabled}
            data={getCreatePriceAlertTypes()}
            selector={(state) => selectCreatePriceAlertParams(state).type}
            onPressItem={(selectedType) => void dispatch(setCreatePriceAlertParams({ type: selectedType }))}
          />
          <Body size="small" colorRef="onSurfaceVariant">
            {translate(`notifications.priceAlerts.${type}Description`)}
          </Body>
        </>
      )}
      <ScreenSectionTitle withTopMargin={!isEditMode} label={t('notifications.priceAlerts.cardProperties')} />
      <SegmentedButtonScarcitySelector
        disabled={disabled}
        selectedItemsSelector={(state) => selectCreatePriceAlertParams(state).scarcity}
        onPressItem={(scarcity) => void dispatch(setCreatePriceAlertParams({ scarcity }))}
      />
      <SubModalButton disabled={disabled} title={seasonsLabel} onPress={() => openList({ listIndex: 0 })} />
      <SubModalButton disabled={disabled} title={editionsLabel} onPress={() => openList({ listIndex: 1 })} />
      <ScreenSectionTitle label={t(`notifications.priceAlerts.${type}Price`)} />
      <ThemedView style={styles.note}>
        <Icon name="Info" colorRef="onSurfaceVariant" />
        <Body size="small" colorRef="onSurfaceVariant" style={styles.noteText}>
          {t('notifications.priceAlerts.dynamicPrices')}
        </Body>
      </ThemedView>
      <RequestResult small request={pricesRequest} hasData={!!prices} />
      <CreatePriceAlertFixedPrice disabled={disabled} floor={prices?.floor} />
      <CreatePriceAlertMarketPrice disabled={disabled} priceType="floor" table={prices?.floor} />
      <CreatePriceAlertMarketPrice disabled={disabled} priceType="last_avg" table={prices?.last_avg} />
      {isOffer ? (
        <>
          <ScreenSectionTitle label={t('notifications.priceAlerts.purchaseOption')} />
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

const selectDurationsBeforeEnd = (state: RootState) => selectCreatePriceAlertParams(state).durationsBeforeEnd;

/** Lets the user choose when the alert for an auction is sent. At least one time is required. */
const PriceAlertDurationsBeforeEndSelector = ({ disabled }: { disabled: boolean }) => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const isDurationMissing = !useAppSelector(selectDurationsBeforeEnd).length;
  return (
    <View>
      <View style={styles.title}>
        <ScreenSectionTitle withTopMargin={false} label={t('notifications.priceAlerts.alertTiming')} />
        {isDurationMissing && <Icon name="Error" colorRef="error" width={SMALL_BUTTON_ICON_WIDTH} />}
      </View>
      <BottomSheetEmbeddedList
        fullWidth
        multiChoice
        disabled={disabled}
        items={getPriceAlertDurationsBeforeEnd()}
        selectedItemsSelector={selectDurationsBeforeEnd}
        onPressItem={(duration) => dispatch(togglePriceAlertDuration(duration))}
      />
      <View style={styles.error}>
        {isDurationMissing && <ErrorText text={translate('notifications.priceAlerts.errorSelectTiming')} />}
      </View>
    </View>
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
  title: { alignItems: 'center', flexDirection: 'row', gap: SPACING.xs, marginBottom: SPACING.s, marginTop: SPACING.l },
  error: { height: 20, justifyContent: 'flex-end' },
});
