import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ONE_MINUTE_AS_MS } from '@/constants/time';
import { useCachedResources } from '@/hooks/useCachedResources';
import { useFresh } from '@/hooks/useFresh';
import { useGameweeks } from '@/hooks/useGameweeks';
import { useLandingPageAhead } from '@/hooks/useLandingPageAhead';
import { useLanguage } from '@/hooks/useLanguage';
import { useLeagues } from '@/hooks/useLeagues';
import { useAppNavigationBar } from '@/hooks/useNavigationBar';
import { useNotifications } from '@/hooks/useNotifications';
import { useNotificationsListener } from '@/hooks/useNotificationsListener';
import { usePriceInfo } from '@/hooks/usePriceInfo';
import { useThemeColor } from '@/hooks/useThemeColor';
import { useUserStatus } from '@/hooks/useUserStatus';
import { CustomStatusbar } from '@/kit/CustomStatusbar';
import type { RoutingInstrumentation } from '@/platform/crashReports';
import { safeArea } from '@/platform/windowMetrics';
import { askAllAnew } from '@/store/askAllAnew';
import { useAppDispatch } from '@/store/store';
import { Navigation } from './Navigation';

/** Runs what lasts as long as the app, in this order, and shows nothing until it knows whom it shows it to. */
export const HydratedApp = ({ routingInstrumentation }: { routingInstrumentation: RoutingInstrumentation }) => {
  const dispatch = useAppDispatch();
  const isReady = useCachedResources();
  const { isUserChecked } = useUserStatus();
  const isWaiting = !isReady || !isUserChecked;
  useLandingPageAhead(isWaiting);
  useLanguage();
  useNotificationsListener();
  useNotifications();
  useGameweeks();
  useLeagues();
  usePriceInfo();
  useFresh(() => dispatch(askAllAnew({ oldOnly: true })), 10 * ONE_MINUTE_AS_MS, { isAsked: true, reason: '' });
  useAppNavigationBar(useThemeColor('surface'));

  if (isWaiting) return null;
  return (
    <SafeAreaProvider initialMetrics={safeArea}>
      <Navigation routingInstrumentation={routingInstrumentation} />
      <CustomStatusbar />
    </SafeAreaProvider>
  );
};
