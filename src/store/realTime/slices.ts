import { kept } from '@/store/signOut';
import { websocketSlice } from './websocketSlice';

export const realTime = { websockets: kept(websocketSlice) };
