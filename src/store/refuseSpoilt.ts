import { isFulfilled, type Middleware } from '@reduxjs/toolkit';
import { reportError } from '@/platform/crashReports';

/**
 * An answer that some slice cannot take in counts as failed: nothing of it is kept, and whoever waits for it hears so. The
 * action itself becomes the refusal, since its operation or request hands it to whoever has asked.
 */
export const refuseSpoilt: Middleware = () => (next) => (action) => {
  try {
    return next(action);
  } catch (error) {
    if (!isFulfilled(action)) throw error;
    const { endpointName = action.type } = Object(action.meta.arg) as { endpointName?: string };
    console.error(`[refuseSpoilt] ${endpointName}`, error);
    reportError(error);
    return next(
      Object.assign(action, {
        type: action.type.replace(/fulfilled$/, 'rejected'),
        payload: undefined,
        error: { message: 'The answer is spoilt' },
        meta: { ...action.meta, requestStatus: 'rejected' },
      }),
    );
  }
};
