import { MarketPricesSeason } from './MarketPricesSeason';

const price = (eth: number, origin?: string) => ({ eth, eur: eth * 2000, gbp: eth * 1700, usd: eth * 2200, origin });

export default {
  'high prices; none in the new season': (
    <>
      <MarketPricesSeason
        scarcity="UNIQUE"
        data={{
          ALL: { supply: 12 },
          IN_SEASON: { supply: 1, bestMarketPrice: price(1250), valuation: price(1180.5, 'bmp') },
          CLASSIC: { supply: 11, bestMarketPrice: price(45.25), valuation: price(0.0004, 'last_sale') },
        }}
      />
      <MarketPricesSeason scarcity="SUPER RARE" data={{ CLASSIC: { supply: 100, bestMarketPrice: price(0.05) } }} />
    </>
  ),
};
