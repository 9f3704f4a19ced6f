import { PriceAlertTypes } from '@/constants/market';
import {
  DEFAULT_MINIMUM_PERCENTAGE_BELOW_MARKET,
  MAX_MINIMUM_PERCENTAGE_BELOW_MARKET,
  MIN_MINIMUM_PERCENTAGE_BELOW_MARKET,
  STEP_MINIMUM_PERCENTAGE_BELOW_MARKET,
} from '@/constants/priceAlerts';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useT } from '@/hooks/useT';
import { useTranslate } from '@/hooks/useTranslate';
import { displayPriceOrNothing } from '@/i18n/displayValues';
import { isTextKey } from '@/i18n/translate';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { BottomSheetSlider } from '@/kit/filters/BottomSheetSlider';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { Body } from '@/kit/text/Body';
import type { PricesBySeasonAndScarcity } from '@/records/prices';
import { removePriceCondition, setPriceCondition } from '@/store/priceAlerts/choices';
import {
  selectCreatePriceAlertParams,
  selectCreatePriceAlertParamsFloorEnabled,
  selectCreatePriceAlertParamsLastAvgEnabled,
  selectPriceAlertDiscountPercentage,
} from '@/store/priceAlerts/formSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';
import { useReferencePrice } from './useReferencePrice';

interface CreatePriceAlertMarketPriceProps {
  /** The market price to compare with. `last_avg` is the latest valuation. */
  priceType: 'floor' | 'last_avg';
  /** The player's floor prices or valuations, depending on `priceType`. */
  table?: PricesBySeasonAndScarcity;
  disabled: boolean;
}

/**
 * Form field for the alert condition "below the market price". For offers, the floor price condition has no percentage,
 * because any offer that becomes the new floor price meets it.
 */
export const CreatePriceAlertMarketPrice = ({ priceType, table, disabled }: CreatePriceAlertMarketPriceProps) => {
  const translate = useTranslate();
  const t = useT();
  const dispatch = useAppDispatch();
  const formatPrice = useFormatPrice();
  const [currency] = useGlobalCurrencies();
  const { price, valuationOrigin } = useReferencePrice(table);
  const isOffer = useAppSelector(selectCreatePriceAlertParams).type === PriceAlertTypes.Offer;

  const isFloor = priceType === 'floor';
  const valuationOriginKey = `market.valuationsOriginLong.${valuationOrigin}`;
  const priceDetails = [
    !isFloor && isTextKey(valuationOriginKey) && translate(valuationOriginKey),
    translate('notifications.priceAlerts.dynamic'),
  ];
  const formattedPrice = displayPriceOrNothing(formatPrice(price, currency));
  const toggleProps = {
    disabled,
    subtitle: [formattedPrice, `(${priceDetails.filter(Boolean).join(', ')})`].filter(Boolean).join(' '),
    valueSelector: isFloor ? selectCreatePriceAlertParamsFloorEnabled : selectCreatePriceAlertParamsLastAvgEnabled,
    onToggle: (isOn: boolean) =>
      dispatch(
        isOn
          ? setPriceCondition({ priceType, pricePct: DEFAULT_MINIMUM_PERCENTAGE_BELOW_MARKET })
          : removePriceCondition(priceType),
      ),
  };
  if (isFloor && isOffer) {
    return <BottomSheetToggle {...toggleProps} title={t('notifications.priceAlerts.isNewFloor')} />;
  }
  const title = translate(`notifications.priceAlerts.${isFloor ? 'belowFloor' : 'belowLatestVal2'}`);
  return (
    <BottomSheetExpandableToggle {...toggleProps} title={upperFirst(title)}>
      <DiscountSlider priceType={priceType} price={price} disabled={disabled} />
    </BottomSheetExpandableToggle>
  );
};

interface DiscountSliderProps {
  priceType: 'floor' | 'last_avg';
  /** The market price that the percentage applies to. `undefined` if unknown. */
  price?: number;
  disabled: boolean;
}

/** Slider for the required discount in percent, with the resulting price. */
const DiscountSlider = ({ priceType, price, disabled }: DiscountSliderProps) => {
  const t = useT();
  const dispatch = useAppDispatch();
  const formatPrice = useFormatPrice();
  const [currency] = useGlobalCurrencies();
  const percentage = useAppSelector((state) => selectPriceAlertDiscountPercentage(state, priceType));
  const title = t('notifications.priceAlerts.minimumPercentageBelow');
  return (
    <>
      <Body size="large">{title}</Body>
      {!!price && (
        <Body colorRef="onSurfaceVariant">
          {`${t('filters.below')} ${formatPrice(price - (price * percentage) / 100, currency)}`}
        </Body>
      )}
      <BottomSheetSlider
        embedded
        disabled={disabled}
        label={title}
        min={MIN_MINIMUM_PERCENTAGE_BELOW_MARKET}
        max={MAX_MINIMUM_PERCENTAGE_BELOW_MARKET}
        step={STEP_MINIMUM_PERCENTAGE_BELOW_MARKET}
        value={percentage}
        valueSuffix="%"
        onValueChanged={(pricePct) => dispatch(setPriceCondition({ priceType, pricePct }))}
      />
    </>
  );
};
