import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, type ReactNode } from 'react';
import { Provider, useStore } from 'react-redux';
import type { RootState } from '@/store/store';

/**
 * For what a page shows that empties the store as it is left: phones still slide it away, and it stays as it was. The page
 * draws it, and so hears later that it is left.
 */
export const KeptOnLeaving = ({ children }: { children: ReactNode }) => {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const [{ kept, keep }] = useState(() => {
    let last: RootState | undefined;
    return {
      kept: {
        ...store,
        getState: () => last ?? store.getState(),
        subscribe: (tell: () => void) => store.subscribe(() => last ?? tell()),
      },
      keep: () => void (last = store.getState()),
    };
  });
  useEffect(() => navigation.addListener('beforeRemove', keep), [navigation, keep]);
  return <Provider store={kept}>{children}</Provider>;
};
