import { useEffect } from 'react';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { setNavigateToExportLineups } from '@/store/lineupBuilder/lineupBuilderSlice';
import { selectNavigateToExportLineups } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Opens the bottom sheet with the export status once `navigateToExportLineups` is set. */
export const useDraftsListBottomSheets = () => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const shouldOpen = useAppSelector(selectNavigateToExportLineups);
  useEffect(() => {
    if (!shouldOpen) return;
    push('ExportLineupsStatus');
    dispatch(setNavigateToExportLineups(false));
  }, [dispatch, shouldOpen, push]);
};
