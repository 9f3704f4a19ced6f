import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Asks whenever the manager comes back to the screen from a page above it. */
export const useAskOnReturn = (ask: () => unknown) => {
  const navigation = useNavigation();
  const askNow = useEffectEvent(ask);
  useEffect(() => navigation.addListener('focus', () => void askNow()), [navigation]);
};
