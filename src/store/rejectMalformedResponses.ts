import { isFulfilled, type Middleware } from '@reduxjs/toolkit';
import { reportError } from '@/platform/crashReports';

/**
 * Turns a response into a failure if a slice throws an error while processing it, so that none of its data is stored.
 * The action is modified instead of copied, because the operation or request also passes it to the caller.
 */
export const rejectMalformedResponses: Middleware = () => (next) => (action) => {
  try {
    return next(action);
  } catch (error) {
    if (!isFulfilled(action)) throw error;
    const { endpointName = action.type } = Object(action.meta.arg) as { endpointName?: string };
    console.error(`[rejectMalformedResponses] ${endpointName}`, error);
    reportError(error);
    return next(
      Object.assign(action, {
        type: action.type.replace(/fulfilled$/, 'rejected'),
        payload: undefined,
        error: { message: 'Malformed response' },
        meta: { ...action.meta, requestStatus: 'rejected' },
      }),
    );
  }
};
