import { useEffect } from 'react';
import { useNavigationPush } from '@/hooks/useNavigationPush';
import { setNavigateToExportLineups } from '@/store/lineupBuilder/lineupBuilderSlice';
import { selectNavigateToExportLineups } from '@/store/lineupBuilder/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Shows how an export goes as soon as there is something to tell. */
export const useDraftsListBottomSheets = () => {
  const dispatch = useAppDispatch();
  const push = useNavigationPush();
  const isAsked = useAppSelector(selectNavigateToExportLineups);
  useEffect(() => {
    if (!isAsked) return;
    push('ExportLineupsStatus');
    dispatch(setNavigateToExportLineups(false));
  }, [dispatch, isAsked, push]);
};
