import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Fetches whenever the screen gains focus, such as on return from a page above it. */
export const useRefetchOnFocus = (fetchData: () => unknown) => {
  const navigation = useNavigation();
  const fetchNow = useEffectEvent(fetchData);
  useEffect(() => navigation.addListener('focus', () => void fetchNow()), [navigation]);
};
