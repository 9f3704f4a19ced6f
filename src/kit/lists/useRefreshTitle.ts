import { useCallback, useEffect, useRef, useState } from 'react';
import { useWrite } from '@/hooks/useWrite';

type Title = 'checkingForUpdates' | 'updatedFewSecondsAgo' | 'updatedJustNow';

/** How long it says how fresh the data are, before it is ready for the next pull. */
const TITLE_DURATION = 3000;

interface Times {
  /** When the data came last. */
  updatedAt?: string;
  /** When the manager last asked for them. */
  requestedAt?: string;
  /** Up to this age the data came "a few seconds ago". */
  thresholdMs?: number;
}

/** What stands under the spinner of a list that is pulled down. */
export const useRefreshTitle = ({ updatedAt, requestedAt, thresholdMs }: Times) => {
  const write = useWrite();
  const [title, setTitle] = useState<Title>('checkingForUpdates');
  /** The answer to the last request has been shown. */
  const isTold = useRef(true);

  const show = useCallback((text: Title) => {
    setTitle(text);
    const timer = setTimeout(() => {
      isTold.current = true;
      setTitle('checkingForUpdates');
    }, TITLE_DURATION);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!thresholdMs || !updatedAt) return;
    // oxlint-disable-next-line react/set-state-in-effect -- the age of the data is known only when they come
    if (Date.now() - Date.parse(updatedAt) < thresholdMs) return show('updatedFewSecondsAgo');
    setTitle('checkingForUpdates');
  }, [thresholdMs, updatedAt, show]);

  // After the one above: what the manager asked for matters more.
  useEffect(() => {
    if (!requestedAt || !updatedAt) return;
    if (!isTold.current && Date.parse(updatedAt) >= Date.parse(requestedAt)) return show('updatedJustNow');
    isTold.current = false;
  }, [requestedAt, updatedAt, show]);

  return write(`utils.${title}`);
};
