import { useEffect } from 'react';
import { useIsAppActive } from '@/hooks/useIsAppActive';
import { useThemeColor } from '@/hooks/useThemeColor';
import { registerUnasked } from '@/store/notifications/operations';
import { selectNotificationsToken } from '@/store/notifications/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectIsConnected } from '@/store/user/selectors';

/** Registers a phone that allows notifications, once somebody is signed in. Until it has worked, each return tries again. */
export const useNotifications = () => {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const isRegistered = !!useAppSelector(selectNotificationsToken);
  const isActive = useIsAppActive();
  const lightColor = useThemeColor('primary');
  useEffect(() => {
    if (isConnected && isActive && !isRegistered) void dispatch(registerUnasked(lightColor));
  }, [dispatch, isActive, isConnected, isRegistered, lightColor]);
};
