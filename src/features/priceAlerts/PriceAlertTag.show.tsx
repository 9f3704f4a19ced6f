import { Currencies } from '@/constants/currencies';
import { PriceAlertTag } from './PriceAlertTag';

export default {
  'fixed price, percentage below the market, dynamic price, no price': (
    <>
      <PriceAlertTag scarcity="LIMITED" currency={Currencies.eth} price={0.02} />
      <PriceAlertTag scarcity="RARE" currency={Currencies.eur} price={120} threshold={15} />
      <PriceAlertTag dynamic scarcity="SUPER RARE" currency={Currencies.usd} price={1250} />
      <PriceAlertTag scarcity="UNIQUE" currency={Currencies.eth} />
    </>
  ),
};
