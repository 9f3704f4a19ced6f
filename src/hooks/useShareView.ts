import { useEffect, useEffectEvent, useState, type RefObject } from 'react';
import type { View } from 'react-native';
import { shareView } from '@/platform/shareView';

interface ShareViewOptions {
  viewRef: RefObject<View | null>;
  /** Set to `true` by another component, such as a menu, to start sharing. */
  shareLineupTriggered?: boolean;
  /** Sets `shareLineupTriggered` back to `false`. */
  resetShareLineupTriggered?: () => void;
}

const RENDER_DELAY_MS = 10;

/** Shares a picture of a view. While `isSharing` is `true`, render the view as it should look in the picture. */
export const useShareView = ({
  viewRef,
  shareLineupTriggered = false,
  resetShareLineupTriggered,
}: ShareViewOptions) => {
  const [isSharing, setIsSharing] = useState(false);

  const startAfterTrigger = useEffectEvent(() => {
    if (!resetShareLineupTriggered) return;
    resetShareLineupTriggered();
    // Don't clear this timer on cleanup. Resetting the trigger reruns the effect, which would cancel sharing.
    setTimeout(() => setIsSharing(true), RENDER_DELAY_MS);
  });
  useEffect(() => {
    if (shareLineupTriggered) startAfterTrigger();
  }, [shareLineupTriggered]);

  const finishSharing = useEffectEvent(() => {
    setIsSharing(false);
    resetShareLineupTriggered?.();
  });
  useEffect(() => {
    if (!isSharing) return;
    const timer = setTimeout(() => void shareView(viewRef).then(finishSharing), RENDER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isSharing, viewRef]);

  return { share: () => setIsSharing(true), isSharing };
};
