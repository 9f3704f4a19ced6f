import { MarketPricesSeason } from './MarketPricesSeason';

const createPrice = (eth: number, origin?: string) => ({
  eth,
  eur: eth * 2000,
  gbp: eth * 1700,
  usd: eth * 2200,
  origin,
});

export default {
  'high prices, and no in-season cards': (
    <>
      <MarketPricesSeason
        scarcity="UNIQUE"
        data={{
          ALL: { supply: 12 },
          IN_SEASON: { supply: 1, bestMarketPrice: createPrice(1250), valuation: createPrice(1180.5, 'bmp') },
          CLASSIC: { supply: 11, bestMarketPrice: createPrice(45.25), valuation: createPrice(0.0004, 'last_sale') },
        }}
      />
      <MarketPricesSeason
        scarcity="SUPER RARE"
        data={{ CLASSIC: { supply: 100, bestMarketPrice: createPrice(0.05) } }}
      />
    </>
  ),
};
