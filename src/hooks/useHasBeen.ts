import { useState } from 'react';

/** Whether this was ever true while the component is shown. */
export const useHasBeen = (isSo: boolean) => {
  const [hasBeen, setHasBeen] = useState(isSo);
  if (isSo && !hasBeen) setHasBeen(true);
  return hasBeen;
};
