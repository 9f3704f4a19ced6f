import { getDynamicPrice, getDynamicPriceLabel } from './dynamicPrices';

test.each([
  ['DYN_M10', 100, 120, '-10%', 90],
  ['DYN_M10', 0, 120, '-10%', 108],
  ['DYN_LAT', 130, 120, '', 120],
  ['DYN_20', 100, undefined, '+20%', 120],
  ['DYN_SOMETHING', 100, 120, '', 100],
  ['DYN_5', 0, -1, '+5%', undefined],
])(
  'returns the label and price of %s for a floor price of %s and an average price of %s',
  (status, floorPrice, averagePrice, label, price) => {
    expect([getDynamicPriceLabel(status), getDynamicPrice(status, floorPrice, averagePrice)]).toEqual([label, price]);
  },
);
