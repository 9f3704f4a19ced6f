import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';
import type { RootState } from '@/store/store';

/**
 * Freezes the store for its children when the user leaves the page. Without this, a page that resets the store when it
 * closes would change its content while native platforms still animate it out. Must be rendered by that page, so that
 * this component's `beforeRemove` listener runs before the one that resets the store.
 */
export const FreezeOnLeave = ({ children }: { children: ReactNode }) => {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const [{ frozenStore, freeze }] = useState(() => {
    let frozenState: RootState | undefined;
    return {
      frozenStore: {
        ...store,
        getState: () => frozenState ?? store.getState(),
        subscribe: (listener: () => void) => store.subscribe(() => frozenState ?? listener()),
      },
      freeze: () => void (frozenState = store.getState()),
    };
  });
  useEffect(() => navigation.addListener('beforeRemove', freeze), [navigation, freeze]);
  return <Provider store={frozenStore}>{children}</Provider>;
};
