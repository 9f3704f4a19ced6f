import { clearOnSignOut } from '@/store/signOut';
import { floorPricesSlice } from './floorPricesSlice';
import { lastValuationsSlice } from './lastValuationsSlice';
import { priceAlertsList } from './list';
import { priceAlertFormSlice } from './priceAlertFormSlice';
import { priceAlertsSlice } from './priceAlertsSlice';

export const priceAlerts = {
  floorPrices: clearOnSignOut(floorPricesSlice),
  lastValuations: clearOnSignOut(lastValuationsSlice),
  priceAlertForm: clearOnSignOut(priceAlertFormSlice),
  priceAlerts: clearOnSignOut(priceAlertsSlice),
  priceAlertsList: clearOnSignOut(priceAlertsList.slice),
};
