import { StyleSheet } from 'react-native';
import { accountCreation, signIn } from '@/features/signIn/routes';
import { useDeferredLinking } from '@/hooks/useDeferredLinking';
import { FeaturePagesContext } from '@/hooks/useFeaturePage';
import { useOrientationLock } from '@/hooks/useOrientationLock';
import { Snackbar } from '@/kit/Snackbar';
import { TapShield } from '@/kit/TapShield';
import { initialPath } from '@/platform/browserBack';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectAreTermsAccepted, selectIsConnected } from '@/store/user/selectors';
import { hideSplashScreen } from '@/store/utils/operations';
import { featurePages } from './featurePages';
import { routesOf } from './routes';
import { RouteStack } from './RouteStack';

// In development, the path `/Showroom` opens the showroom in a browser, if necessary after the user has signed in.
const mainRoutes = routesOf(__DEV__ && initialPath?.startsWith('/Showroom') ? 'Showroom' : 'BottomTabNavigator');

/** Shows the app to users who are signed in and have accepted the terms. Others can only sign in or accept them. */
export const RootNavigator = () => {
  useDeferredLinking();
  useOrientationLock();
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const areTermsAccepted = useAppSelector(selectAreTermsAccepted);
  const routes = !isConnected ? signIn : areTermsAccepted ? mainRoutes : accountCreation;
  return (
    // Hides the splash screen as soon as the first screen has been laid out.
    <TapShield style={styles.fill} onLayout={() => void dispatch(hideSplashScreen())}>
      <FeaturePagesContext value={featurePages}>
        <RouteStack routes={routes} />
      </FeaturePagesContext>
      {routes === mainRoutes && <Snackbar />}
    </TapShield>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
