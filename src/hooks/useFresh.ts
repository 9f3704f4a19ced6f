import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState, useSyncExternalStore } from 'react';
import { GW_CENTER_PULL_TO_REFRESH_COOLDOWN } from '@/constants/gameweeks';
import { isAppActive, onAppStateChange } from '@/platform/appState';
import { isFailure } from '@/store/isFailure';
import { OLD_ANSWER_AGE } from '@/utils/isOldAnswer';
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

/**
 * How soon the first failure is followed by another try, in milliseconds; each further one takes twice as long. Earlier,
 * what tells how a gameweek goes would not be asked for.
 */
const FIRST_RETRY = GW_CENTER_PULL_TO_REFRESH_COOLDOWN + 3000;

/** In milliseconds. A phone that wakes tells of the manager's return, and right after it runs the timers of its sleep. */
const SAME_MOMENT = 500;

/** What it gives, or promises, tells whether it failed: see `isFailure`. Nothing stands for no question. */
type Ask = () => unknown;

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
 * another screen or in the background it only grows old, and is asked for once when the manager comes back. What fails is
 * tried again sooner: a phone wakes before its network.
 */
export const useFresh = (ask: Ask, interval: number, { when = true, isAsked = false, reason }: Options = {}) => {
  const isActive = useIsAppActive();
  const isSeen = useIsOnTop() && isActive && when;
  const isDue = useRef(!isAsked);
  const askedAt = useRef(Infinity);
  useEffect(() => void (askedAt.current = Date.now()), []);
  const [failures, setFailures] = useState(0);
  const pause = failures ? Math.min(interval, FIRST_RETRY * 2 ** (failures - 1)) : interval;

  const refresh = useEffectEvent(async () => {
    // Timers stand still in a phone that sleeps: the clock tells what has grown old meanwhile.
    // A time in the future was left by a clock that has been put right.
    const isOld = Math.abs(Date.now() - askedAt.current) >= pause;
    const isTurn = isDue.current || isOld;
    if (!isSeen || (!isTurn && reason === undefined)) return;
    isDue.current = false;
    askedAt.current = Date.now();
    const end = await ask();
    if (end !== undefined) setFailures((before) => (isFailure(end) ? before + Number(isTurn) || 1 : 0));
  });
  useEffect(() => void refresh(), [isSeen, reason]);

  useEffect(() => {
    const timer = setInterval(() => {
      if (Math.abs(Date.now() - askedAt.current) < SAME_MOMENT) return;
      isDue.current = true;
      void refresh();
    }, pause);
    return () => clearInterval(timer);
  }, [pause]);
};

/** For what a page asks once, as it opens: asks again when the manager sees it some hours later. */
export const useFreshPage = (ask: Ask, when = true) => useFresh(ask, OLD_ANSWER_AGE, { when, isAsked: true });

/**
 * For what a page chooses by itself, such as today's games: whoever was away for some hours finds it chosen anew. A
 * shorter look at something else changes nothing that he reads.
 */
export const useReturn = (choose: () => unknown) => {
  const isActive = useIsAppActive();
  const isSeen = useIsOnTop() && isActive;
  const leftAt = useRef(Infinity);
  const comeBack = useEffectEvent(() => {
    if (Date.now() - leftAt.current >= OLD_ANSWER_AGE) choose();
  });
  useEffect(() => {
    if (!isSeen) return undefined;
    comeBack();
    return () => void (leftAt.current = Date.now());
  }, [isSeen]);
};

/** When the manager left the app, until a page has chosen for his return; 0 from then on. */
let appLeftAt = 0;

/**
 * The same for whoever was away from the app, however shortly: `choose` hears since when. Other pages are no absence. Of
 * the pages that he had open, only the first that he sees again chooses: he goes on from there.
 */
export const useAppReturn = (choose: (leftAt: number) => unknown, when = true) => {
  const isActive = useIsAppActive();
  const isSeen = useIsOnTop() && isActive;
  const wasLeft = useRef(false);
  const comeBack = useEffectEvent(() => {
    if (when && wasLeft.current && appLeftAt) {
      choose(appLeftAt);
      appLeftAt = 0;
    }
    wasLeft.current = false;
  });
  // Phones freeze covered pages: drawn again after his return, they would know of no absence.
  useEffect(
    () =>
      onAppStateChange(() => {
        if (isAppActive()) return;
        wasLeft.current = true;
        appLeftAt = Date.now();
      }),
    [],
  );
  useEffect(() => {
    if (isSeen) comeBack();
  }, [isSeen]);
};
