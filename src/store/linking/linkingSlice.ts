import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = {
  /** App link to open as soon as the user is signed in. Empty if there is none. */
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
