import { PriceAlertTypes } from '@/constants/market';
import { DEFAULT_MINIMUM_PERCENTAGE_BELOW_MARKET } from '@/constants/priceAlerts';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { displayPriceOrNothing } from '@/i18n/displayValues';
import { hasText } from '@/i18n/translate';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import type { SeasonPriceTable } from '@/records/prices';
import { removePriceCondition, setPriceCondition } from '@/store/priceAlerts/choices';
import {
  selectCreatePriceAlertParams,
  selectCreatePriceAlertParamsFloorEnabled,
  selectCreatePriceAlertParamsLastAvgEnabled,
} from '@/store/priceAlerts/formSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';
import { PercentageBelow } from './PercentageBelow';
import { useReferencePrice } from './useReferencePrice';

interface CreatePriceAlertMarketPriceProps {
  /** What it follows: the floor price, or the latest valuation. */
  priceType: 'floor' | 'last_avg';
  /** The player's prices of that kind. */
  table?: SeasonPriceTable;
  disabled: boolean;
}

/** Below a price that moves with the market. An offer need only be the new floor. */
export const CreatePriceAlertMarketPrice = ({ priceType, table, disabled }: CreatePriceAlertMarketPriceProps) => {
  const translate = useTranslate();
  const write = useWrite();
  const dispatch = useAppDispatch();
  const formatPrice = useFormatPrice();
  const [currency] = useGlobalCurrencies();
  const { price, valuationOrigin } = useReferencePrice(table);
  const isOffer = useAppSelector(selectCreatePriceAlertParams).type === PriceAlertTypes.Offer;

  const isFloor = priceType === 'floor';
  const originKey = `market.valuationsOriginLong.${valuationOrigin}`;
  const kinds = [
    !isFloor && hasText(originKey) && translate(originKey),
    translate('notifications.priceAlerts.dynamic'),
  ];
  const written = displayPriceOrNothing(formatPrice(price || undefined, currency));
  const toggle = {
    disabled,
    subtitle: [written, `(${kinds.filter(Boolean).join(', ')})`].filter(Boolean).join(' '),
    valueSelector: isFloor ? selectCreatePriceAlertParamsFloorEnabled : selectCreatePriceAlertParamsLastAvgEnabled,
    onToggle: (isOn: boolean) =>
      dispatch(
        isOn
          ? setPriceCondition({ priceType, pricePct: DEFAULT_MINIMUM_PERCENTAGE_BELOW_MARKET })
          : removePriceCondition(priceType),
      ),
  };
  if (isFloor && isOffer) {
    return <BottomSheetToggle {...toggle} title={write('notifications.priceAlerts.isNewFloor')} />;
  }
  const title = translate(`notifications.priceAlerts.${isFloor ? 'belowFloor' : 'belowLatestVal2'}`);
  return (
    <BottomSheetExpandableToggle {...toggle} title={upperFirst(title)}>
      <PercentageBelow priceType={priceType} price={price} disabled={disabled} />
    </BottomSheetExpandableToggle>
  );
};
