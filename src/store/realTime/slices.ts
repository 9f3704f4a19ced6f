import { keepOnSignOut } from '@/store/signOut';
import { websocketSlice } from './websocketSlice';

export const realTime = { websockets: keepOnSignOut(websocketSlice) };
