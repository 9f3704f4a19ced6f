import type { PayloadAction } from '@reduxjs/toolkit';

/** Creates reducers that set one field of a slice. */
export const createFieldSetter =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>) => {
    state[field] = payload;
  };
