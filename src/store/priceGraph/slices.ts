import { clearOnSignOut } from '@/store/signOut';
import { priceGraphSlice } from './priceGraphSlice';

export const priceGraph = { priceGraph: clearOnSignOut(priceGraphSlice) };
