import { Currencies } from '@/constants/currencies';
import { PriceAlertTag } from './PriceAlertTag';

export default {
  'a fixed price, a share of it, one that follows the market, none': (
    <>
      <PriceAlertTag scarcity="LIMITED" currency={Currencies.eth} price={0.02} />
      <PriceAlertTag scarcity="RARE" currency={Currencies.eur} price={120} threshold={15} />
      <PriceAlertTag dynamic scarcity="SUPER RARE" currency={Currencies.usd} price={1250} />
      <PriceAlertTag scarcity="UNIQUE" currency={Currencies.eth} />
    </>
  ),
};
