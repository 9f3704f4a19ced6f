import { PriceAlertTypes } from '@/constants/market';
import {
  DEFAULT_MINIMUM_PERCENTAGE_BELOW_MARKET,
  MAX_MINIMUM_PERCENTAGE_BELOW_MARKET,
  MIN_MINIMUM_PERCENTAGE_BELOW_MARKET,
  STEP_MINIMUM_PERCENTAGE_BELOW_MARKET,
} from '@/constants/priceAlerts';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useTranslate } from '@/hooks/useTranslate';
import { useWrite } from '@/hooks/useWrite';
import { displayPriceOrNothing } from '@/i18n/displayValues';
import { hasText } from '@/i18n/translate';
import { BottomSheetExpandableToggle } from '@/kit/filters/BottomSheetExpandableToggle';
import { BottomSheetSlider } from '@/kit/filters/BottomSheetSlider';
import { BottomSheetToggle } from '@/kit/filters/BottomSheetToggle';
import { Body } from '@/kit/text/Body';
import type { SeasonPriceTable } from '@/records/prices';
import { removePriceCondition, setPriceCondition } from '@/store/priceAlerts/choices';
import {
  selectCreatePriceAlertParams,
  selectCreatePriceAlertParamsFloorEnabled,
  selectCreatePriceAlertParamsLastAvgEnabled,
  selectCreatePriceAlertPercentage,
} from '@/store/priceAlerts/formSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { upperFirst } from '@/utils/upperFirst';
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
  const written = displayPriceOrNothing(formatPrice(price, currency));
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

interface PercentageBelowProps {
  priceType: 'floor' | 'last_avg';
  /** What the percentage is taken of; absent where it is not known. */
  price?: number;
  disabled: boolean;
}

/** How far below the market a price has to lie, and what that comes to. */
const PercentageBelow = ({ priceType, price, disabled }: PercentageBelowProps) => {
  const write = useWrite();
  const dispatch = useAppDispatch();
  const formatPrice = useFormatPrice();
  const [currency] = useGlobalCurrencies();
  const percentage = useAppSelector((state) => selectCreatePriceAlertPercentage(state, priceType));
  const title = write('notifications.priceAlerts.minimumPercentageBelow');
  return (
    <>
      <Body size="large">{title}</Body>
      {!!price && (
        <Body colorRef="onSurfaceVariant">
          {`${write('filters.below')} ${formatPrice(price - (price * percentage) / 100, currency)}`}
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
