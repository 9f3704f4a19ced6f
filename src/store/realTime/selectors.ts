import type { RootState } from '@/store/store';

export const selectWebsocketChannels = (state: RootState) => state.websockets.channels;
