import { emptied } from '@/store/signOut';
import { floorPricesSlice } from './floorPricesSlice';
import { lastValuationsSlice } from './lastValuationsSlice';
import { priceAlertsSlice } from './priceAlertsSlice';

export const priceAlerts = {
  floorPrices: emptied(floorPricesSlice),
  lastValuations: emptied(lastValuationsSlice),
  priceAlerts: emptied(priceAlertsSlice),
};
