import { useEffect, useState } from 'react';

/**
 * The value of a frame ago: what is heavy to draw follows what answers a press. Unlike a deferred value it is drawn at
 * one go; deferred, it would begin anew with each second that a countdown on the screen counts.
 */
export const useFrameLater = <Value extends string | boolean | undefined>(value: Value, first: Value): Value => {
  const [shown, setShown] = useState(first);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setShown(value));
    return () => cancelAnimationFrame(frame);
  }, [value]);
  return shown;
};
