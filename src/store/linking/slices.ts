import { kept } from '@/store/signOut';
import { linkingSlice } from './linkingSlice';

export const linking = { linking: kept(linkingSlice) };
