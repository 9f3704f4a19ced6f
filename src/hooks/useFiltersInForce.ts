import { useEffect, useEffectEvent, useRef } from 'react';
import type { ListHandle } from '@/store/lists/listHandle';
import { useAppSelector } from '@/store/store';

/**
 * Asks a list anew when its filters no longer hold as they were chosen: one of its watchlists was deleted, say, or its
 * gameweek has begun.
 */
export const useFiltersInForce = (
  { selectFilters, selectInForce }: Pick<ListHandle<object>, 'selectFilters' | 'selectInForce'>,
  ask: () => unknown,
) => {
  const chosen = useAppSelector(selectFilters);
  const inForce = JSON.stringify(useAppSelector(selectInForce));
  const last = useRef({ chosen, inForce });
  const reload = useEffectEvent(ask);
  useEffect(() => {
    // What is chosen anew loads by itself.
    const hasChanged = last.current.chosen === chosen && last.current.inForce !== inForce;
    last.current = { chosen, inForce };
    if (hasChanged) reload();
  }, [chosen, inForce]);
};
