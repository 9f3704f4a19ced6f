import { useEffect, useEffectEvent, useState, type RefObject } from 'react';
import type { View } from 'react-native';
import { shareView } from '@/platform/shareView';

interface Options {
  viewRef: RefObject<View | null>;
  /** Someone else, such as a menu, asks for it. */
  shareLineupTriggered?: boolean;
  /** Takes that request back. */
  resetShareLineupTriggered?: () => void;
}

const STEP = 10;

/** Shares a picture of a view. While `sharing` the view is drawn as it is to look in the picture. */
export const useShareView = ({ viewRef, shareLineupTriggered = false, resetShareLineupTriggered }: Options) => {
  const [sharing, setSharing] = useState(false);

  const takeUp = useEffectEvent(() => {
    if (!resetShareLineupTriggered) return;
    resetShareLineupTriggered();
    // Nothing clears this timer: taking the request back runs the effect again, and the share must outlive that.
    setTimeout(() => setSharing(true), STEP);
  });
  useEffect(() => {
    if (shareLineupTriggered) takeUp();
  }, [shareLineupTriggered]);

  const end = useEffectEvent(() => {
    setSharing(false);
    resetShareLineupTriggered?.();
  });
  useEffect(() => {
    if (!sharing) return;
    const timer = setTimeout(() => void shareView(viewRef).then(end), STEP);
    return () => clearTimeout(timer);
  }, [sharing, viewRef]);

  return { share: () => setSharing(true), sharing };
};
