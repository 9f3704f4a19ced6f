import { useEffect, useState } from 'react';

/**
 * Returns `value` with a delay of one frame, so that the app can respond to a tap before it renders something heavy.
 * Unlike with `useDeferredValue`, a countdown on the same screen can't interrupt and restart that render every second.
 */
export const useFrameDelayedValue = <Value extends string | boolean | undefined>(
  value: Value,
  initialValue: Value,
): Value => {
  const [delayedValue, setDelayedValue] = useState(initialValue);
  useEffect(() => {
    const frameId = requestAnimationFrame(() => setDelayedValue(value));
    return () => cancelAnimationFrame(frameId);
  }, [value]);
  return delayedValue;
};
