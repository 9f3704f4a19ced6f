import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { OLD_ANSWER_AGE } from '@/constants/time';
import { useIsAppActive } from './useIsAppActive';

/** Whether no other screen lies above this one. Outside all screens it is always so. */
const useIsOnTop = () => {
  const navigation = useContext(NavigationContext);
  const follow = (changed: () => void) => {
    const ends = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)];
    return () => ends.forEach((end) => end?.());
  };
  return useSyncExternalStore(follow, () => navigation?.isFocused() ?? true);
};

interface Options {
  /** While it is false nothing is asked, such as before anyone has signed in. */
  when?: boolean;
  /** What is shown has just been asked for: the first question comes after an interval. */
  isAsked?: boolean;
  /** For an `ask` that looks itself how old things are: then it is called on every return, and whenever this changes. */
  reason?: string | boolean;
}

/**
 * Keeps what a screen shows fresh: asks as soon as it is seen and again after each interval, in milliseconds. Under
 * another screen or in the background it only grows old, and is asked for once when the manager comes back.
 */
export const useFresh = (
  ask: () => unknown,
  interval: number,
  { when = true, isAsked = false, reason }: Options = {},
) => {
  const isActive = useIsAppActive();
  const isSeen = useIsOnTop() && isActive && when;
  const isDue = useRef(!isAsked);
  const askedAt = useRef(Infinity);
  useEffect(() => void (askedAt.current = Date.now()), []);

  const refresh = useEffectEvent(() => {
    // Timers stand still in a phone that sleeps: the clock tells what has grown old meanwhile.
    const isOld = Date.now() - askedAt.current >= interval;
    if (!isSeen || (!isDue.current && !isOld && reason === undefined)) return;
    isDue.current = false;
    askedAt.current = Date.now();
    ask();
  });
  useEffect(() => refresh(), [isSeen, reason]);

  useEffect(() => {
    const timer = setInterval(() => {
      isDue.current = true;
      refresh();
    }, interval);
    return () => clearInterval(timer);
  }, [interval]);
};

/** For what a page asks once, as it opens: asks again when the manager sees it some hours later. */
export const useFreshPage = (ask: () => unknown, when = true) => useFresh(ask, OLD_ANSWER_AGE, { when, isAsked: true });
