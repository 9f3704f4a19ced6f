import { startTransition, useEffect, useState } from 'react';

/**
 * How many parts of something long to draw: the `count` that are in view, and all of them as soon as those stand. Unlike
 * a deferred value it also works inside what was deferred itself.
 */
export const useInViewFirst = (count: number) => {
  const [drawn, setDrawn] = useState(count);
  useEffect(() => startTransition(() => setDrawn(Infinity)), []);
  return drawn;
};
