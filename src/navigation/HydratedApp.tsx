import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { useCachedResources } from '@/hooks/useCachedResources';
import { useGameweeks } from '@/hooks/useGameweeks';
import { useLanguage } from '@/hooks/useLanguage';
import { useLeagues } from '@/hooks/useLeagues';
import { useAppNavigationBar } from '@/hooks/useNavigationBar';
import { useNotifications } from '@/hooks/useNotifications';
import { useNotificationsListener } from '@/hooks/useNotificationsListener';
import { usePrefetchLandingPage } from '@/hooks/usePrefetchLandingPage';
import { usePriceInfo } from '@/hooks/usePriceInfo';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useUserStatus } from '@/hooks/useUserStatus';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import type { RoutingInstrumentation } from '@/platform/crashReports';
import { initialSafeAreaMetrics } from '@/platform/windowMetrics';
import { refetchAll } from '@/store/refetchAll';
import { useAppDispatch } from '@/store/store';
import { Navigation } from './Navigation';

/**
 * Runs, in this order, the hooks that stay active while the app is open. Renders nothing until stored data is loaded
 * and it is known whether the user is signed in.
 */
export const HydratedApp = ({ routingInstrumentation }: { routingInstrumentation: RoutingInstrumentation }) => {
  const dispatch = useAppDispatch();
  const isReady = useCachedResources();
  const { isUserChecked } = useUserStatus();
  const isLoading = !isReady || !isUserChecked;
  usePrefetchLandingPage(isLoading);
  useLanguage();
  useNotificationsListener();
  useNotifications();
  useGameweeks();
  useLeagues();
  usePriceInfo();
  useAutoRefresh(() => dispatch(refetchAll({ staleOnly: true })), 10 * ONE_MINUTE_AS_MS, {
    isFetched: true,
    reason: '',
  });
  useAppNavigationBar(useThemeColor('surface'));

  if (isLoading) return null;
  return (
    <SafeAreaProvider initialMetrics={initialSafeAreaMetrics}>
      <Navigation routingInstrumentation={routingInstrumentation} />
      <CustomStatusbar />
    </SafeAreaProvider>
  );
};
