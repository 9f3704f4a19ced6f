import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = {
  /** A link of the app's own that waits until somebody is signed in; empty for none. */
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
