import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useRefreshWhenStale } from '@/hooks/useAutoRefresh';
import type { ScreenProps } from '@/navigation/routeParameters';
import { canLockLandscape, lockLandscape, lockPortrait } from '@/platform/orientation';
import { refreshPriceGraph } from '@/store/priceGraph/operations';
import { selectPriceGraphPlayerName } from '@/store/priceGraph/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { LandscapePriceGraphScreen } from './LandscapePriceGraphScreen';
import { PortraitPriceGraphScreen } from './PortraitPriceGraphScreen';

/** Full-screen price graph of a player page, in landscape if the device supports it. */
export const PriceGraph = ({ route }: ScreenProps<'PriceGraph'>) => {
  const { routeId = '' } = route.params;
  const playerName = useAppSelector((state) => selectPriceGraphPlayerName(state, routeId));
  const dispatch = useAppDispatch();
  useRefreshWhenStale(() => dispatch(refreshPriceGraph(routeId)));
  const [isPortrait, setIsPortrait] = useState(false);
  useFocusEffect(() => {
    lockLandscape();
    void canLockLandscape().then((isSupported) => !isSupported && setIsPortrait(true));
  });
  useEffect(() => lockPortrait, []);
  const Screen = isPortrait ? PortraitPriceGraphScreen : LandscapePriceGraphScreen;
  return <Screen playerName={playerName} routeId={routeId} />;
};
