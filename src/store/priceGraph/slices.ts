import { emptied } from '@/store/signOut';
import { priceGraphSlice } from './priceGraphSlice';

export const priceGraph = { priceGraph: emptied(priceGraphSlice) };
