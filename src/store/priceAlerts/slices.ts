import { emptied } from '@/store/signOut';
import { floorPricesSlice } from './floorPricesSlice';
import { lastValuationsSlice } from './lastValuationsSlice';
import { priceAlertsList } from './list';
import { priceAlertFormSlice } from './priceAlertFormSlice';
import { priceAlertsSlice } from './priceAlertsSlice';

export const priceAlerts = {
  floorPrices: emptied(floorPricesSlice),
  lastValuations: emptied(lastValuationsSlice),
  priceAlertForm: emptied(priceAlertFormSlice),
  priceAlerts: emptied(priceAlertsSlice),
  priceAlertsList: emptied(priceAlertsList.slice),
};
