import { emptied } from '@/store/signOut';
import { userSlice } from './userSlice';

export const user = { user: emptied(userSlice, 'locale') };
