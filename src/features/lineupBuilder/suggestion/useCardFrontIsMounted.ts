import { useEffect, useState } from 'react';
import { selectLineupSuggestionShowCardBack } from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';

const DELAY_MS = 1000;

/** What lies over the fronts of the cards goes before they turn, and comes back well after. */
export const useCardFrontIsMounted = () => {
  const showCardBack = useAppSelector(selectLineupSuggestionShowCardBack);
  const [isMounted, setIsMounted] = useState(!showCardBack);
  if (showCardBack && isMounted) setIsMounted(false);
  useEffect(() => {
    if (showCardBack || isMounted) return undefined;
    const timer = setTimeout(() => setIsMounted(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, [showCardBack, isMounted]);
  return isMounted;
};
