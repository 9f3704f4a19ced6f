import { useEffect, useState } from 'react';
import { selectLineupSuggestionShowCardBack } from '@/store/lineupSuggestion/selectors';
import { useAppSelector } from '@/store/store';

const REMOUNT_DELAY_MS = 1000;

/**
 * Whether to render the overlays on the cards' fronts. They are removed as soon as the cards flip to the back, and
 * rendered again one second after the cards flip to the front.
 */
export const useCardFrontIsMounted = () => {
  const showCardBack = useAppSelector(selectLineupSuggestionShowCardBack);
  const [isMounted, setIsMounted] = useState(!showCardBack);
  if (showCardBack && isMounted) setIsMounted(false);
  useEffect(() => {
    if (showCardBack || isMounted) return undefined;
    const timer = setTimeout(() => setIsMounted(true), REMOUNT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [showCardBack, isMounted]);
  return isMounted;
};
