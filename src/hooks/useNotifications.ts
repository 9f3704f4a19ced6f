import { useEffect } from 'react';
import { useIsAppActive } from '@/hooks/useIsAppActive';
import { useThemeColor } from '@/hooks/useThemeColor';
import { registerDeviceIfAllowed } from '@/store/notifications/operations';
import { selectNotificationsToken } from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';

/**
 * Registers the device for notifications once the user is signed in, if the device allows them. Retries on each return
 * to the app until this succeeds.
 */
export const useNotifications = () => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const isRegistered = !!useAppSelector(selectNotificationsToken);
  const isActive = useIsAppActive();
  const notificationLightColor = useThemeColor('primary');
  useEffect(() => {
    if (isConnected && isActive && !isRegistered) void dispatch(registerDeviceIfAllowed(notificationLightColor));
  }, [dispatch, isActive, isConnected, isRegistered, notificationLightColor]);
};
