import { useCallback, useEffect, useRef, useState } from 'react';
import { useT } from '@/hooks/useT';

type Title = 'checkingForUpdates' | 'updatedFewSecondsAgo' | 'updatedJustNow';

/** How long the age of the data is shown before the title is reset. */
const TITLE_DURATION_MS = 3000;

interface RefreshTimes {
  /** When the data was last received. */
  updatedAt?: string;
  /** When the user last requested the data. */
  requestedAt?: string;
  /** Data up to this age is described as updated "a few seconds ago". */
  thresholdMs?: number;
}

/** Returns the title below the spinner of a pull-to-refresh control. */
export const useRefreshTitle = ({ updatedAt, requestedAt, thresholdMs }: RefreshTimes) => {
  const t = useT();
  const [titleKey, setTitleKey] = useState<Title>('checkingForUpdates');
  /** Whether the result of the user's last refresh has been shown. */
  const isResultShown = useRef(true);

  const showTitleBriefly = useCallback((key: Title) => {
    setTitleKey(key);
    const timer = setTimeout(() => {
      isResultShown.current = true;
      setTitleKey('checkingForUpdates');
    }, TITLE_DURATION_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!thresholdMs || !updatedAt) return;
    // oxlint-disable-next-line react/set-state-in-effect -- the age of the data is only known when it arrives
    if (Date.now() - Date.parse(updatedAt) < thresholdMs) return showTitleBriefly('updatedFewSecondsAgo');
    setTitleKey('checkingForUpdates');
  }, [thresholdMs, updatedAt, showTitleBriefly]);

  // Must run after the effect above, so that the result of the user's refresh replaces the title set there.
  useEffect(() => {
    if (!requestedAt || !updatedAt) return;
    if (!isResultShown.current && Date.parse(updatedAt) >= Date.parse(requestedAt))
      return showTitleBriefly('updatedJustNow');
    isResultShown.current = false;
  }, [requestedAt, updatedAt, showTitleBriefly]);

  return t(`utils.${titleKey}`);
};
