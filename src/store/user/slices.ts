import { clearOnSignOut } from '@/store/signOut';
import { authSlice } from './authSlice';
import { userSlice } from './userSlice';

export const user = { auth: clearOnSignOut(authSlice, 'loginUrl'), user: clearOnSignOut(userSlice, 'locale') };
