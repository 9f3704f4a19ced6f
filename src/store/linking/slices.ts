import { keepOnSignOut } from '@/store/signOut';
import { linkingSlice } from './linkingSlice';

export const linking = { linking: keepOnSignOut(linkingSlice) };
