import type { UnknownAction } from '@reduxjs/toolkit';
import { getAsyncStorageKey, type AsyncStorageKeys } from '@/platform/asyncStorage';
import type { PlainOperation } from './store';

/**
 * Takes back into the store what the last run has kept under a key. What is not there leaves the slice as it is, and so
 * does what `accepts` refuses: `isLike` a sample for records and texts, `isPartOf` one for records that may lack
 * some parts, `isOneOf` an enumeration.
 */
export const restored =
  <Value>(
    key: AsyncStorageKeys,
    action: (value: Value) => UnknownAction | PlainOperation<void>,
    accepts: (value: unknown) => boolean,
  ): PlainOperation =>
  async (dispatch) => {
    const value = await getAsyncStorageKey<Value>(key);
    if (value !== null && accepts(value)) dispatch(action(value));
  };
