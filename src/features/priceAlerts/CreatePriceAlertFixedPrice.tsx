import { View } from 'react-native';
import { MINIMUM_FIXED_PRICE } from '@/constants/priceAlerts';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { BottomSheetPriceInput } from '@/kit/filters/BottomSheetPriceInput';
import { Label } from '@/kit/text/Label';
import type { SeasonPriceTable } from '@/records/prices';
import { removePriceCondition, setPriceCondition } from '@/store/priceAlerts/choices';
import {
  selectCreatePriceAlertFixedPrice,
  selectCreatePriceAlertParamsFixedPriceEnabled,
} from '@/store/priceAlerts/formSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getMaxFractionDigit } from '@/utils/formatPrice';
import { safelyConvertToNumber } from '@/utils/prices';
import { useReferencePrice } from './useReferencePrice';

/** Below a price that the manager types. It begins as the floor price. */
export const CreatePriceAlertFixedPrice = ({ disabled, floor }: { disabled: boolean; floor?: SeasonPriceTable }) => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const [mainCurrency] = useGlobalCurrencies();
  const { price: floorPrice } = useReferencePrice(floor);
  const condition = useAppSelector(selectCreatePriceAlertFixedPrice);
  // That of an older alert can be another one: what is typed next to it is meant in it.
  const currency = condition?.currency ?? mainCurrency;
  const setPrice = (price: string) => dispatch(setPriceCondition({ priceType: 'custom', currency, price }));
  const toggle = (isOn: boolean) => {
    if (isOn) setPrice(floorPrice ? floorPrice.toFixed(getMaxFractionDigit(floorPrice, currency)) : '');
    else dispatch(removePriceCondition('custom'));
  };
  const label = `${write('playerPage.price')} (${currency.toUpperCase()})`;
  return (
    <BottomSheetExpandableToggle
      disabled={disabled}
      title={write('notifications.priceAlerts.belowFixedPrice')}
      valueSelector={selectCreatePriceAlertParamsFixedPriceEnabled}
      onToggle={toggle}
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
