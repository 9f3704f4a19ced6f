import type { PayloadAction } from '@reduxjs/toolkit';

/** Makes the reducers that set one field of a slice. */
export const setterOf =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: State, { payload }: PayloadAction<State[Field]>) => {
    state[field] = payload;
  };
