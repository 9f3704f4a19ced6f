import { emptied } from '@/store/signOut';
import { priceAlertsSlice } from './priceAlertsSlice';

export const priceAlerts = { priceAlerts: emptied(priceAlertsSlice) };
