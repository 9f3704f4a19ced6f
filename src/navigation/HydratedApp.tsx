import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useAutoRefresh } from '@/hooks/useAutoRefresh';
import { useCachedResources } from '@/hooks/useCachedResources';
import { useFetchFilterOptions } from '@/hooks/useFetchFilterOptions';
import { useGameweeks } from '@/hooks/useGameweeks';
import { useLanguage } from '@/hooks/useLanguage';
import { useDefaultNavigationBarColor } from '@/hooks/useNavigationBar';
import { useNotifications } from '@/hooks/useNotifications';
import { useNotificationsListener } from '@/hooks/useNotificationsListener';
import { usePrefetchLandingPage } from '@/hooks/usePrefetchLandingPage';
import { usePriceInfo } from '@/hooks/usePriceInfo';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useUserStatus } from '@/hooks/useUserStatus';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import type { RoutingInstrumentation } from '@/platform/crashReports';
import { StatusBarScreens } from '@/platform/statusBar';
import { initialSafeAreaMetrics } from '@/platform/windowMetrics';
import { refetchAllQueries } from '@/store/refetchAllQueries';
import { useAppDispatch } from '@/store/store';
import { Navigation } from './Navigation';

/**
 * Renders the app as soon as stored data is loaded and it is known whether the user is signed in. Its hooks stay active
 * while the app is open. Their order determines which requests are sent first at startup.
 */
export const HydratedApp = ({ routingInstrumentation }: { routingInstrumentation: RoutingInstrumentation }) => {
  const dispatch = useAppDispatch();
  const areResourcesLoaded = useCachedResources();
  const { isUserChecked } = useUserStatus();
  const isLoading = !areResourcesLoaded || !isUserChecked;
  usePrefetchLandingPage(isLoading);
  useLanguage();
  useNotificationsListener();
  useNotifications();
  useGameweeks();
  useFetchFilterOptions();
  usePriceInfo();
  useAutoRefresh(() => dispatch(refetchAllQueries({ staleOnly: true })), 10 * ONE_MINUTE_AS_MS, {
    isFetched: true,
    reason: '',
  });
  useDefaultNavigationBarColor(useThemeColor('surface'));

  if (isLoading) return null;
  return (
    <SafeAreaProvider initialMetrics={initialSafeAreaMetrics}>
      <StatusBarScreens>
        <Navigation routingInstrumentation={routingInstrumentation} />
      </StatusBarScreens>
      <CustomStatusbar />
    </SafeAreaProvider>
  );
};
