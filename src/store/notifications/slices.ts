import { emptied } from '@/store/signOut';
import { gameNotificationsSlice } from './gameNotificationsSlice';
import { notificationsSlice } from './notificationsSlice';

export const notifications = {
  notifications: emptied(notificationsSlice),
  gameNotifications: emptied(gameNotificationsSlice),
};
