import { isFulfilled, type Middleware } from '@reduxjs/toolkit';
import { reportError } from '@/platform/crashReports';

/** An answer that some slice cannot take in counts as failed: nothing of it is kept, and whoever waits for it hears so. */
export const refuseSpoilt: Middleware = () => (next) => (action) => {
  try {
    return next(action);
  } catch (error) {
    if (!isFulfilled(action)) throw error;
    reportError(error as Error);
    const meta = { ...action.meta, requestStatus: 'rejected', rejectedWithValue: true };
    return next({ type: action.type.replace(/fulfilled$/, 'rejected'), payload: undefined, error: {}, meta });
  }
};
