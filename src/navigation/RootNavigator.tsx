import { StyleSheet } from 'react-native';
import { accountCreation, signIn } from '@/features/signIn/routes';
import { useDeferredLinking } from '@/hooks/useDeferredLinking';
import { useOrientationLock } from '@/hooks/useOrientationLock';
import { PagesContext } from '@/hooks/usePage';
import { Snackbar } from '@/kit/Snackbar';
import { TapShield } from '@/kit/TapShield';
import { startAddress } from '@/platform/browserBack';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { selectAreTermsAccepted, selectIsConnected } from '@/store/user/selectors';
import { hideSplashScreen } from '@/store/utils/operations';
import { innerPages } from './innerPages';
import { routesOf } from './routes';
import { RouteStack } from './RouteStack';

// The showroom's address leads there also by way of the sign-in.
const main = routesOf(__DEV__ && startAddress?.startsWith('/Showroom') ? 'Showroom' : 'BottomTabNavigator');

/** Who has signed in and accepted the terms sees the app; anyone else what he has to do for it, and nothing behind it. */
export const RootNavigator = () => {
  useDeferredLinking();
  useOrientationLock();
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectIsConnected);
  const areTermsAccepted = useAppSelector(selectAreTermsAccepted);
  const routes = !isConnected ? signIn : areTermsAccepted ? main : accountCreation;
  return (
    // Laid out together with the first screen, whichever that is.
    <TapShield style={styles.fill} onLayout={() => void dispatch(hideSplashScreen())}>
      <PagesContext value={innerPages}>
        <RouteStack routes={routes} />
      </PagesContext>
      {routes === main && <Snackbar />}
    </TapShield>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
