import { emptied } from '@/store/signOut';
import { authSlice } from './authSlice';
import { userSlice } from './userSlice';

export const user = { auth: emptied(authSlice, 'loginUrl'), user: emptied(userSlice, 'locale') };
