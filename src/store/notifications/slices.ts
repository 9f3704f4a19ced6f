import { clearOnSignOut } from '@/store/signOut';
import { gameNotificationsSlice } from './gameNotificationsSlice';
import { notificationsSlice } from './notificationsSlice';

export const notifications = {
  notifications: clearOnSignOut(notificationsSlice),
  gameNotifications: clearOnSignOut(gameNotificationsSlice),
};
