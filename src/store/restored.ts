import type { UnknownAction } from '@reduxjs/toolkit';
import { getAsyncStorageKey, type AsyncStorageKeys } from '@/platform/asyncStorage';
import type { PlainOperation } from './store';

/**
 * Takes back into the store what the last run has kept under a key. What is not there leaves the slice as it is, and so
 * does what `counts` refuses: by default false, 0 and an empty text.
 */
export const restored =
  <Value>(
    key: AsyncStorageKeys,
    action: (value: Value) => UnknownAction,
    counts: (value: Value) => boolean = Boolean,
  ): PlainOperation =>
  async (dispatch) => {
    const value = await getAsyncStorageKey<Value>(key);
    if (value !== null && counts(value)) dispatch(action(value));
  };
