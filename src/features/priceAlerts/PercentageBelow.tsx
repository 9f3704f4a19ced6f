import {
  MAX_MINIMUM_PERCENTAGE_BELOW_MARKET,
  MIN_MINIMUM_PERCENTAGE_BELOW_MARKET,
  STEP_MINIMUM_PERCENTAGE_BELOW_MARKET,
} from '@/constants/priceAlerts';
import { useFormatPrice } from '@/hooks/useFormatPrice';
import { useGlobalCurrencies } from '@/hooks/useGlobalCurrencies';
import { useWrite } from '@/hooks/useWrite';
import { BottomSheetSlider } from '@/kit/filters/BottomSheetSlider';
import { Body } from '@/kit/text/Body';
import { setPriceCondition } from '@/store/priceAlerts/choices';
import { selectCreatePriceAlertPercentage } from '@/store/priceAlerts/formSelectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

interface PercentageBelowProps {
  priceType: 'floor' | 'last_avg';
  /** What the percentage is taken of; absent where it is not known. */
  price?: number;
  disabled: boolean;
}

/** How far below the market a price has to lie, and what that comes to. */
export const PercentageBelow = ({ priceType, price, disabled }: PercentageBelowProps) => {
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
