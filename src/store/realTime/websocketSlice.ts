import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const initialState = {
  /** Names of the subscribed channels, one per game. */
  channels: [] as string[],
};

export const websocketSlice = createSlice({
  name: 'websocket',
  initialState,
  reducers: {
    addWebsocketChannel: ({ channels }, { payload }: PayloadAction<string>) => {
      if (!channels.includes(payload)) channels.push(payload);
    },
    removeWebsocketChannel: (state, { payload }: PayloadAction<string>) => {
      state.channels = state.channels.filter((channel) => channel !== payload);
    },
  },
});

export const { addWebsocketChannel, removeWebsocketChannel } = websocketSlice.actions;
