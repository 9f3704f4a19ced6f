import type { UnknownAction } from '@reduxjs/toolkit';
import { getAsyncStorageKey, type AsyncStorageKeys } from '@/platform/asyncStorage';
import type { AppThunk } from './store';

/**
 * Restores a value that an earlier run of the app stored under a key. If the value is missing or `isValid` rejects it,
 * the store stays unchanged. `typeChecks.ts` contains suitable checks.
 */
export const restoreFromStorage =
  <Value>(
    key: AsyncStorageKeys,
    createAction: (value: Value) => UnknownAction | AppThunk<void>,
    isValid: (value: unknown) => boolean,
  ): AppThunk =>
  async (dispatch) => {
    const value = await getAsyncStorageKey<Value>(key);
    if (value !== null && isValid(value)) dispatch(createAction(value));
  };
