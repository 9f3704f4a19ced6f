import type { RootState } from '@/store/store';

export const selectDeferredLink = (state: RootState) => state.linking.deferredLink;
