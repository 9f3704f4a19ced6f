import { emptied } from '@/store/signOut';
import { notificationsSlice } from './notificationsSlice';

export const notifications = { notifications: emptied(notificationsSlice) };
