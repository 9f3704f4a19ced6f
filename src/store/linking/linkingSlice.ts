import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = {
  /** App link to open once the user has signed in. Empty if there is none. */
  deferredLink: '',
};

export const linkingSlice = createSlice({
  name: 'linking',
  initialState,
  reducers: {
    setDeferredLink: (state, { payload }: PayloadAction<string>) => {
      state.deferredLink = payload;
    },
  },
});

export const { setDeferredLink } = linkingSlice.actions;
