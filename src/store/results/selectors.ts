import type { RootState } from '@/store/store';

export const selectManagerSummaryExpanded = (state: RootState) => state.managerLineupsResultsScreen.isSummaryExpanded;
