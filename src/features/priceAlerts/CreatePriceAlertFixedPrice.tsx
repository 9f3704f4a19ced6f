import { View } from 'react-native';
import { MINIMUM_FIXED_PRICE } from '@/constants/priceAlerts';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { BottomSheetPriceInput } from '@/kit/filters/BottomSheetPriceInput';
import { Label } from '@/kit/text/Label';
import type { PricesBySeasonAndScarcity } from '@/records/prices';
import { removePriceCondition, setPriceCondition } from '@/store/priceAlerts/choices';
import {
  selectFixedPriceCondition,
  selectCreatePriceAlertParamsFixedPriceEnabled,
} from '@/store/priceAlerts/formSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getMaxFractionDigit } from '@/utils/formatPrice';
import { safelyConvertToNumber } from '@/utils/prices';
import { useReferencePrice } from './useReferencePrice';

/**
 * Form field for the alert condition "below a fixed price". When the user turns it on, the floor price is filled in.
 */
export const CreatePriceAlertFixedPrice = ({
  disabled,
  floor,
}: {
  disabled: boolean;
  floor?: PricesBySeasonAndScarcity;
}) => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const [mainCurrency] = useGlobalCurrencies();
  const { price: floorPrice } = useReferencePrice(floor);
  const condition = useAppSelector(selectFixedPriceCondition);
  // An existing alert keeps its currency, even if it isn't the user's main one.
  const currency = condition?.currency ?? mainCurrency;
  const setPrice = (price: string) => dispatch(setPriceCondition({ priceType: 'custom', currency, price }));
  const toggleCondition = (isOn: boolean) => {
    if (isOn) setPrice(floorPrice ? floorPrice.toFixed(getMaxFractionDigit(floorPrice, currency)) : '');
    else dispatch(removePriceCondition('custom'));
  };
  const label = `${t('playerPage.price')} (${currency.toUpperCase()})`;
  return (
    <BottomSheetExpandableToggle
      disabled={disabled}
      title={t('notifications.priceAlerts.belowFixedPrice')}
      valueSelector={selectCreatePriceAlertParamsFixedPriceEnabled}
      onToggle={toggleCondition}
    >
      <View>
        <Label size="large">{label}</Label>
      </View>
      <BottomSheetPriceInput
        disabled={disabled}
        label={label}
        value={condition?.price}
        setValue={setPrice}
        customCheckError={(text) => !(safelyConvertToNumber(text) > MINIMUM_FIXED_PRICE)}
        customErrorMessage={translate('notifications.priceAlerts.minimumValueRequired')}
      />
    </BottomSheetExpandableToggle>
  );
};
