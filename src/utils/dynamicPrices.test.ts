import { getDynamicPrice, getDynamicPriceLabel } from './dynamicPrices';

test.each([
  ['DYN_M10', 100, 120, '-10%', 90],
  ['DYN_M10', 0, 120, '-10%', 108],
  ['DYN_LAT', 130, 120, '', 120],
  ['DYN_20', 100, undefined, '+20%', 120],
  ['DYN_SOMETHING', 100, 120, '', 100],
  ['DYN_5', 0, -1, '+5%', undefined],
])('%s of a floor of %s and an average of %s', (status, floor, average, label, price) => {
  expect([getDynamicPriceLabel(status), getDynamicPrice(status, floor, average)]).toEqual([label, price]);
});
