import { fireEvent, screen } from '@testing-library/react-native';
import { selectFixedPriceCondition } from '@/store/priceAlerts/formSelectors';
import { setCreatePriceAlertParams } from '@/store/priceAlerts/priceAlertFormSlice';
import { createStore } from '@/store/store';
import { setMainCurrency } from '@/store/user/userSlice';
import { render } from '@/testing/render';
import { CreatePriceAlertFixedPrice } from './CreatePriceAlertFixedPrice';

test("keeps the currency of an existing alert after the user's main currency has changed", () => {
  const store = createStore();
  store.dispatch(setMainCurrency('eth'));
  store.dispatch(setCreatePriceAlertParams({ priceFilters: [{ priceType: 'custom', currency: 'eur', price: '50' }] }));
  render(<CreatePriceAlertFixedPrice disabled={false} />, store);
  fireEvent.changeText(screen.getByLabelText('Price (EUR)'), '55');
  expect(selectFixedPriceCondition(store.getState())).toMatchObject({ currency: 'eur', price: '55' });
});

test('starts with an empty price if no cards are on sale', () => {
  const noPrice = { eth: -1, eur: -1, gbp: -1, usd: -1 };
  render(<CreatePriceAlertFixedPrice disabled={false} floor={{ ALL: { LIMITED: noPrice } }} />);
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(screen.getByLabelText(/^Price/)).toHaveDisplayValue('');
});
