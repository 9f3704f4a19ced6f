import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useFreshPage } from '@/hooks/useFresh';
import type { ScreenProps } from '@/navigation/routeParameters';
import { canLockLandscape, lockLandscape, lockPortrait } from '@/platform/orientation';
import { refreshPriceGraph } from '@/store/priceGraph/operations';
import { selectPriceGraphPlayerName } from '@/store/priceGraph/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { LandscapePriceGraphScreen } from './LandscapePriceGraphScreen';
import { PortraitPriceGraphScreen } from './PortraitPriceGraphScreen';

/** The price graph of a player page on the whole screen: lying down, where the device can. */
export const PriceGraph = ({ route }: ScreenProps<'PriceGraph'>) => {
  const { routeId = '' } = route.params;
  const playerName = useAppSelector((state) => selectPriceGraphPlayerName(state, routeId));
  const dispatch = useAppDispatch();
  useFreshPage(() => dispatch(refreshPriceGraph(routeId)));
  const [isUpright, setIsUpright] = useState(false);
  useFocusEffect(() => {
    lockLandscape();
    void canLockLandscape().then((can) => !can && setIsUpright(true));
  });
  useEffect(() => lockPortrait, []);
  const Screen = isUpright ? PortraitPriceGraphScreen : LandscapePriceGraphScreen;
  return <Screen playerName={playerName} routeId={routeId} />;
};
